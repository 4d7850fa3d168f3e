import { isAllowedISA, isAllowedSIPP } from '@/hooks'
import type { FlowName } from '@/services'
import type { FlowParameters } from '@/store'
import { getClient, isClientApproved, mustSignSIPP } from '@/store'
import type { FlowTable, Journey } from '../engine/createFlow'
import type { Step } from '../engine/steps'
import { open, reportAs, start } from '../engine/steps'

type Decide = (journey: Journey) => Step

export interface AccountSteps {
  /** The account is chosen, and needs no declaration. */
  onChosen: Decide
  /** The account's declaration has just been signed. By default the same as `onChosen`. */
  onSigned?: Decide
  /** The client may not hold that account. */
  cancel: Step | Decide
  /** A pension needs an approved client: the journey goes on after the registration, with these parameters. */
  resume: { flowName: FlowName; keeps: (keyof FlowParameters)[] }
}

export const hasChoiceOfAccount = ({ state }: Journey) => isAllowedISA(state) || isAllowedSIPP(state)

/** Goes on as if the client had chosen a general account. */
export const takeGeneralAccount = reportAs('RegulatoryTypeScreen', 'next', { regulatoryType: 'GIA' })

/** Asks only those who may hold more than a general account. */
export const chooseAccount = (journey: Journey) =>
  hasChoiceOfAccount(journey) ? open('RegulatoryTypeScreen') : takeGeneralAccount

const register = ({ flowName, keeps }: AccountSteps['resume'], all: FlowParameters) => {
  const parameters = Object.fromEntries(keeps.map((name) => [name, all[name]]))
  const nextFlow = { flowName, screen: 'RegulatoryTypeScreen' as const, parameters }
  return start({ flowName: 'client-registration', parameters: { from: 'sipp', nextFlow } })
}

/** An ISA and a pension are opened only for a client who has signed its declaration. */
export const checkDeclaration =
  ({ onChosen, cancel, resume }: AccountSteps): Decide =>
  (journey) => {
    const { state, parameters } = journey
    const client = getClient(state)
    const leave = () => (typeof cancel === 'function' ? cancel(journey) : cancel)
    if (parameters.regulatoryType === 'SIPP' && mustSignSIPP(client)) {
      if (!isClientApproved(client)) return register(resume, parameters)
      return isAllowedSIPP(state) ? open('SIPPDeclarationScreen') : leave()
    }
    if (parameters.regulatoryType === 'ISA' && client?.should_sign_isa_declaration)
      return isAllowedISA(state) ? open('ISADeclarationScreen') : leave()
    return onChosen(journey)
  }

/** The choice of the account, and the declaration that it may need. The journey answers "cancel" itself. */
export const accountPart = (steps: AccountSteps) => {
  const { onChosen, onSigned = onChosen } = steps
  return {
    RegulatoryTypeScreen: checkDeclaration(steps),
    ISADeclarationScreen: { next: onSigned },
    SIPPDeclarationScreen: { next: onSigned },
  } satisfies FlowTable
}
