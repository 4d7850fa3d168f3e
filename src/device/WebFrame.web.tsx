import { createElement } from 'react'
import { StyleSheet, View } from 'react-native'
import { isWebAddress } from './addresses'
import type { WebFrame as phone } from './WebFrame'

const style = { width: '100%', height: '100%', border: 0 }

export const WebFrame: typeof phone = ({
  url,
  title,
  isDark = false,
  scrollEnabled = true,
  onLoad,
  ...rest
}) => (
  <View {...rest} style={[styles.frame, rest.style]}>
    {isWebAddress(url) &&
      createElement('iframe', {
        src: url,
        title,
        onLoad,
        allowFullScreen: true,
        scrolling: scrollEnabled ? undefined : 'no',
        style: { ...style, colorScheme: isDark ? 'dark' : 'light' },
      })}
  </View>
)

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } })
