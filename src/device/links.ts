import { Linking } from 'react-native'
import { isOpenable, toQuery } from './addresses'
import { build } from './build'

/** The link that has arrived last, for as long as somebody listens. */
let arrived: string | undefined

export const links = {
  /** Hands an address to the phone; answers whether it went. Others than web, phone, mail and app links don't. */
  openURL: async (url: string) => {
    if (!isOpenable(url)) return false
    return Linking.openURL(url).then(
      () => true,
      () => false,
    )
  },
  /** The app's own page in the phone's settings. */
  openSettings: () => Linking.openSettings(),
  /** The link that started the app. Android also names one here that has arrived since. */
  getInitialURL: async () => {
    const url = await Linking.getInitialURL()
    return url === arrived ? null : url
  },
  /** Calls the listener for each link that arrives while the app runs; returns how to stop that. */
  onURL: (listener: (url: string) => void) => {
    const subscription = Linking.addEventListener('url', ({ url }) => {
      arrived = url
      listener(url)
    })
    return () => {
      subscription.remove()
      arrived = undefined
    }
  },
  /** A link that leads back into this app, such as a bank needs it. */
  createURL: (path: string, query: Record<string, string | number | undefined> = {}) =>
    `${build.scheme}://${path}${toQuery(query)}`,
}
