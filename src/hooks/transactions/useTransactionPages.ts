import type { TransactionPage, TransactionQuery } from '@/api'
import { TransactionApi } from '@/api'
import { getLatestQuery, isSameQuery, TransactionActions } from '@/store'
import { useAppStore } from '../io/useAppStore'
import type { Load, useIO } from '../io/useIO'

const lists = {
  transactions: {
    call: TransactionApi.fetchTransactions,
    set: TransactionActions.setTransactions,
    append: TransactionActions.appendTransactions,
  },
  transfers: {
    call: TransactionApi.fetchTransfers,
    set: TransactionActions.setTransfers,
    append: TransactionActions.appendTransfers,
  },
}

const toPage = ({ items, next, total }: TransactionPage) => ({
  transactions: items,
  nextPage: next,
  totalAmount: total,
})

/** One of the two lists that come page by page. An answer that isn't for the latest query is dropped. */
export const useTransactionPages = (list: keyof typeof lists, runIO: ReturnType<typeof useIO>['runIO']) => {
  const { dispatch, getState } = useAppStore()
  const { call, set, append } = lists[list]
  const isLatest = (query: TransactionQuery) => isSameQuery(query, getLatestQuery(getState(), list))

  const fetchFirstPage = (query: TransactionQuery = {}, { showError }: Load = {}) => {
    dispatch(TransactionActions.setLatestQuery({ list, query }))
    return runIO(() => call(query), {
      showError,
      pick: ({ items }) => items,
      store: (_, page) => (isLatest(query) ? set({ ...toPage(page), query }) : []),
    })
  }

  /** The list may have been replaced meanwhile: a page is added only where it follows on. */
  const fetchNextPage = (query: TransactionQuery) =>
    runIO(() => call(query), {
      pick: ({ items }) => items,
      store: (_, page) => {
        const held = getState().transaction[list]
        const isNext = isLatest(query) && isSameQuery(query, held.query) && held.nextPage === query.cursor
        return isNext ? append(toPage(page)) : []
      },
    })

  /**
   * Reloads the list after a change, with the client's filters. Shows no toast for a failure, which would replace the
   * one about the change.
   */
  const reload = () => fetchFirstPage(getLatestQuery(getState(), list), { showError: false })

  return { fetchFirstPage, fetchNextPage, reload }
}
