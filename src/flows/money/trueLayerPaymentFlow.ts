import { createFlow } from '../engine/createFlow'
import { back, giveUp, open } from '../engine/steps'
import { withPortfolio } from '../engine/withPortfolio'
import { showAutoInvestOptions } from '../parts/autoInvestPart'
import { askForPushesOnce, paymentPart, suggestAutoInvest } from './afterPayment'

/**
 * A payment from a linked account. The amount's screen leaves for the bank by itself; the bank's link opens the
 * status, which starts this journey anew, since the app may have been started anew too.
 */
export const trueLayerPaymentFlow = createFlow({
  name: 'money-truelayer-payment',
  startsMidway: true,
  start: withPortfolio((portfolioId, { parameters: { accountId } }) =>
    accountId === undefined ? giveUp : open('InstantPaymentAmountScreen', { portfolioId, accountId }),
  ),
  screens: {
    ...paymentPart,
    InstantPaymentAmountScreen: { autoInvest: showAutoInvestOptions },
    CheckInstantPaymentStatusScreen: (journey) =>
      journey.parameters.isExecuting ? suggestAutoInvest(journey) : askForPushesOnce(journey),
  },
  everywhere: { back },
})
