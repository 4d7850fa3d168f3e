import { StyleSheet } from 'react-native'
import { askToLogOut, logoutFor } from '@/hooks'
import { Metrics, Typography } from '@/theme'
import { Touchable } from '@/ui'

const styles = StyleSheet.create({ link: { alignSelf: 'center', marginTop: Metrics.grid * 6 } })

/** The way out of a lock screen that the client can't get past. */
export const LogoutLink = ({ reason }: { reason: string }) => {
  const ask = () => askToLogOut(() => logoutFor(reason), { isFromLock: true })
  return (
    <Touchable accessibilityLabel="Log out" hitSlop={32} onPress={ask} style={styles.link}>
      <Typography>Log out</Typography>
    </Touchable>
  )
}
