/*
 * Takes the client from the amount to the bank details, then into the steps shared with other
 * payments: an AutoInvest suggestion or the question about pushes. `cancel` and `back` are
 * answered before a screen's own entry, so the entries here needn't handle them.
 */
import { createFlow } from '../engine/createFlow'
import { back, complete, open } from '../engine/steps'
import { withPortfolio } from '../engine/withPortfolio'
import { showAutoInvestOptions } from '../parts/autoInvestPart'
import { paymentPart, suggestAutoInvest } from './afterPayment'

/**
 * Passes on just these parameters, so others that the journey holds don't end up on the screen.
 */
const showBankDetails = withPortfolio((portfolioId, { parameters }) => {
  const { credit, transactionId, monthlyDepositFromUser, monthlyDepositFromPortfolio } = parameters
  const transfer = { credit, transactionId, monthlyDepositFromUser, monthlyDepositFromPortfolio }
  return open('ManualTransferConfirmScreen', { portfolioId, ...transfer })
})

/** A transfer that the client makes at the bank. One whose amount is known starts at the amount's screen. */
export const manualPaymentFlow = createFlow({
  name: 'money-manual-payment',
  startsMidway: true,
  start: withPortfolio((portfolioId) => open('ManualTransferAmountScreen', { portfolioId })),
  screens: {
    ...paymentPart,
    ManualTransferAmountScreen: { autoInvest: showAutoInvestOptions, other: showBankDetails },
    ManualTransferConfirmScreen: suggestAutoInvest,
  },
  everywhere: { cancel: complete, back },
})
