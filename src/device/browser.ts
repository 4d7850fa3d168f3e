import * as WebBrowser from 'expo-web-browser'
import { isWebAddress } from './addresses'

export const browser = {
  /** Shows a web page over the app; answers, once the page has opened or closed, whether it could. */
  open: async (url: string, options: { readerMode?: boolean } = {}) => {
    if (!isWebAddress(url)) return false
    return WebBrowser.openBrowserAsync(url, options).then(
      () => true,
      () => false,
    )
  },
}
