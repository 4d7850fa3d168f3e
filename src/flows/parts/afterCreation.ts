import type { FlowName, FlowScreen } from '@/services'
import type { RootState } from '@/store'
import {
  getClient,
  getNominatedAccount,
  getPortfolioQuickStart,
  isClientApproved,
  isClientRegistered,
} from '@/store'
import { end, inOrder, offer, onceSettled, portfolioAlone, start } from '../engine/steps'
import { withPortfolio } from '../engine/withPortfolio'

/** Milliseconds in which the client sees the new portfolio before they are asked to pay into it. */
const addFundsDelay = 500

const offerFirstPayment = (portfolioId: number, state: RootState) =>
  getPortfolioQuickStart(state, portfolioId).frequency
    ? onceSettled(offer('savingsPlan', portfolioId))
    : onceSettled(offer('addFunds', portfolioId), addFundsDelay)

/**
 * Answers the screen that has made a portfolio with its quick start: the payment that the client has planned is
 * offered. Who isn't registered yet does that first, and comes back here.
 */
export const showCreated = (flowName: FlowName, screen: Extract<FlowScreen, `${string}CreatingScreen`>) =>
  withPortfolio((portfolioId, { state }) => {
    const client = getClient(state)
    if (!isClientRegistered(client)) {
      const nextFlow = { flowName, screen, parameters: { portfolioId } }
      return inOrder(end, start({ flowName: 'client-registration', parameters: { portfolioId, nextFlow } }))
    }
    const landing = [end, portfolioAlone(portfolioId)]
    const canPay = isClientApproved(client) && getNominatedAccount(state)?.state === 'APPROVED'
    return canPay ? inOrder(...landing, offerFirstPayment(portfolioId, state)) : inOrder(...landing)
  })
