import { useEffect, useRef, useState } from 'react'
import type { Transaction } from '@/api'
import { forgotten } from '@/api'
import type { Load } from '@/hooks'
import {
  loadForPress,
  TransactionTypes,
  useAppSelector,
  useAppStore,
  useFocusFetch,
  useIsShown,
  useTransactionIO,
} from '@/hooks'
import type { TransactionListQuery } from '@/store'
import {
  getAnsweredPages,
  getBatchFailures,
  getLatestQuery,
  isBatchRunning,
  isSameQuery,
  NetworkActions,
} from '@/store'
import type { LoadStatus } from '../ListStatus'

const noRows: Transaction[] = []

/**
 * The rows that answer this query, and no others. The store holds one list for all screens: what another one has
 * put there is replaced when this one is back, and its own rows are loaded anew then.
 */
export const usePagedList = (tab: TransactionTypes, query: TransactionListQuery) => {
  const io = useTransactionIO()
  const { dispatch, getState } = useAppStore()
  const isShown = useIsShown()
  const list = tab === TransactionTypes.Transactions ? 'transactions' : 'transfers'
  const fetchFirstPage = list === 'transactions' ? io.fetchTransactionsIO : io.fetchTransfersIO
  const fetchNextPage = list === 'transactions' ? io.fetchTransactionsAtCursorIO : io.fetchTransfersAtCursorIO
  const question = JSON.stringify([list, query])

  const pages = useAppSelector((state) => getAnsweredPages(state, list, query))
  const isLatest = useAppSelector((state) => isSameQuery(query, getLatestQuery(state, list)))
  const isRunning = useAppSelector((state) => isBatchRunning(state, list))
  const hasFailed = useAppSelector((state) => getBatchFailures(state, list) > 0)
  const rows = pages?.items ?? noRows
  const cursor = pages?.nextPage

  const noteLoad = (status: { loading?: true; hasFailed?: boolean }) =>
    dispatch(NetworkActions.setIOBatchStatus({ key: list, ...status }))

  const loadFirstPage = async (how?: Load & { keepsPlace?: boolean }) => {
    noteLoad({ loading: true })
    const { error } = await fetchFirstPage(query, how)
    // Once other filters are chosen, their load counts.
    const isWanted = error !== forgotten && isSameQuery(query, getLatestQuery(getState(), list))
    if (isWanted) noteLoad({ hasFailed: Boolean(error) })
  }

  // Each visit begins with a new first page, whatever the last one has left. A link opens the list before it is shown.
  const [isNew, setIsNew] = useState(true)
  // What is on its way may answer other filters, so this doesn't wait for it.
  const isMissing = isNew || !isLatest || !(pages || isRunning || hasFailed)
  useEffect(() => {
    if (!isShown || !isMissing) return
    setIsNew(false)
    loadFirstPage({ keepsPlace: !isNew })
  }, [isShown, isMissing, question])

  // Comes after the effect above, whose load it would repeat.
  useFocusFetch((how) => fetchFirstPage(query, { ...how, keepsPlace: true }), list)

  const [failedCursor, setFailedCursor] = useState<string>()
  const asked = useRef<string>(undefined)
  const loadNextPage = async (how?: Load) => {
    if (!cursor || asked.current === cursor) return
    asked.current = cursor
    setFailedCursor(undefined)
    const { error } = await fetchNextPage({ ...pages?.query, cursor }, how)
    if (asked.current === cursor) asked.current = undefined
    if (error) setFailedCursor(cursor)
  }

  // A list reports its end once for each length. The report is kept: a new first page may be as long as the old one.
  const [end, setEnd] = useState<{ question: string; count: number }>()
  const isLoading = isRunning || isMissing
  const wantsMore = !isLoading && !hasFailed && end?.question === question && end.count === rows.length
  useEffect(() => {
    if (wantsMore) loadNextPage()
  }, [wantsMore, end, cursor])

  /** The status of what follows the rows: the first page while there are none, otherwise the next one. */
  const getStatus = (): LoadStatus => {
    if (pages && !cursor && (rows.length > 0 || !hasFailed)) return 'answered'
    return !isLoading && (hasFailed || (cursor && failedCursor === cursor)) ? 'failed' : 'loading'
  }

  return {
    question,
    rows,
    totalAmount: pages?.totalAmount,
    status: getStatus(),
    loadFirstPage,
    handleLoadMore: () => setEnd({ question, count: rows.length }),
    // After a failed first page, the cursor of the stored rows may be out of date.
    handleRetry: () =>
      loadForPress((how) => (hasFailed ? loadFirstPage({ ...how, keepsPlace: true }) : loadNextPage(how))),
  }
}
