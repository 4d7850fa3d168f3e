/*
 * Shows whether AutoInvest is on and lets the client switch it or go on to the cash buffer. The
 * portfolio, the flag and the handlers come from the hook, and the screen derives the texts and
 * styles from them. The two rows depend on each other: with AutoInvest off the buffer row is
 * disabled and its amount muted.
 */
import { StyleSheet, View } from 'react-native'
import { Header, ListItem } from '@/components'
import type { ScreenProps } from '@/services'
import { compare, formatMoney } from '@/services'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet, useTheme } from '@/theme'
import { Content, Icon, Layout, ToggleTrack } from '@/ui'
import { useAutoInvestOptions } from './useAutoInvestOptions'

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    on: { color: colors.secondary },
    muted: { color: colors.contentOnBackgroundMinor },
    buffer: { flexDirection: 'row', alignItems: 'center', gap: Metrics.grid },
  })

/**
 * Used twice, as the visible subtitle of the switch and as its accessibility hint, so the two
 * can't drift apart.
 */
const explanation =
  'Available cash will be automatically invested in your portfolio based on your chosen weights'

export const AutoInvestOptionsScreen = ({ route }: ScreenProps<'AutoInvestOptionsScreen'>) => {
  const {
    portfolio,
    autoInvestEnabled,
    isChanging,
    handleAutoInvestSwitch,
    handleClose,
    handleCashBufferPress,
  } = useAutoInvestOptions(route.params)
  const styles = useStyleSheet(styleSheetCreator)
  const { theme } = useTheme()
  // Undefined as long as there is no portfolio. The amount is shown only above zero: a buffer of
  // 25 appears as money beside the arrow, while one of 0 leaves the arrow alone.
  const buffer = portfolio?.min_autoinvest_amount
  // The whole first row acts as the switch. Role, label, checked and busy are set on the ListItem,
  // which also takes the press; the track gets no handler and just mirrors the state. A style of
  // false, as when AutoInvest is off, is ignored by React Native.
  return (
    <Layout>
      <Header title="AutoInvest" hasBackButton rightPartText="Close" onRightPartClick={handleClose} />
      <Content scrollable>
        <ListItem
          accessibilityRole="switch"
          accessibilityLabel="AutoInvest"
          accessibilityHint={explanation}
          accessibilityState={{ checked: autoInvestEnabled, busy: isChanging }}
          title={
            <Typography lineHeight="small">
              {'AutoInvest '}
              <Typography lineHeight="small" style={autoInvestEnabled && styles.on}>
                {autoInvestEnabled ? 'ON' : 'OFF'}
              </Typography>
            </Typography>
          }
          subtitle={explanation}
          verticalAlign="top"
          rightPart={<ToggleTrack toggled={autoInvestEnabled} loading={isChanging} />}
          onPress={handleAutoInvestSwitch}
        />
        <ListItem
          title="Keep a cash buffer"
          subtitle="Retain a cash buffer while automatically investing remaining cash"
          verticalAlign="top"
          disabled={!autoInvestEnabled}
          isLast
          rightPart={
            <View style={styles.buffer}>
              {compare(buffer, 0) > 0 && (
                <Typography lineHeight="small" style={!autoInvestEnabled && styles.muted}>
                  {formatMoney(buffer)}
                </Typography>
              )}
              <Icon size={16} source="arrowRight" tintColor={theme.colors.contentOnBackgroundMinor} />
            </View>
          }
          onPress={handleCashBufferPress}
        />
      </Content>
    </Layout>
  )
}
