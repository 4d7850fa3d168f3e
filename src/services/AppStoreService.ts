import { Platform } from 'react-native'
import { Alert, isWebAddress, links } from '@/device'
import { NotificationService } from './NotificationService'
import { getEndpoints } from './settings/getEndpoints'

interface AppRelease {
  version?: string
  currentVersionReleaseDate?: string
  /** The app's page in the App Store. */
  trackViewUrl?: string
}

/** Milliseconds after which a store that hasn't answered counts as closed: "Update" takes no other press until then. */
const patience = 10_000

export class AppStoreService {
  static async redirectToAppStore() {
    if (Platform.OS === 'ios') {
      const { trackViewUrl = '' } = await AppStoreService.getAppReleaseInfo()
      const isOpened = isWebAddress(trackViewUrl) && (await links.openURL(trackViewUrl))
      if (!isOpened) NotificationService.showError('The App Store could not be opened')
      return
    }
    const { playURL, packageId } = getEndpoints().appStore
    await links.openURL(`${playURL}store/apps/details?id=${encodeURIComponent(packageId)}`)
  }

  /** For a link that only a newer version knows. */
  static askToUpdate() {
    Alert.alert(
      'Please update your Brimvale app',
      'This feature is only available in the new version of the app.',
      [
        { text: 'Update now', onPress: AppStoreService.redirectToAppStore },
        { text: 'Cancel', style: 'cancel' },
      ],
    )
  }

  /** The current release; empty when the store knows none or can't be asked: no update is offered then. */
  static async getAppReleaseInfo(): Promise<AppRelease> {
    const { lookupURL, bundleId } = getEndpoints().appStore
    const abort = new AbortController()
    const timer = setTimeout(() => abort.abort(), patience)
    try {
      const address = `${lookupURL}lookup?bundleId=${encodeURIComponent(bundleId)}&country=GB`
      const answer = await fetch(address, { signal: abort.signal })
      const { results }: { results?: AppRelease[] } = await answer.json()
      return results?.[0] ?? {}
    } catch {
      return {}
    } finally {
      clearTimeout(timer)
    }
  }
}
