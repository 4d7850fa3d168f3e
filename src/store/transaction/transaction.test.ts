/*
 * Checks that pages of transactions and transfers are joined without repeats, that a transaction
 * is found by id, and which queries count as asking for the same list.
 */
import { aTransaction } from '@/testing'
import { stateAfter } from '../stateAfter'
import { getTransaction, getTransactions, getTransfers, isSameQuery } from './selectors'
import { TransactionActions } from './slice'

const aPage = (ids: number[], nextPage: string | null) => ({
  transactions: ids.map((id) => aTransaction({ id })),
  nextPage,
  totalAmount: '250.00',
})

test.each([
  [
    'transactions',
    getTransactions,
    TransactionActions.setTransactions,
    TransactionActions.appendTransactions,
  ],
  ['transfers', getTransfers, TransactionActions.setTransfers, TransactionActions.appendTransfers],
])('a page of %s that arrives twice is added once, the last one too', (_, select, set, append) => {
  const [first, second, last] = [aPage([5, 4], 'b'), aPage([3], 'c'), aPage([2], null)]
  // After the first page the held cursor is "b". The second page leads to "c" and is added; its
  // repeat also leads to "c", now the held one, and is dropped. The last page works the same way
  // with null.
  const state = stateAfter(set(first), append(second), append(second), append(last), append(last))
  expect(select(state).map(({ id }) => id)).toEqual([5, 4, 3, 2])
  // New filters begin a new list.
  expect(select(stateAfter(set(first), append(second), set(last))).map(({ id }) => id)).toEqual([2])
})

test('finds a loaded transaction by its id', () => {
  const state = stateAfter(TransactionActions.setTransactions(aPage([5], null)))
  expect(getTransaction(state, 5)?.id).toBe(5)
  expect(getTransaction(state, 6)).toBeNull()
})

test.each([
  ['another page', { cursor: 'b' }, true],
  ['an empty filter', { types: [] }, true],
  ['another portfolio', { portfolio_id: [3] }, false],
  ['a filter that has been added since', { currency: 'GBP' }, false],
])('a query with %s asks for the same list: %s, %s', (_, other, isSame) => {
  // With a named period the date_ filters are ignored, so the differing days don't matter. The
  // cursor and the empty types are left out too, while a portfolio or currency makes another list.
  const month = { period: 'month', date_from: '2026-06-01' }
  expect(isSameQuery(month, { ...month, date_from: '2026-06-02', ...other })).toBe(isSame)
})
