import type { Platform } from '../../e2e/platform'
import { outside } from './outside'

/** The running journey's own platform, with the same control as in a browser's journeys. */
export const platform = {} as Platform & { stop: () => Promise<void> }

export const startPlatform = async () => {
  Object.assign(platform, await outside.startControlledPlatform())
}
