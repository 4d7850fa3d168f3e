import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet, View } from 'react-native'
import { Deferred } from './Deferred'

type SegmentedControlContentProps = {
  active: boolean
  style?: StyleProp<ViewStyle>
  children?: ReactNode
  /** Takes a hidden pane out of the layout; else it keeps its width. */
  hard?: boolean
}

const styles = StyleSheet.create({
  hidden: { opacity: 0, height: 0, overflow: 'hidden', pointerEvents: 'none' },
  hard: { display: 'none' },
})

// For browsers, where a hidden pane that keeps its layout could still take the focus. Phones ignore "inert".
const outOfReach: object = { inert: true }

/** What belongs to one tab; it keeps its state while another one shows. */
export const SegmentedControlContent = ({
  active,
  style,
  children,
  hard = true,
}: SegmentedControlContentProps) => (
  <View
    aria-hidden={!active}
    // Otherwise a phone has this view only while it hides something, and takes all that it holds out of the window.
    collapsable={false}
    {...(!active && outOfReach)}
    style={[style, !active && styles.hidden, !active && hard && styles.hard]}
  >
    <Deferred isNeeded={active}>{children}</Deferred>
  </View>
)
