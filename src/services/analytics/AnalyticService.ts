import { deviceInfo } from '@/device'
import { afterInteractions } from '../interactions'
import { Amplitude } from './Amplitude'
import { Firebase } from './Firebase'
import { guarded } from './guarded'
import type { AnalyticPlugin, Parameters } from './plugin'

/** Development builds send no analytics. */
const getPlugins = () => (deviceInfo.build.slug === 'brimvale-development' ? [] : [Amplitude, Firebase])

const inParallel = async (run: (plugin: AnalyticPlugin) => Promise<void>) => {
  await Promise.all(getPlugins().map((plugin) => guarded(() => run(plugin))))
}

/** In the order of the calls, and never in the way of an animation. */
const later = (run: (plugin: AnalyticPlugin) => Promise<void>) =>
  afterInteractions(() => {
    for (const plugin of getPlugins()) guarded(() => run(plugin))
  })

let isIdentified = false

/** Product analytics: what the client does in the app, never who they are beyond their id. */
export class AnalyticService {
  static init() {
    return inParallel((plugin) => plugin.init())
  }

  static identifyClient(clientId: string) {
    isIdentified = true
    return inParallel((plugin) => plugin.identifyClient({ clientId }))
  }

  static trackEvent(name: string, parameters?: Parameters) {
    later((plugin) => plugin.trackEvent(name, parameters))
  }

  /** Leaves out what identifies the client, and web addresses: some of them open a client's page to anybody. */
  static trackScreen(name: string, parameters: Parameters = {}) {
    const { email: _email, phone: _phone, url: _url, ...others } = parameters
    later((plugin) => plugin.trackScreen(name, others))
  }

  /**
   * Runs after the events that still wait, since those belong to the client who has left. If the next client has been
   * identified by then, nothing may be reset.
   */
  static reset() {
    isIdentified = false
    later(async (plugin) => {
      if (!isIdentified) await plugin.reset()
    })
  }
}
