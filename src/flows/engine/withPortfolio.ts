import type { Journey } from './createFlow'
import type { Step } from './steps'
import { giveUp } from './steps'

/** An answer for the journey's portfolio. A journey that has lost it ends on the dashboard. */
export const withPortfolio =
  (answer: (portfolioId: number, journey: Journey) => Step) =>
  (journey: Journey): Step => {
    const { portfolioId } = journey.parameters
    return portfolioId === undefined ? giveUp : answer(portfolioId, journey)
  }
