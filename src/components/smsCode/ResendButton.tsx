/*
 * Draws the button that asks for another code, with the seconds left in its title while the
 * countdown runs. Only a block without a countdown changes the structure: the button is then
 * wrapped so that a press can still be answered.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { ResendStatus } from '@/hooks'
import { pluralize } from '@/services'
import { Button } from '../../ui/Button'

interface ResendButtonProps {
  countdown: number
  status: ResendStatus
  onPress: () => unknown
  /** Called when the button is pressed although no further code can be sent. */
  onBlockedPress: () => void
}

const styles = StyleSheet.create({ untouchable: { pointerEvents: 'none' } })

const getTitle = (countdown: number) =>
  countdown > 0 ? `Resend in ${pluralize(countdown, 'second')}` : 'Resend'

export const ResendButton = ({ countdown, status, onPress, onBlockedPress }: ResendButtonProps) => {
  const isBlocked = status === ResendStatus.BLOCKED
  const button = (
    <Button
      title={getTitle(countdown)}
      type="outline"
      block
      disabled={isBlocked || countdown > 0}
      loading={status === ResendStatus.FETCHING}
      onPress={onPress}
    />
  )
  // A disabled button takes no press itself. The inner view lets touches through to the
  // `Pressable`, which calls `onBlockedPress`.
  if (!isBlocked || countdown > 0) return button
  return (
    <Pressable accessible={false} focusable={false} onPress={onBlockedPress} testID="blocked-resend">
      <View style={styles.untouchable}>{button}</View>
    </Pressable>
  )
}
