import type { ViewProps } from 'react-native'
import { StyleSheet, View } from 'react-native'

const styles = StyleSheet.create({ whole: { flex: 1 } })

// "inert" keeps focus and presses out in a browser.
const covered = { 'aria-hidden': true, inert: true }

/** Stays in sight but can't be read out or reached while something modal lies over it. */
export const CoverableView = ({ isCovered, ...rest }: ViewProps & { isCovered: boolean }) => (
  // Otherwise a phone has this view only while it is covered, and takes all that it holds out of the window each time.
  <View collapsable={false} style={styles.whole} {...rest} {...(isCovered && covered)} />
)
