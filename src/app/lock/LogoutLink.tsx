import { StyleSheet } from 'react-native'
import { askToLogOut } from '@/hooks'
import { Metrics, Typography } from '@/theme'
import { Touchable } from '@/ui'

const styles = StyleSheet.create({ link: { alignSelf: 'center', marginTop: Metrics.grid * 6 } })

/** The way out of a lock screen that the client can't get past. */
export const LogoutLink = ({ onLogOut }: { onLogOut: () => void }) => (
  <Touchable
    accessibilityLabel="Log out"
    hitSlop={32}
    onPress={() => askToLogOut(onLogOut, { isFromLock: true })}
    style={styles.link}
  >
    <Typography>Log out</Typography>
  </Touchable>
)
