import type { ApiResponse, IOResult, Transaction, TransactionPage } from '@/api'
import { forgotten, noteLoaded, TransactionApi } from '@/api'
import { toBackendPeriod, transformDate } from '@/services'
import type { TransactionListQuery } from '@/store'
import { getAnsweredPages, getLatestQuery, isSameQuery, TransactionActions } from '@/store'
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

/** A period that was chosen by its name has the days that it has now. */
const withDays = (query: TransactionListQuery): TransactionListQuery => {
  const days = transformDate(query.period)
  return days ? { ...query, ...toBackendPeriod(days) } : query
}

/** The last load of each list's first page. */
const latestLoads: Partial<Record<keyof typeof lists, Promise<IOResult<Transaction[]>>>> = {}

interface FirstPage extends Load {
  /** Loads as many pages as are shown, so that the client keeps their place in the list. */
  keepsPlace?: boolean
}

/** One of the two lists that come page by page. An answer that isn't for the latest query is dropped. */
export const useTransactionPages = (list: keyof typeof lists, runIO: ReturnType<typeof useIO>['runIO']) => {
  const { dispatch, getState } = useAppStore()
  const { call, set, append } = lists[list]
  const isLatest = (query: TransactionListQuery) => isSameQuery(query, getLatestQuery(getState(), list))
  const ask = ({ period: _, ...query }: TransactionListQuery) => call(query)

  const askForShown = async (
    query: TransactionListQuery,
    before: Transaction[] = [],
  ): Promise<ApiResponse<TransactionPage>> => {
    const response = await ask(query)
    const { data: page } = response
    if (!response.ok || !page) return response
    noteLoaded(response)
    const items = [...before, ...page.items]
    const shown = isLatest(query) ? getAnsweredPages(getState(), list, query) : undefined
    return page.next && page.items.length > 0 && shown && items.length < shown.items.length
      ? askForShown({ ...query, cursor: page.next }, items)
      : { ...response, data: { ...page, items } }
  }

  /** A load that is overtaken by a later one ends with that: the list is still loading, and nobody need ask anew. */
  const fetchFirstPage = (
    filter: TransactionListQuery = {},
    { keepsPlace = false, ...how }: FirstPage = {},
  ) => {
    // A new object for each load. An earlier one that takes several pages may end after a later one, with an older first.
    const query = { ...withDays(filter) }
    dispatch(TransactionActions.setLatestQuery({ list, query }))
    const load: Promise<IOResult<Transaction[]>> = runIO(
      () => (keepsPlace ? askForShown(query) : ask(query)),
      {
        ...how,
        pick: ({ items }) => items,
        store: (_, page) =>
          getLatestQuery(getState(), list) === query ? set({ ...toPage(page), query }) : [],
      },
    ).then((outcome) => {
      const latest = latestLoads[list]
      return !latest || latest === load || outcome.error === forgotten ? outcome : latest
    })
    latestLoads[list] = load
    return load
  }

  /** The list may have been replaced meanwhile: a page is added only where it follows on. */
  const fetchNextPage = (query: TransactionListQuery, how?: Load) =>
    runIO(() => ask(query), {
      ...how,
      pick: ({ items }) => items,
      store: (_, page) => {
        const held = getState().transaction[list]
        const isNext = isLatest(query) && isSameQuery(query, held.query) && held.nextPage === query.cursor
        return isNext ? append(toPage(page)) : []
      },
    })

  /** Reloads the list after a change, with the client's filters. */
  const reload = () => fetchFirstPage(getLatestQuery(getState(), list))

  return { fetchFirstPage, fetchNextPage, reload }
}
