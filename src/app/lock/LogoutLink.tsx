import { StyleSheet } from 'react-native'
import { Alert } from '@/device'
import { useAuthIO } from '@/hooks'
import { AnalyticService } from '@/services'
import { Metrics, Typography } from '@/theme'
import { Touchable } from '@/ui'

const styles = StyleSheet.create({ link: { alignSelf: 'center', marginTop: Metrics.grid * 6 } })

/** The way out of a lock screen that the client can't get past. */
export const LogoutLink = ({ reason }: { reason: string }) => {
  const { logout } = useAuthIO()
  const signOut = () => {
    AnalyticService.trackEvent('logout', { bv_message: reason })
    logout()
  }
  const ask = () =>
    Alert.alert(
      'Are you sure you would like to log out?',
      undefined,
      [
        { text: 'Cancel', style: 'cancel' },
        { text: 'Log out', onPress: signOut },
      ],
      { isFromLock: true },
    )
  return (
    <Touchable accessibilityLabel="Log out" hitSlop={32} onPress={ask} style={styles.link}>
      <Typography>Log out</Typography>
    </Touchable>
  )
}
