import type { GestureResponderEvent, ViewProps } from 'react-native'
import { Keyboard, StyleSheet, View } from 'react-native'

export type ConcealableViewProps = ViewProps & { isConcealed: boolean }

const styles = StyleSheet.create({ concealed: { opacity: 0, pointerEvents: 'none' } })

const outOfReach = {
  'aria-hidden': true,
  // `aria-hidden` stops neither an attached keyboard from pressing a button nor a field from taking the focus.
  onClickCapture: (event: GestureResponderEvent) => event.stopPropagation(),
  onFocus: () => Keyboard.dismiss(),
}

/**
 * While concealed, the content can't be seen, read out or reached, but is still laid out. With `display: 'none'`
 * nothing in it could be measured, and iOS would take the native views down.
 */
export const ConcealableView = ({ isConcealed, style, ...rest }: ConcealableViewProps) => (
  <View
    {...rest}
    {...(isConcealed && outOfReach)}
    // Otherwise the native view would exist only while concealing, and its children would change parents each time.
    collapsable={false}
    style={[style, isConcealed && styles.concealed]}
  />
)
