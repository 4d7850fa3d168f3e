import * as Updates from 'expo-updates'

const getTime = (manifest?: Updates.Manifest) =>
  manifest && 'createdAt' in manifest ? manifest.createdAt : undefined

/** Updates over the air: a new version of the app's own code, without the store. */
export const updates = {
  /** Not while developing, nor in a build without an address for updates. */
  isEnabled: () => Updates.isEnabled && !__DEV__,
  /** The creation time of the update on offer. */
  check: async () => getTime((await Updates.checkForUpdateAsync()).manifest),
  /** Downloads the update, and gives the creation time of what has arrived. */
  download: async () => getTime((await Updates.fetchUpdateAsync()).manifest),
  /** Starts the app again, with the downloaded update. */
  reload: () => Updates.reloadAsync(),
  /** Whether `reload` has started the app. The phone then still names the link that had opened it before. */
  hasReloaded: () => Updates.latestContext.restartCount > 0,
}
