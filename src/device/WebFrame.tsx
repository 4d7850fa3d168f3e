import { useRef } from 'react'
import type { ViewProps } from 'react-native'
import { StyleSheet, View } from 'react-native'
import { WebView } from 'react-native-webview'
import { getScheme, isWebAddress, parseLink } from './addresses'
import { browser } from './browser'
import { build } from './build'

type WebFrameProps = ViewProps & {
  /** "http" or "https"; nothing else is opened. */
  url: string
  title: string
  isDark?: boolean
  scrollEnabled?: boolean
  /** Called when the page has loaded, or has failed to. */
  onLoad?: () => void
}

const getHost = (address: string) => parseLink(address)?.host

/** What a page may load in its frame. Pages of other hosts open in the browser, and no address starts another app. */
const usePageRule = () => {
  // Unknown until the page is there: its server may first lead on to another host.
  const host = useRef<string>(undefined)
  const mayLoad = ({ url, isTopFrame }: { url: string; isTopFrame?: boolean }) => {
    // Only iOS asks about the frames inside a page.
    if (isTopFrame === false) return isWebAddress(url) || getScheme(url) === 'about'
    if (!isWebAddress(url)) return false
    if (!host.current || getHost(url) === host.current) return true
    browser.open(url)
    return false
  }
  const notePage = (url: string) => {
    host.current = getHost(url)
  }
  return { mayLoad, notePage }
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
}: WebFrameProps) => {
  const { mayLoad, notePage } = usePageRule()
  return (
    <View {...rest} accessibilityLabel={title} style={[styles.frame, style]}>
      {isWebAddress(url) && (
        <WebView
          // A browser's frame tells by itself which page shows it. Without that, video services refuse to play.
          source={{ uri: url, headers: { Referer: `https://${build.appId}/` } }}
          onShouldStartLoadWithRequest={mayLoad}
          // Every origin, so that `mayLoad` decides: an address not listed here would be handed to the phone.
          originWhitelist={['*']}
          // Without this handler Android would hand a new window's address to the phone.
          onOpenWindow={({ nativeEvent }) => browser.open(nativeEvent.targetUrl)}
          allowsFullscreenVideo
          forceDarkOn={isDark}
          scrollEnabled={scrollEnabled}
          onLoadEnd={({ nativeEvent }) => {
            notePage(nativeEvent.url)
            onLoad?.()
          }}
          style={styles.page}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' }, page: { backgroundColor: 'transparent' } })
