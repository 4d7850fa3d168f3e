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
    try {
      const answer = await fetch(`${lookupURL}lookup?bundleId=${encodeURIComponent(bundleId)}&country=GB`)
      const { results }: { results?: AppRelease[] } = await answer.json()
      return results?.[0] ?? {}
    } catch {
      return {}
    }
  }
}
