/*
 * Decides the steps of a pension transfer, into a pension the request names or without one. Both
 * flows pick their first screen by whether transfers are active. A start without an open SIPP
 * hands over to the dashboard flow, which checks approval, permission and signature itself.
 */
import { isAllowedSIPP } from '@/hooks'
import { getActiveSIPPTransfers, getClient, isClientApproved, mustSignSIPP } from '@/store'
import type { Journey } from '../engine/createFlow'
import { createFlow } from '../engine/createFlow'
import { open, showAboveDashboard, start } from '../engine/steps'
import { supportPart } from '../parts/supportPart'
import { isOpenAccount, leaveTransfer, transferSIPPPart } from '../parts/transferParts'

/** Who has transfers in progress sees those first. */
const getFirstScreen = ({ state }: Journey) =>
  getActiveSIPPTransfers(state).length > 0 ? 'TransferCentreScreen' : 'TransferSIPPScreen'

/**
 * Used as a step's request and as the nextFlow of a registration; "as const" keeps the name a
 * literal type.
 */
const withoutPortfolio = { flowName: 'portfolio-transfer-sipp-dashboard' } as const

/** Into one of the client's pensions: the request names it as the destination. */
export const transferSIPPFlow = createFlow({
  name: 'portfolio-transfer-sipp',
  needs: ['pensionTransfers', 'portfolios'],
  start: (journey) =>
    isOpenAccount('SIPP', journey) ? open(getFirstScreen(journey)) : start(withoutPortfolio),
  screens: transferSIPPPart,
  everywhere: { cancel: leaveTransfer },
})

const transfer = (journey: Journey) => showAboveDashboard(getFirstScreen(journey))

export const transferSIPPDashboardFlow = createFlow({
  name: 'portfolio-transfer-sipp-dashboard',
  needs: ['client', 'contacts', 'pensionTransfers'],
  // Approval comes first, unlike in the ISA dashboard flow: a newcomer registers before permission
  // or the declaration is looked at.
  start: (journey) => {
    const client = getClient(journey.state)
    if (!isClientApproved(client))
      return start({ flowName: 'client-registration', parameters: { nextFlow: withoutPortfolio } })
    if (!isAllowedSIPP(journey.state)) return leaveTransfer(journey)
    return mustSignSIPP(client) ? open('SIPPDeclarationScreen') : transfer(journey)
  },
  screens: { SIPPDeclarationScreen: { next: transfer }, ...supportPart, ...transferSIPPPart },
  everywhere: { cancel: leaveTransfer },
})
