/*
 * Dispatches the slice's actions through stateAfter and asks the selectors for the outcome, so
 * that reducers and selectors are tested together. The list tests share one state of four orders
 * in two portfolios. The submit test builds its own, where the order of actions matters: an order
 * has to be cached before it can be placed.
 */
import { aPendingOrder } from '@/testing'
import { stateAfter } from '../stateAfter'
import {
  getCachedPendingOrder,
  getPendingOrder,
  getPendingOrders,
  getPortfolioPendingOrders,
  getPortfolioPendingOrdersByScope,
  getPortfolioSecurityPendingOrders,
  getSecurityPendingOrders,
  isOrderBlocked,
} from './selectors'
import { PendingOrderActions } from './slice'

const { cachePendingOrder, placePendingOrder, setPendingOrders } = PendingOrderActions

const line = aPendingOrder().securities[0]!
const forETF = (id: number) => [{ ...line, id, trade_type: 'UNCHANGED' as const }]

describe('which orders are listed', () => {
  const whole = aPendingOrder({ id: 1, portfolio_id: 12, scope: 'PORTFOLIO', securities: forETF(5) })
  const single = aPendingOrder({ id: 2, portfolio_id: 12, scope: 'SECURITY', securities: forETF(7) })
  const elsewhere = aPendingOrder({ id: 3, portfolio_id: 14, scope: 'SECURITY', securities: forETF(7) })
  // In portfolio 12 with a line for ETF 7, so id 4 would turn up in several lists below if
  // getPendingOrders let "NEW" through.
  const reviewed = aPendingOrder({ id: 4, portfolio_id: 12, state: 'NEW', securities: forETF(7) })
  const state = stateAfter(setPendingOrders({ orders: [whole, single, elsewhere, reviewed] }))

  it.each([
    ['all placed ones', getPendingOrders(state), [1, 2, 3]],
    ['of a portfolio', getPortfolioPendingOrders(state, 12), [1, 2]],
    ['of a portfolio as a whole', getPortfolioPendingOrdersByScope(state, 12, 'PORTFOLIO'), [1]],
    [
      'of a portfolio that has single ones only',
      getPortfolioPendingOrdersByScope(state, 14, 'PORTFOLIO'),
      [],
    ],
    ['with a line for an ETF', getSecurityPendingOrders(state, 7), [2, 3]],
    ['of a portfolio with a line for an ETF', getPortfolioSecurityPendingOrders(state, 12, 7), [2]],
  ])('%s', (_, orders, ids) => {
    expect(orders.map(({ id }) => id)).toEqual(ids)
  })

  // Order 1 covers portfolio 12 as a whole, so even ETF 8 waits there. Portfolio 14 only has order
  // 3, for ETF 7: ETF 8 needn't wait, but an order without an ETF does.
  it.each([
    [12, undefined, true],
    [12, 7, true],
    [12, 8, true],
    [14, undefined, true],
    [14, 7, true],
    [14, 8, false],
    [15, 7, false],
  ])('in portfolio %i a new one for the ETF %s has to wait: %s', (portfolioId, securityId, waits) => {
    expect(isOrderBlocked(state, portfolioId, securityId)).toBe(waits)
  })

  it('finds one that is still being reviewed by its id', () => {
    expect(getPendingOrder(state, 4)).toEqual(reviewed)
    expect(getPendingOrder(state, 5)).toBeNull()
  })

  it('answers the same list until the orders change', () => {
    // Another root object with the same pendingOrders slice: toBe fails if the list is filtered
    // anew. Asking for 14 in between must not push out the list of 12.
    const later = stateAfter()
    const lists = [12, 14, 12].map((id) => getPortfolioPendingOrders(state, id))
    expect(getPortfolioPendingOrders({ ...later, pendingOrders: state.pendingOrders }, 12)).toBe(lists[0])
    expect(lists[2]).toBe(lists[0])
  })
})

describe('an order that is submitted', () => {
  const order = aPendingOrder({ id: 9, portfolio_id: 12, state: 'NEW' })
  const placed = { ...order, state: 'PLACED' }
  const created = cachePendingOrder({ order })

  it('counts as placed at once, before any reload', () => {
    // The loaded list is empty, so the order can only come from cachePendingOrder. Placing lists a
    // copy, which leaves the cached one at "NEW".
    const state = stateAfter(setPendingOrders({ orders: [] }), created, placePendingOrder({ orderId: 9 }))
    expect(getPortfolioPendingOrders(state, 12)).toEqual([placed])
    expect(getCachedPendingOrder(state)).toEqual(order)
  })
})
