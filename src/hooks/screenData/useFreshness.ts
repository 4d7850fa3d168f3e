import { useState } from 'react'
import { getShownSince } from '@/store'
import { useAppSelector } from '../io/useAppSelector'

/** Milliseconds. */
const freshness = 15 * 60 * 1000

/** A time that lies ahead was noted before the clock was turned back. */
export const isFreshNow = (lastFetchedAt = 0) => Math.abs(Date.now() - lastFetchedAt) < freshness

const judge = (key: string, lastFetchedAt = 0) => ({ key, lastFetchedAt, isFresh: isFreshNow(lastFetchedAt) })

/**
 * Whether the data of that key were loaded lately. Judged when the screen opens and whenever a load ends, so
 * that a screen which shows its data never goes back to placeholders.
 */
export const useFreshness = (key: string) => {
  const lastFetchedAt = useAppSelector((state) => getShownSince(state, key))
  const [last, setLast] = useState(() => judge(key, lastFetchedAt))
  const hasLoadEnded = lastFetchedAt !== undefined && lastFetchedAt !== last.lastFetchedAt
  if (key !== last.key || hasLoadEnded) setLast(judge(key, lastFetchedAt))
  return last.isFresh
}
