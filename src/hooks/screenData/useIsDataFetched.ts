import { useState } from 'react'
import { getLastFetchedAt } from '@/store'
import { useAppSelector } from '../io/useAppSelector'

/** Milliseconds. */
const freshness = 15 * 60 * 1000

const judge = (key: string, lastFetchedAt = 0) => ({
  key,
  lastFetchedAt,
  isDataFetched: lastFetchedAt > Date.now() - freshness,
})

/**
 * Whether the data of that key were loaded lately. Judged when the screen opens and whenever a load ends, so
 * that a screen which shows its data never goes back to placeholders.
 */
export const useIsDataFetched = (key: string) => {
  const lastFetchedAt = useAppSelector((state) => getLastFetchedAt(state, key))
  const [last, setLast] = useState(() => judge(key, lastFetchedAt))
  const hasLoadEnded = lastFetchedAt !== undefined && lastFetchedAt !== last.lastFetchedAt
  if (key !== last.key || hasLoadEnded) setLast(judge(key, lastFetchedAt))
  return { isDataFetched: last.isDataFetched }
}
