import type { Answer, FlowTable } from '../engine/createFlow'
import { open } from '../engine/steps'

/** A phone is confirmed by a code; whenever the platform asks for it, the password comes first. */
export const phonePart = ({ confirmed, cancel }: { confirmed: Answer; cancel: Answer }) =>
  ({
    IdentityScreen: { next: open('ConfirmPhoneScreen'), cancel },
    ConfirmPhoneScreen: { next: open('SmsConfirmationScreen'), FAILED: open('IdentityScreen'), cancel },
    SmsConfirmationScreen: {
      next: confirmed,
      details: open('NotReceiveCodeScreen'),
      FAILED: open('IdentityScreen'),
      cancel,
    },
  }) satisfies FlowTable
