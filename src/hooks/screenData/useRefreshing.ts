import { useState } from 'react'
import { loadForPress } from '../io/loadForPress'
import type { Load } from '../io/useIO'

/** Pulling to refresh on a page that doesn't note when it was last loaded. Others use `useRefreshFetch`. */
export const useRefreshing = (load: (how: Load) => Promise<unknown>) => {
  const [isRefreshing, setIsRefreshing] = useState(false)
  const handleRefresh = async () => {
    setIsRefreshing(true)
    await loadForPress(load)
    setIsRefreshing(false)
  }
  return { isRefreshing, handleRefresh }
}
