/*
 * Decides the steps of an ISA transfer, into an ISA the request names or into one chosen in the
 * form. The start functions pick a step from the state; the screens after the declaration come
 * from transferISAPart. A client who isn't approved goes to registration, with the flow to follow
 * handed over as nextFlow.
 */
import { isAllowedISA } from '@/hooks'
import type { FlowName } from '@/services'
import type { FlowRequest } from '@/store'
import { getClient, isClientApproved } from '@/store'
import type { Journey } from '../engine/createFlow'
import { createFlow } from '../engine/createFlow'
import { open, showAboveDashboard, showAbovePortfolio, start } from '../engine/steps'
import { withPortfolio } from '../engine/withPortfolio'
import { isOpenAccount, leaveTransfer, transferISAPart } from '../parts/transferParts'

const registerBefore = (nextFlow: FlowRequest) =>
  start({
    flowName: 'client-registration',
    parameters: { portfolioId: nextFlow.parameters?.portfolioId, nextFlow },
  })

const mustSign = ({ state }: Journey) => getClient(state).should_sign_isa_declaration

const showForm = (portfolioId: number) =>
  showAbovePortfolio(portfolioId, 'TransferISAFormScreen', { portfolioId })

/**
 * Replaces the named journey whenever its portfolio can't be the destination.
 */
const withoutPortfolio = start({ flowName: 'portfolio-transfer-isa-dashboard' })

/** Begun from one of the client's ISAs, or by a link that should name one. */
export const transferISAFlow = createFlow({
  name: 'portfolio-transfer-isa',
  needs: ['client', 'portfolios'],
  // The order is destination, approval, signature. Approval isn't checked again after the
  // declaration, because this start opens it for approved clients only.
  start: (journey) => {
    const { portfolioId } = journey.parameters
    // The check for undefined also narrows portfolioId to a number for the lines below.
    if (portfolioId === undefined || !isOpenAccount('ISA', journey)) return withoutPortfolio
    if (!isClientApproved(getClient(journey.state)))
      return registerBefore({ flowName: 'portfolio-transfer-isa', parameters: { portfolioId } })
    return mustSign(journey) ? open('ISADeclarationScreen') : showForm(portfolioId)
  },
  screens: { ISADeclarationScreen: { next: withPortfolio(showForm) }, ...transferISAPart },
  everywhere: { cancel: leaveTransfer },
})

/** A transfer that wasn't begun from one of the client's ISAs: they choose the destination in the form. */
const createDashboardFlow = <Name extends FlowName>(name: Name) => {
  // Serves both as the end of start and as the answer to a signed declaration, so approval is
  // checked after the signature on either path.
  const transfer = ({ state }: Journey) =>
    isClientApproved(getClient(state))
      ? showAboveDashboard('TransferISAFormScreen')
      : registerBefore({ flowName: name })
  return createFlow({
    name,
    needs: ['client', 'contacts'],
    startsMidway: true,
    start: (journey) => {
      // Comes first, so that a client who may not have an ISA is asked neither to sign nor to
      // register.
      if (!isAllowedISA(journey.state)) return leaveTransfer(journey)
      return mustSign(journey) ? open('ISADeclarationScreen') : transfer(journey)
    },
    screens: { ISADeclarationScreen: { next: transfer }, ...transferISAPart },
    everywhere: { cancel: leaveTransfer },
  })
}

export const transferISADashboardFlow = createDashboardFlow('portfolio-transfer-isa-dashboard')

/** Begun from the panel of a client whose answers the platform holds already. */
export const transferISAPrefilledFlow = createDashboardFlow('portfolio-transfer-isa-prefilled')
