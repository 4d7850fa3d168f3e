/*
 * Leads from a portfolio's placed orders through the approval of a cancellation to its success. A
 * restriction can lead into the list, and a warning leads back to it, so the client can choose
 * again.
 */
import type { FlowTable } from '../engine/createFlow'
import { back, complete, open, showAbovePortfolio } from '../engine/steps'
import { withPortfolio } from '../engine/withPortfolio'
import { supportPart } from './supportPart'

const showPlacedOrders = withPortfolio((portfolioId) => open('OrdersPlacedScreen', { portfolioId }))

/** The placed orders of a portfolio and their cancellation. */
export const pendingOrderPart = {
  ...supportPart,
  RestrictionScreen: { support: open('SupportScreen'), other: showPlacedOrders },
  OrdersPlacedScreen: {
    back,
    other: withPortfolio((portfolioId, { parameters }) =>
      parameters.isTradingWindowTime
        ? open('TradingWarningScreen', {})
        : open('ApproveCancellationScreen', { portfolioId }),
    ),
  },
  TradingWarningScreen: showPlacedOrders,
  ApproveCancellationScreen: {
    // The warning screen serves two cases: a failure brings its message here, while the trading
    // window opens it with no message.
    FAILED: ({ parameters }) => open('TradingWarningScreen', { errorMessage: parameters.errorMessage }),
    changed: showPlacedOrders,
    other: withPortfolio((portfolioId) => showAbovePortfolio(portfolioId, 'SuccessCancellationScreen')),
  },
  SuccessCancellationScreen: complete,
} satisfies FlowTable
