/*
 * Checks how the direct debit, setup and stop flows answer single reports from their screens, by
 * comparing steps as plain data. A row gives the screen, the event, the flow, extra parameters and
 * the expected step; the one test body adds the portfolio and hands it all to `answerReport`. The
 * rows share one state, built once and read by each of them.
 */
import type { FlowEvent, FlowScreen } from '@/services'
import type { FlowParameters } from '@/store'
import { RecurringPaymentActions, stateAfter } from '@/store'
import type { Flow } from '../engine/createFlow'
import { answerReport } from '../engine/createFlow'
import type { Step } from '../engine/steps'
import { complete, completeWith, inOrder, onceSettled, open, start, stay } from '../engine/steps'
import { directDebitFlow as debit } from './directDebitFlow'
import { recurringPaymentSetupFlow as mandate } from './recurringPaymentSetupFlow'
import { recurringPaymentStopFlow as stop } from './recurringPaymentStopFlow'

const portfolioId = 12
/**
 * `goal` holds the portfolio's id while `id` is the plan's own, so the two numbers differ: the
 * stop screen must get id 7 and goal 12, and a mix-up fails.
 */
const subscription = { id: 7, goal: portfolioId, amount: '100.00', day_of_month: 1, enable_autoinvest: true }
const state = stateAfter(RecurringPaymentActions.setDirectDebitSubscription({ subscription }))

/**
 * The event decides between these two, not the `status` parameter: the row that reports FAILED
 * with status SUCCESS still expects no request for a review.
 */
const withReview = completeWith({ needToRequestReview: true })
const withoutReview = completeWith({ needToRequestReview: false })
const failure = open('RecurringPaymentStatusScreen', { portfolioId, status: 'FAILED' })
/**
 * The form's journey completes first, and the plan's journey starts once that has settled.
 */
const existingDebit = inOrder(
  complete,
  onceSettled(start({ flowName: 'money-direct-debit', parameters: { portfolioId } })),
)

test.each<[FlowScreen, FlowEvent, Flow, FlowParameters, Step]>([
  [
    'DirectDebitSetupScreen',
    'cancel',
    debit,
    { subscription },
    open('StopMonthlyPaymentScreen', { id: 7, goal: portfolioId }),
  ],
  ['DirectDebitSetupScreen', 'cancel', debit, {}, stay],
  ['DirectDebitProcessedScreen', 'next', debit, {}, withReview],
  ['StopMonthlyPaymentScreen', 'next', debit, {}, withoutReview],
  ['RecurringPaymentSetupScreen', 'next', mandate, {}, failure],
  ['RecurringPaymentSetupScreen', 'details', mandate, {}, existingDebit],
  ['RecurringPaymentStatusScreen', 'SUCCESS', mandate, {}, withReview],
  ['RecurringPaymentStatusScreen', 'FAILED', mandate, { status: 'SUCCESS' }, withoutReview],
  ['RecurringPaymentScreen', 'next', stop, {}, stay],
])('%s reports %s (%#)', (screen, event, flow, parameters, step) => {
  // A row's parameters are spread last, so an empty object still leaves portfolio 12. For the stop
  // flow that means no `paymentId`, hence `stay`.
  expect(answerReport(flow, screen, { parameters: { portfolioId, ...parameters }, state, event })).toEqual(
    step,
  )
})
