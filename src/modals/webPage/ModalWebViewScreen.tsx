/*
 * Shows the page at the route's url on a black ground, with a spinner and a close button laid over
 * it. The frame takes the whole area and doesn't scroll, and its load event takes the spinner
 * away.
 */
import { useIsFocused } from '@react-navigation/native'
import { StatusBar } from 'expo-status-bar'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { WebFrame } from '@/device'
import type { ScreenProps } from '@/services'
import { goBack } from '@/services'
import { Metrics } from '@/theme'
import { Icon, Layout, Spinner, Touchable } from '@/ui'

const { grid, margin } = Metrics

// These pages are designed for a black background, in the light theme too.
const styles = StyleSheet.create({
  screen: { backgroundColor: '#000000' },
  page: { flex: 1 },
  spinner: { position: 'absolute', top: 0, alignSelf: 'center' },
  close: {
    position: 'absolute',
    top: grid * 13,
    right: grid * 5,
    padding: 5,
    borderRadius: 13,
    backgroundColor: 'rgba(0,0,0,0.2)',
  },
})

/** One web page, inside the app. */
export const ModalWebViewScreen = ({ route }: ScreenProps<'ModalWebViewScreen'>) => {
  // Starts true and only ever turns false, so a later load in the same frame brings no spinner
  // back.
  const [isLoading, setIsLoading] = useState(true)
  // The light status bar is mounted only in front; left mounted, its white text could stay on over
  // another screen.
  const isFocused = useIsFocused()
  return (
    <Layout safeTop style={styles.screen}>
      {isFocused && <StatusBar style="light" />}
      <View style={styles.page}>
        <WebFrame
          url={route.params.url}
          title="Web page"
          isDark
          scrollEnabled={false}
          onLoad={() => setIsLoading(false)}
          style={styles.page}
        />
        {isLoading && <Spinner style={styles.spinner} />}
        <Touchable accessibilityLabel="Close" hitSlop={margin} onPress={goBack} style={styles.close}>
          <Icon size={16} source="close" tintColor="#FFFFFF" />
        </Touchable>
      </View>
    </Layout>
  )
}
