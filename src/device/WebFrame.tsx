import { useEffect } from 'react'
import type { ViewProps } from 'react-native'
import { Pressable, StyleSheet, Text } from 'react-native'
import { browser } from './browser'

export type WebFrameProps = ViewProps & {
  /** "http" or "https"; nothing else is opened. */
  url: string
  title: string
  isDark?: boolean
  scrollEnabled?: boolean
  onLoad?: () => void
}

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#000000' },
  title: { color: '#FFFFFF', fontFamily: 'Roboto_500Medium', fontSize: 16, textAlign: 'center', padding: 16 },
})

/** A web page inside a screen. This build has no web view of the phone: a press opens the page over the app. */
export const WebFrame = ({
  url,
  title,
  isDark: _,
  scrollEnabled: __,
  onLoad,
  style,
  ...rest
}: WebFrameProps) => {
  useEffect(() => onLoad?.(), [url])
  return (
    <Pressable
      {...rest}
      accessibilityRole="button"
      accessibilityLabel={title}
      onPress={() => browser.open(url)}
      style={[styles.frame, style]}
    >
      <Text style={styles.title}>{`▶  ${title}`}</Text>
    </Pressable>
  )
}
