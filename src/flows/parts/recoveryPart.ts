import type { FlowTable } from '../engine/createFlow'
import type { Step } from '../engine/steps'
import { open } from '../engine/steps'
import { phonePart } from './phonePart'

/** The client chooses how to sign in without this phone, and sets that up. */
export const recoveryPart = ({ done, cancel }: { done: Step; cancel: Step }) =>
  ({
    RecoveryMethodScreen: {
      next: ({ parameters: { recoveryMethod } }) => {
        if (recoveryMethod === 'RECOVERY_CODE') return open('RecoveryCodeScreen')
        return recoveryMethod === 'SMS' ? open('ConfirmPhoneScreen') : cancel
      },
      cancel,
    },
    RecoveryCodeScreen: done,
    ...phonePart({ confirmed: done, cancel }),
  }) satisfies FlowTable
