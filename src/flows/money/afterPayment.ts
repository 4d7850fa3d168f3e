import { AppActions, getPortfolio, isDIY, isManaged, isPushSkipping } from '@/store'
import type { FlowTable, Journey } from '../engine/createFlow'
import type { Step } from '../engine/steps'
import { completeWith, dispatch, inOrder, open } from '../engine/steps'
import { autoInvestPart } from '../parts/autoInvestPart'
import { askForPushes } from '../parts/consentPart'

/** A client whose money has just arrived in a managed portfolio may be asked for a review. */
const finish = ({ state, parameters: { portfolioId, isExecuting = false } }: Journey) =>
  completeWith({ needToRequestReview: isExecuting && isManaged(getPortfolio(state, portfolioId)) })

/** Asks about pushes, but only after the first payment. */
export const askForPushesOnce = (journey: Journey): Step =>
  isPushSkipping(journey.state)
    ? finish(journey)
    : inOrder(dispatch(AppActions.setPushNotificationSkip()), askForPushes(finish(journey)))

/** Suggests AutoInvest for a portfolio in which the new cash would otherwise not be invested. */
export const suggestAutoInvest = (journey: Journey): Step => {
  const portfolio = getPortfolio(journey.state, journey.parameters.portfolioId)
  return portfolio && isDIY(portfolio) && !portfolio.is_autoinvest_enabled
    ? open('AutoInvestSuggestionScreen', { portfolioId: portfolio.id })
    : askForPushesOnce(journey)
}

/** The screens that both ways of paying in share. */
export const paymentPart = {
  ...autoInvestPart,
  AutoInvestSuggestionScreen: askForPushesOnce,
  PushNotificationsScreen: finish,
} satisfies FlowTable
