/*
 * Leads to the referral screen from a round button, for clients whom isInvitedToRefer picks out
 * from the store. For others it renders nothing and takes no room in the bar.
 */
import { StyleSheet } from 'react-native'
import { isInvitedToRefer, useAppSelector } from '@/hooks'
import { navigate } from '@/services'
import type { Theme } from '@/theme'
import { Metrics, useStyleSheet } from '@/theme'
import { Icon, Touchable } from '@/ui'

const { grid } = Metrics

/**
 * The radius is half the side, 5 to 10 grid units, which makes the square a circle.
 */
const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    circle: {
      width: grid * 10,
      height: grid * 10,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderRadius: grid * 5,
      borderColor: colors.border,
    },
  })

const open = () => navigate('Entities', 'ReferralScreen')

export const GiftButton = () => {
  const styles = useStyleSheet(styleSheetCreator)
  const isShown = useAppSelector(isInvitedToRefer)
  if (!isShown) return null
  return (
    <Touchable accessibilityLabel="Refer a friend" hitSlop={2} onPress={open} style={styles.circle}>
      <Icon size={24} source="gift" />
    </Touchable>
  )
}
