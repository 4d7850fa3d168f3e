import { useState } from 'react'
import { useAppStore } from '@/hooks'
import { getPortfolios, isHidden } from '@/store'

/** The list is taken once: a portfolio that is shown again stays on it, and can be hidden again. */
export const useHiddenPortfoliosScreen = () => {
  const { getState } = useAppStore()
  const [portfolios] = useState(() => getPortfolios(getState()).filter(isHidden))
  return { portfolios }
}
