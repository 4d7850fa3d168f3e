import type { ViewStyle } from 'react-native'
import { StyleSheet, View } from 'react-native'
import type { ConcealableViewProps, ConcealableView as phone } from './ConcealableView'

// With `visibility` alone, something inside could make itself visible again. It can't undo the opacity.
const styles = StyleSheet.create({ concealed: { opacity: 0, visibility: 'hidden' } as ViewStyle })

const outOfReach = { 'aria-hidden': true, inert: true }

export const ConcealableView: typeof phone = ({ isConcealed, style, ...rest }: ConcealableViewProps) => (
  <View {...rest} {...(isConcealed && outOfReach)} style={[style, isConcealed && styles.concealed]} />
)
