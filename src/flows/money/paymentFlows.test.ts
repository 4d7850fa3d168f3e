/*
 * Checks the payment journeys as pure functions: a screen, an event, parameters and a state go in,
 * and the step that comes out is compared as plain data. No store listens and no step is
 * performed, so the rows don't depend on one another. The state is built once, with the push
 * question already marked as asked; the test of the first payment builds its own without that
 * mark.
 */
import type { FlowEvent, FlowName, FlowScreen } from '@/services'
import type { FlowParameters } from '@/store'
import { AppActions, PortfolioActions, stateAfter } from '@/store'
import { aPortfolio } from '@/testing'
import { answerReport, answerStart } from '../engine/createFlow'
import type { Step } from '../engine/steps'
import {
  back,
  complete,
  completeOn,
  completeWith,
  dispatch,
  end,
  inOrder,
  open,
  openAddress,
} from '../engine/steps'
import { findFlow } from '../findFlow'
import { askForPushes } from '../parts/consentPart'

/**
 * One portfolio for each outcome: only the first is DIY with AutoInvest off, which is what the
 * suggestion requires. The third has it off too but is managed, so it gets none.
 */
const [idle, investing, managed] = [1, 2, 3]
const portfolios = PortfolioActions.setPortfolios({
  portfolios: [
    aPortfolio({ id: idle, manage_type: 'DIY', is_autoinvest_enabled: false }),
    aPortfolio({ id: investing, manage_type: 'DIY', is_autoinvest_enabled: true }),
    aPortfolio({ id: managed, manage_type: 'MANAGED', is_autoinvest_enabled: false }),
  ],
})
const askedBefore = AppActions.setPushNotificationSkip()
/**
 * With the question marked as asked, `askForPushesOnce` goes straight to the ending, which lets
 * the rows expect a plain `done`.
 */
const state = stateAfter(portfolios, askedBefore)

const done = completeWith({ needToRequestReview: false })
const doneWithReview = completeWith({ needToRequestReview: true })
const suggestion = open('AutoInvestSuggestionScreen', { portfolioId: idle })

type Row = [FlowScreen, FlowEvent, FlowParameters, Step]

const walk = (name: FlowName, rows: Row[]) =>
  test.each(rows)(`${name}: %s reports "%s" with %j`, (screen, event, parameters, step) => {
    expect(answerReport(findFlow(name)!, screen, { parameters, state, event })).toEqual(step)
  })

/**
 * Serves both as the journey's parameters and as those expected on the confirmation screen, so a
 * field lost on the way fails the row.
 */
const announced = { portfolioId: idle, credit: '50.10', transactionId: 7, monthlyDepositFromUser: '75' }

walk('money-manual-payment', [
  ['ManualTransferAmountScreen', 'next', announced, open('ManualTransferConfirmScreen', announced)],
  ['ManualTransferConfirmScreen', 'next', { portfolioId: idle }, suggestion],
  ['ManualTransferConfirmScreen', 'next', { portfolioId: investing }, done],
  ['ManualTransferConfirmScreen', 'next', { portfolioId: managed }, done],
  ['ManualTransferConfirmScreen', 'back', announced, back],
  ['ManualTransferConfirmScreen', 'cancel', announced, complete],
])

// A review needs both a managed portfolio and `isExecuting`: the managed rows give
// `doneWithReview` for true and `done` for false. Without a portfolio id no portfolio is found,
// and the journey still ends normally.
walk('money-truelayer-payment', [
  ['CheckInstantPaymentStatusScreen', 'next', { portfolioId: idle, isExecuting: true }, suggestion],
  ['CheckInstantPaymentStatusScreen', 'next', { portfolioId: idle, isExecuting: false }, done],
  ['CheckInstantPaymentStatusScreen', 'next', { portfolioId: managed, isExecuting: true }, doneWithReview],
  ['CheckInstantPaymentStatusScreen', 'next', { portfolioId: managed, isExecuting: false }, done],
  ['CheckInstantPaymentStatusScreen', 'next', { isExecuting: true }, done],
  ['AutoInvestSuggestionScreen', 'next', { portfolioId: idle, isExecuting: true }, done],
  ['PushNotificationsScreen', 'skip', { portfolioId: managed, isExecuting: true }, doneWithReview],
])

/**
 * Where linking a bank lands when a portfolio is known; without one the funding screen takes its
 * place.
 */
const chooser = completeOn('Entities', 'TransferTypeScreen', { portfolioId: idle })

walk('money-truelayer-setup-bank', [
  ['CheckNewBankStatusScreen', 'next', { portfolioId: idle }, chooser],
  ['CheckNewBankStatusScreen', 'next', {}, completeOn('Entities', 'FundingScreen')],
  ['UploadBankStatementScreen', 'next', { portfolioId: idle }, chooser],
  ['UploadBankStatementScreen', 'details', {}, open('CheckBankStatementScreen')],
])

test('the first payment asks about pushes, and notes that it has', () => {
  const journey = {
    parameters: { portfolioId: managed },
    state: stateAfter(portfolios),
    event: 'next',
  } as const
  // The mark is set before the question is put, so a later payment doesn't ask again. The ending
  // is handed to `askForPushes`, and is `done` because `isExecuting` is missing and defaults to
  // false.
  expect(answerReport(findFlow('money-manual-payment')!, 'ManualTransferConfirmScreen', journey)).toEqual(
    inOrder(dispatch(askedBefore), askForPushes(done)),
  )
})

test("linking a bank is over once the bank's page is open", () => {
  const journey = { parameters: { authUri: 'https://bank.example/1' }, state, event: '' } as const
  // `toEqual` compares the steps in order: the address is opened first, and then the journey is
  // forgotten without a move to another screen.
  expect(answerStart(findFlow('money-truelayer-setup-bank')!, journey)).toEqual(
    inOrder(openAddress('https://bank.example/1'), end),
  )
})
