import { useEffect, useEffectEvent, useRef } from 'react'
import { useAppSelector } from '@/hooks'
import type { RootState } from '@/store'
import { getLastFetchedAt, getLastRefreshTime, isBatchRunning } from '@/store'

const isRefreshed = (state: RootState) =>
  (getLastFetchedAt(state, 'all-contact-data') ?? 0) >= (getLastRefreshTime(state) ?? 1) &&
  !isBatchRunning(state, 'all-portfolios-data')

/** Acts when a refresh of all data ends, since it may have replaced the data over which a screen has broken. */
export const useAfterRefresh = (act?: () => void) => {
  const hasEnded = useAppSelector(isRefreshed)
  const hadEnded = useRef(hasEnded)
  const handleEnd = useEffectEvent(() => act?.())
  useEffect(() => {
    if (hasEnded && !hadEnded.current) handleEnd()
    hadEnded.current = hasEnded
  }, [hasEnded])
}
