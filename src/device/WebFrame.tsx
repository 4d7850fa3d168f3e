import type { ViewProps } from 'react-native'
import { StyleSheet, View } from 'react-native'
import { WebView } from 'react-native-webview'
import { isWebAddress } from './addresses'
import { build } from './build'

type WebFrameProps = ViewProps & {
  /** "http" or "https"; nothing else is opened. */
  url: string
  title: string
  isDark?: boolean
  scrollEnabled?: boolean
  /** Also when the page has failed to load. */
  onLoad?: () => void
}

/** A web page inside a screen. */
export const WebFrame = ({
  url,
  title,
  isDark = false,
  scrollEnabled = true,
  onLoad,
  style,
  ...rest
}: WebFrameProps) => (
  <View {...rest} accessibilityLabel={title} style={[styles.frame, style]}>
    {isWebAddress(url) && (
      <WebView
        // A browser's frame tells by itself which page shows it. Without that, video services refuse to play.
        source={{ uri: url, headers: { Referer: `https://${build.appId}/` } }}
        // Links inside the page follow the same rule as its address.
        onShouldStartLoadWithRequest={(request) => isWebAddress(request.url)}
        originWhitelist={['http://*', 'https://*']}
        allowsFullscreenVideo
        forceDarkOn={isDark}
        scrollEnabled={scrollEnabled}
        onLoadEnd={onLoad}
        style={styles.page}
      />
    )}
  </View>
)

const styles = StyleSheet.create({ frame: { overflow: 'hidden' }, page: { backgroundColor: 'transparent' } })
