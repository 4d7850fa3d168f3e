import { useId } from 'react'
import { StyleSheet, View } from 'react-native'
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg'
import { useTheme } from '@/theme'

const styles = StyleSheet.create({ fade: { position: 'absolute', inset: 0, pointerEvents: 'none' } })

/** Lets the page fade out under the buttons that float over it. */
export const FooterFade = () => {
  const { background } = useTheme().theme.colors
  const gradient = useId()
  return (
    // In a view of its own: 100% of the footer would leave out its padding on a phone.
    <View style={styles.fade}>
      <Svg width="100%" height="100%">
        <Defs>
          <LinearGradient id={gradient} x1="0" y1="0" x2="0" y2="1">
            <Stop offset="0" stopColor={background} stopOpacity={0} />
            <Stop offset="0.4" stopColor={background} stopOpacity={1} />
          </LinearGradient>
        </Defs>
        <Rect width="100%" height="100%" fill={`url(#${gradient})`} />
      </Svg>
    </View>
  )
}
