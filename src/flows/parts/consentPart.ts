import type { FlowTable } from '../engine/createFlow'
import type { Step } from '../engine/steps'
import { askPushPermission, complete, open } from '../engine/steps'

/** The question about pushes while the phone would still ask it; else `otherwise`. */
export const askForPushes = (otherwise: Step = complete) =>
  askPushPermission({ needed: open('PushNotificationsScreen'), otherwise })

/** The consents with which a journey ends. */
export const consentPart = {
  MarketingNotificationsScreen: { skip: complete, other: askForPushes() },
  PushNotificationsScreen: complete,
} satisfies FlowTable
