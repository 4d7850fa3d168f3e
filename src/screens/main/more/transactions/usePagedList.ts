import { useIsFocused } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import type { Transaction, TransactionQuery } from '@/api'
import { TransactionTypes, useAppSelector, useTransactionIO } from '@/hooks'
import { getAnsweredPages, getLatestQuery, isSameQuery } from '@/store'
import type { LoadStatus } from '../ListStatus'

const noRows: Transaction[] = []

/**
 * The rows that answer this query, and no others. The store holds one list for all screens: what another one has
 * put there is replaced when this one has the focus.
 */
export const usePagedList = (tab: TransactionTypes, query: TransactionQuery) => {
  const io = useTransactionIO()
  const isFocused = useIsFocused()
  const list = tab === TransactionTypes.Transactions ? 'transactions' : 'transfers'
  const fetchFirstPage = list === 'transactions' ? io.fetchTransactionsIO : io.fetchTransfersIO
  const fetchNextPage = list === 'transactions' ? io.fetchTransactionsAtCursorIO : io.fetchTransfersAtCursorIO
  const question = JSON.stringify([list, query])

  const pages = useAppSelector((state) => getAnsweredPages(state, list, query))
  const isLatest = useAppSelector((state) => isSameQuery(query, getLatestQuery(state, list)))
  const rows = pages?.items ?? noRows
  const cursor = pages?.nextPage

  const [load, setLoad] = useState<{ question: string; status: LoadStatus }>()
  const [failedCursor, setFailedCursor] = useState<string>()
  const turns = useRef(0)
  const status = load?.question === question ? load.status : undefined

  const loadFirstPage = async () => {
    turns.current += 1
    const turn = turns.current
    setLoad({ question, status: 'loading' })
    setFailedCursor(undefined)
    const { error } = await fetchFirstPage(query)
    if (turn === turns.current) setLoad({ question, status: error ? 'failed' : 'answered' })
  }

  const isDue = isFocused && (!status || !isLatest || (status === 'answered' && !pages))
  useEffect(() => {
    if (isDue) loadFirstPage()
  }, [isDue, question])

  const asked = useRef<string>(undefined)
  const loadNextPage = async () => {
    if (!cursor || asked.current === cursor) return
    asked.current = cursor
    const { error } = await fetchNextPage({ ...query, cursor })
    if (asked.current === cursor) asked.current = undefined
    if (error) setFailedCursor(cursor)
  }

  // A list reports its end once for each length. The report is kept: a new first page may be as long as the old one.
  const [end, setEnd] = useState<{ question: string; count: number }>()
  const isSettled = status === 'answered' || status === 'failed'
  const wantsMore = isSettled && end?.question === question && end.count === rows.length
  useEffect(() => {
    if (wantsMore) loadNextPage()
  }, [wantsMore, end, cursor])

  /** The status of what follows the rows: the first page while there are none, otherwise the next one. */
  const getStatus = (): LoadStatus => {
    if (rows.length === 0 && status === 'failed') return 'failed'
    if (cursor) return failedCursor === cursor ? 'failed' : 'loading'
    return pages ? 'answered' : 'loading'
  }

  return {
    question,
    rows,
    totalAmount: pages?.totalAmount,
    status: getStatus(),
    loadFirstPage,
    handleLoadMore: () => setEnd({ question, count: rows.length }),
    // After a failed first page, the cursor of the stored rows may be out of date.
    handleRetry: status === 'failed' ? loadFirstPage : loadNextPage,
  }
}
