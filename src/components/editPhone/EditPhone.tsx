/*
 * Shows the account holder's phone number with an icon and words for its status, and a link below.
 * One flag, `isConfirmed`, chooses the icon, the colour, the status text and the link's wording,
 * so these always agree. The link calls `onEditPhone` in both cases; what it opens is up to the
 * owner of the component.
 */
import type { ViewProps } from 'react-native'
import { StyleSheet, View } from 'react-native'
import type { Contact } from '@/api'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Icon } from '../../ui/Icon'
import { Touchable } from '../../ui/Touchable'

/**
 * The remaining view props, such as a style, go to the outermost view.
 */
type EditPhoneProps = ViewProps & { owner?: Contact | null; onEditPhone: () => void }

const { grid } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    minor: { color: colors.contentOnBackgroundMinor },
    line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', marginVertical: grid * 2 },
    icon: { marginLeft: grid * 2, marginRight: grid },
    confirmed: { color: colors.secondary },
    link: { alignSelf: 'flex-start' },
    linkText: { color: colors.contentOnBackgroundPrimary },
  })

/** The account holder's number, whether it is confirmed, and the way to change that. */
export const EditPhone = ({ owner, onEditPhone, ...rest }: EditPhoneProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  // A missing or null owner counts as not confirmed: the number is then blank, beside "Not
  // confirmed" and the offer to confirm or change it.
  const isConfirmed = Boolean(owner?.phone_verified)
  return (
    <View {...rest}>
      <Typography size={14} lineHeight="small" style={styles.minor}>
        Phone
      </Typography>
      <View style={styles.line}>
        <Typography>{owner?.phone ?? ''}</Typography>
        <Icon size={24} source={isConfirmed ? 'success' : 'attentionOrange'} style={styles.icon} />
        <Typography style={isConfirmed ? styles.confirmed : styles.minor}>
          {isConfirmed ? 'Confirmed' : 'Not confirmed'}
        </Typography>
      </View>
      <Touchable hitSlop={10} onPress={onEditPhone} style={styles.link}>
        <Typography style={styles.linkText}>
          {isConfirmed ? 'Change phone number' : 'Confirm or change phone number'}
        </Typography>
      </Touchable>
    </View>
  )
}
