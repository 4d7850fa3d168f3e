import { useEffect, useEffectEvent, useRef, useState } from 'react'
import type { Transaction } from '@/api'
import { TransactionTypes, useAppSelector, useIsShown, useTransactionIO } from '@/hooks'
import { getRetryPause } from '@/services'
import type { TransactionListQuery } from '@/store'
import { getAnsweredPages, getLatestQuery, isSameQuery } from '@/store'
import type { LoadStatus } from '../ListStatus'

const noRows: Transaction[] = []

/**
 * The rows that answer this query, and no others. The store holds one list for all screens: what another one has
 * put there is replaced when this one is back, and its own rows are loaded anew then.
 */
export const usePagedList = (tab: TransactionTypes, query: TransactionListQuery) => {
  const io = useTransactionIO()
  const isShown = useIsShown()
  const list = tab === TransactionTypes.Transactions ? 'transactions' : 'transfers'
  const fetchFirstPage = list === 'transactions' ? io.fetchTransactionsIO : io.fetchTransfersIO
  const fetchNextPage = list === 'transactions' ? io.fetchTransactionsAtCursorIO : io.fetchTransfersAtCursorIO
  const question = JSON.stringify([list, query])

  const pages = useAppSelector((state) => getAnsweredPages(state, list, query))
  const isLatest = useAppSelector((state) => isSameQuery(query, getLatestQuery(state, list)))
  const rows = pages?.items ?? noRows
  const cursor = pages?.nextPage

  const [load, setLoad] = useState<{ question: string; status: LoadStatus; isOld?: true }>()
  const [failedCursor, setFailedCursor] = useState<string>()
  const turns = useRef(0)
  const { status, isOld } = load?.question === question ? load : {}

  const failures = useRef(0)

  const loadFirstPage = async (how?: { keepsPlace?: boolean; showError?: boolean }) => {
    turns.current += 1
    const turn = turns.current
    setLoad({ question, status: 'loading' })
    setFailedCursor(undefined)
    const { error } = await fetchFirstPage(query, how)
    if (turn !== turns.current) return
    failures.current = error ? failures.current + 1 : 0
    setLoad({ question, status: error ? 'failed' : 'answered' })
  }

  const isDue = isShown && (!status || isOld || !isLatest || (status === 'answered' && !pages))
  useEffect(() => {
    if (isDue) loadFirstPage({ keepsPlace: isOld })
  }, [isDue, question])

  useEffect(() => {
    if (isShown) return
    // What is on its way was asked before the client left.
    turns.current += 1
    setLoad((last) => last && { ...last, isOld: true })
  }, [isShown])

  // Rows of yesterday have no "Try again". The client has been told that they may be old.
  const isStale = isShown && status === 'failed' && rows.length > 0
  const loadAgain = useEffectEvent(() => loadFirstPage({ keepsPlace: true, showError: false }))
  useEffect(() => {
    if (!isStale) return undefined
    const timer = setTimeout(() => loadAgain(), getRetryPause(failures.current))
    return () => clearTimeout(timer)
  }, [isStale])

  const asked = useRef<string>(undefined)
  const loadNextPage = async () => {
    if (!cursor || asked.current === cursor) return
    asked.current = cursor
    const { error } = await fetchNextPage({ ...pages?.query, cursor })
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
    handleRetry: () => (status === 'failed' ? loadFirstPage() : loadNextPage()),
  }
}
