/*
 * Shows the client's picture, name and reference, then the menu and the way to log out.
 * `useProfileScreen` supplies the data, the menu's sections and the handlers, and this component
 * only lays them out. The picture, the menu and the last row stand outside `Known`, so they don't
 * depend on the client and contacts it asks for.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { Known, ListItem } from '@/components'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet, useTheme } from '@/theme'
import { Content, CopyTypography, Heading, Icon, Layout } from '@/ui'
import { MenuRow } from '../MenuRow'
import { EditableAvatar } from './EditableAvatar'
import { useProfileScreen } from './useProfileScreen'

const { grid, margin } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    top: {
      alignItems: 'center',
      gap: grid * 2,
      paddingHorizontal: margin,
      paddingBottom: grid * 6,
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderBottomColor: colors.border,
    },
    reference: { marginRight: grid, color: colors.contentOnBackgroundAdditional },
    logout: { color: colors.statusError },
  })

/** Who is signed in, and the way to all that concerns them. */
export const ProfileScreen = () => {
  // `name` falls back with `||`, so an empty name reads 'Investor' too. The sections are keyed by
  // title, so two of them mustn't share one.
  const { client, name, company, sections, isLoggingOut, handleUploadAvatar, handleLogoutConfirmation } =
    useProfileScreen()
  const { colors } = useTheme().theme
  const styles = useStyleSheet(styleSheetCreator)
  // A null reference is turned into `undefined` for copying and into empty text for display, or
  // the label would end in 'null' or 'undefined'. While logging out, the last row is disabled and
  // shows a spinner, so that a second press can't start it again.
  return (
    <Layout safeBottom>
      <Content scrollable>
        <View style={styles.top}>
          <EditableAvatar onPress={handleUploadAvatar} />
          <Known needs={['client', 'contacts']}>
            <Heading size={20} align="center">
              {name || 'Investor'}
            </Heading>
            {company?.name ? (
              <Typography size={20} lineHeight="small" align="center">
                {company.name}
              </Typography>
            ) : null}
            <CopyTypography
              size={14}
              label="Client reference"
              copyValue={client.reference ?? undefined}
              iconColor={colors.contentOnBackgroundAdditional}
              style={styles.reference}
            >
              {`Client reference: ${client.reference ?? ''}`}
            </CopyTypography>
          </Known>
        </View>
        {sections.map((entry) => (
          <MenuRow key={entry.title} {...entry} />
        ))}
        <ListItem
          title="Log out"
          titleStyle={styles.logout}
          leftPart={<Icon size={24} source="logout" tintColor={colors.statusError} />}
          rightPart={isLoggingOut ? <ActivityIndicator color={colors.statusError} /> : undefined}
          accessibilityState={{ busy: isLoggingOut }}
          disabled={isLoggingOut}
          isLast
          onPress={handleLogoutConfirmation}
        />
      </Content>
    </Layout>
  )
}
