/*
 * Checks the order, rebalancing and weights flows as tables: one for how a journey starts, one for
 * how it answers a screen's report. Each row names a flow, the journey's parameters, state and
 * event, and the step expected back; no screen is rendered. The flows are looked up by name
 * through findFlow, so a flow that isn't registered under its name fails here too.
 */
import type { FlowEvent, FlowName, FlowScreen } from '@/services'
import type { FlowParameters } from '@/store'
import { PendingOrderActions, PortfolioActions, stateAfter } from '@/store'
import { aPendingOrder, aPortfolio } from '@/testing'
import { answerReport, answerStart } from '../engine/createFlow'
import type { Step } from '../engine/steps'
import {
  back,
  complete,
  completeWith,
  end,
  giveUp,
  inOrder,
  open,
  portfolioAlone,
  showAbovePortfolio,
} from '../engine/steps'
import { findFlow } from '../findFlow'

/**
 * AutoInvest being enabled isn't enough to open AutoInvestOffScreen: the 'purchase placed' row
 * uses this portfolio and expects completion, while the sale row adds `endsAutoInvest`.
 */
const portfolio = aPortfolio({ id: 12, is_autoinvest_enabled: true })
/**
 * Sets portfolios but no pending orders, so rows with this state show the way through when nothing
 * is waiting.
 */
const state = stateAfter(PortfolioActions.setPortfolios({ portfolios: [portfolio] }))
/**
 * Starts from a fresh state instead of adding to `state`, so the portfolio has to be set again.
 * Each order's own fields are spread last: a row gives only what matters, such as `scope`, and
 * gets a placed order of portfolio 12 unless it says otherwise.
 */
const withOrders = (...orders: Parameters<typeof aPendingOrder>[0][]) =>
  stateAfter(
    PortfolioActions.setPortfolios({ portfolios: [portfolio] }),
    PendingOrderActions.setPendingOrders({
      orders: orders.map((order) => aPendingOrder({ portfolio_id: 12, state: 'PLACED', ...order })),
    }),
  )
/**
 * Borrows the builder's first security and changes its id, the value that decides a match:
 * `line(3)` stands in the way of `securityId: 3` but not of `securityId: 1`.
 */
const line = (id: number) => ({ ...aPendingOrder().securities[0]!, id })

/**
 * Expected after a placed purchase, a placed rebalance and the AutoInvest explanation. A cancelled
 * order ends with the plain `complete` instead, without the request for a review.
 */
const completed = completeWith({ needToRequestReview: true })
/**
 * Shared by two rows of the weights flow, since cancelling and a report from a screen it doesn't
 * list must end alike.
 */
const leftEditing = inOrder(end, portfolioAlone(12))
/**
 * Has to equal the id of `portfolio` and the `portfolio_id` in withOrders; otherwise the pending
 * orders would belong to another portfolio and the restriction rows would fail.
 */
const portfolioId = 12

// The restriction's type follows what the client asked for, not the scope of the waiting order.
// With an order for ETF 3, a purchase for the whole portfolio gives 'PORTFOLIO' and one for ETF 3
// gives 'SECURITY'; an order of scope 'PORTFOLIO' also gives 'SECURITY' when ETF 1 is asked for.
// An empty event is an ordinary start, while FAILED is one that was refused beforehand.
test.each<[string, FlowName, FlowParameters, typeof state, FlowEvent | '', Step]>([
  [
    'buy, nothing in the way',
    'portfolio-create-order',
    { portfolioId },
    state,
    '',
    open('BuySellScreen', { portfolioId }),
  ],
  [
    'sell',
    'portfolio-create-order',
    { portfolioId, type: 'SELL' },
    state,
    '',
    open('BuySellScreen', { portfolioId, type: 'SELL' }),
  ],
  [
    'any order blocks the whole portfolio',
    'portfolio-create-order',
    { portfolioId },
    withOrders({ scope: 'SECURITY', securities: [line(3)] }),
    '',
    open('RestrictionScreen', { type: 'PORTFOLIO' }),
  ],
  [
    'an order for another ETF blocks none',
    'portfolio-create-order',
    { portfolioId, securityId: 1 },
    withOrders({ scope: 'SECURITY', securities: [line(3)] }),
    '',
    open('BuySellScreen', { portfolioId, securityId: 1 }),
  ],
  [
    'an order for the same ETF does',
    'portfolio-create-order',
    { portfolioId, securityId: 3 },
    withOrders({ scope: 'SECURITY', securities: [line(3)] }),
    '',
    open('RestrictionScreen', { type: 'SECURITY' }),
  ],
  [
    'so does one for the whole portfolio',
    'portfolio-create-order',
    { portfolioId, securityId: 1 },
    withOrders({ scope: 'PORTFOLIO', securities: [line(3)] }),
    '',
    open('RestrictionScreen', { type: 'SECURITY' }),
  ],
  ['without a portfolio', 'portfolio-create-order', {}, state, '', giveUp],
  [
    'rebalance',
    'portfolio-rebalancing',
    { portfolioId, orderId: 7 },
    state,
    '',
    open('ReviewOrderScreen', { orderId: 7 }),
  ],
  [
    'rebalance refused',
    'portfolio-rebalancing',
    { portfolioId, restrictionType: 'NO_TRADING' },
    state,
    'FAILED',
    open('RestrictionScreen', { type: 'NO_TRADING' }),
  ],
  [
    'placed orders of one ETF',
    'portfolio-show-order',
    { portfolioId, securityId: 3 },
    state,
    '',
    open('OrdersPlacedScreen', { portfolioId, securityId: 3 }),
  ],
  [
    'weights',
    'portfolio-edit-diy-weights',
    { portfolioId },
    state,
    '',
    showAbovePortfolio(portfolioId, 'AllocationWeightsScreen', { portfolioId }),
  ],
  [
    'weights while orders are processed',
    'portfolio-edit-diy-weights',
    { portfolioId },
    state,
    'FAILED',
    open('RestrictionScreen', { type: 'EDIT' }),
  ],
])('start: %s', (_, name, parameters, given, event, step) => {
  // The parameters go in exactly as the row has them, with no default portfolio, which is what
  // lets the 'without a portfolio' row reach `giveUp`. toEqual treats an undefined property as
  // absent, so a step carrying `type: undefined` would still match.
  expect(answerStart(findFlow(name)!, { parameters, state: given, event })).toEqual(step)
})

// The last two rows belong together: for a screen without an entry the weights flow ends the
// editing, while the order flow stays where it is. The trading window rows also form a pair, as
// `isTradingWindowTime` true warns the client and false goes on to the approval.
test.each<[string, FlowName, FlowScreen, FlowEvent | '', FlowParameters, typeof state, Step]>([
  [
    'order created',
    'portfolio-create-order',
    'BuySellScreen',
    '',
    { orderId: 7 },
    state,
    open('ReviewOrderScreen', { orderId: 7 }),
  ],
  [
    'order refused',
    'portfolio-create-order',
    'BuySellScreen',
    'FAILED',
    { restrictionType: 'WITHDRAWAL' },
    state,
    open('RestrictionScreen', { type: 'WITHDRAWAL' }),
  ],
  ['purchase placed', 'portfolio-create-order', 'ReviewOrderScreen', 'next', {}, state, completed],
  [
    'a sale ends AutoInvest',
    'portfolio-create-order',
    'ReviewOrderScreen',
    'next',
    { endsAutoInvest: true },
    state,
    open('AutoInvestOffScreen', { portfolioId }),
  ],
  ['AutoInvest explained', 'portfolio-create-order', 'AutoInvestOffScreen', 'next', {}, state, completed],
  ['rebalance placed', 'portfolio-rebalancing', 'ReviewOrderScreen', 'next', {}, state, completed],
  [
    'another order was placed during the review',
    'portfolio-rebalancing',
    'ReviewOrderScreen',
    'FAILED',
    { restrictionType: 'PORTFOLIO' },
    state,
    open('RestrictionScreen', { type: 'PORTFOLIO' }),
  ],
  [
    'help with a restriction',
    'portfolio-create-order',
    'RestrictionScreen',
    'support',
    {},
    state,
    open('SupportScreen'),
  ],
  ['back from support', 'portfolio-show-order', 'SupportScreen', 'next', {}, state, back],
  [
    'orders behind a restriction',
    'portfolio-rebalancing',
    'RestrictionScreen',
    'next',
    {},
    state,
    open('OrdersPlacedScreen', { portfolioId }),
  ],
  [
    'cancel outside the trading window',
    'portfolio-show-order',
    'OrdersPlacedScreen',
    'next',
    { isTradingWindowTime: false },
    state,
    open('ApproveCancellationScreen', { portfolioId }),
  ],
  [
    'cancel inside it',
    'portfolio-show-order',
    'OrdersPlacedScreen',
    'next',
    { isTradingWindowTime: true },
    state,
    open('TradingWarningScreen', {}),
  ],
  ['back from the placed orders', 'portfolio-show-order', 'OrdersPlacedScreen', 'back', {}, state, back],
  [
    'cancellation refused',
    'portfolio-show-order',
    'ApproveCancellationScreen',
    'FAILED',
    { errorMessage: 'Too late' },
    state,
    open('TradingWarningScreen', { errorMessage: 'Too late' }),
  ],
  [
    'cancelled',
    'portfolio-show-order',
    'ApproveCancellationScreen',
    'next',
    {},
    state,
    showAbovePortfolio(portfolioId, 'SuccessCancellationScreen'),
  ],
  [
    'after the cancellation',
    'portfolio-show-order',
    'SuccessCancellationScreen',
    'next',
    {},
    state,
    complete,
  ],
  [
    'weights chosen',
    'portfolio-edit-diy-weights',
    'AllocationWeightsScreen',
    'next',
    {},
    state,
    open('DIYPortfolioReviewScreen', { portfolioId }),
  ],
  [
    'weights saved',
    'portfolio-edit-diy-weights',
    'DIYPortfolioReviewScreen',
    'next',
    {},
    state,
    showAbovePortfolio(portfolioId, 'DIYPortfolioUpdatedScreen', { portfolioId }),
  ],
  [
    'weights given up',
    'portfolio-edit-diy-weights',
    'DIYPortfolioReviewScreen',
    'cancel',
    {},
    state,
    leftEditing,
  ],
  [
    'a screen outside the journey ends the editing',
    'portfolio-edit-diy-weights',
    'BuySellScreen',
    'next',
    {},
    state,
    leftEditing,
  ],
  [
    'a screen outside an order is ignored',
    'portfolio-create-order',
    'AllocationWeightsScreen',
    'next',
    {},
    state,
    { do: 'stay' },
  ],
])('report: %s', (_, name, screen, event, parameters, given, step) => {
  // Unlike in the start table, portfolio 12 is filled in here, so `{}` still means a journey with
  // a portfolio; a row could replace it, because its parameters are spread last.
  const journey = { parameters: { portfolioId, ...parameters }, state: given, event }
  expect(answerReport(findFlow(name)!, screen, journey)).toEqual(step)
})
