import { useState } from 'react'

/** Pulling to refresh on a page that doesn't note when it was last loaded. Others use `useRefreshFetch`. */
export const useRefreshing = (load: () => Promise<unknown>) => {
  const [isRefreshing, setIsRefreshing] = useState(false)
  const handleRefresh = async () => {
    setIsRefreshing(true)
    await load()
    setIsRefreshing(false)
  }
  return { isRefreshing, handleRefresh }
}
