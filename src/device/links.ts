import { Linking } from 'react-native'
import { isOpenable, toQuery } from './addresses'
import { build } from './build'

/** The link that has arrived last, for as long as somebody listens. */
let arrived: string | undefined

export const links = {
  /** Opens a web, phone, mail or app link with the phone's apps; answers whether that worked. Refuses all others. */
  openURL: async (url: string) => {
    if (!isOpenable(url)) return false
    return Linking.openURL(url).then(
      () => true,
      () => false,
    )
  },
  /** The app's own page in the phone's settings. */
  openSettings: () => Linking.openSettings(),
  /** The link that started the app. Android may name a later one here, which `onURL` has told of already. */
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
  /** A link that leads back into this app, for example from a bank's page. */
  createURL: (path: string, query: Record<string, string | number | undefined> = {}) =>
    `${build.scheme}://${path}${toQuery(query)}`,
}
