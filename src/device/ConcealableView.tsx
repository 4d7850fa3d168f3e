import type { GestureResponderEvent, ViewProps } from 'react-native'
import { Keyboard, StyleSheet, View } from 'react-native'

export type ConcealableViewProps = ViewProps & { isConcealed: boolean }

const styles = StyleSheet.create({ concealed: { opacity: 0, pointerEvents: 'none' } })

const outOfReach = {
  'aria-hidden': true,
  // An attached keyboard still finds the buttons, and a field may take the focus by itself.
  onClickCapture: (event: GestureResponderEvent) => event.stopPropagation(),
  onFocus: () => Keyboard.dismiss(),
}

/**
 * While it is concealed, what it holds can't be seen, read out or reached, but is still laid out. Below
 * `display: 'none'` nothing could be measured, and iOS would take the native views down.
 */
export const ConcealableView = ({ isConcealed, style, ...rest }: ConcealableViewProps) => (
  <View
    {...rest}
    {...(isConcealed && outOfReach)}
    // Else the native view would come and go, and all inside would move to another parent.
    collapsable={false}
    style={[style, isConcealed && styles.concealed]}
  />
)
