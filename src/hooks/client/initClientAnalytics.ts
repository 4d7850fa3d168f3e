import { AnalyticService, AppsFlyerService, FacebookService, session } from '@/services'

/** Tells the outside services who uses the app, one after the other, until the client signs out. */
export const initClientAnalytics = async (id: number) => {
  const isSignedOut = session.watch()
  const clientId = String(id)
  const steps = [
    () => AppsFlyerService.identify(clientId),
    () => AppsFlyerService.init(),
    // Not waited for: an iPhone may still ask whether it may be told anything.
    () => void FacebookService.identify(clientId),
    () => AnalyticService.identifyClient(clientId),
  ]
  for (const step of steps) {
    if (isSignedOut()) return
    await step()
  }
}
