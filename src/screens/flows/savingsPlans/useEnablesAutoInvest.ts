import { useEffect } from 'react'
import { useAppSelector, usePortfolioPropertiesIO } from '@/hooks'
import type { RootState } from '@/store'
import {
  getFeature,
  getPortfolio,
  getPortfolioISATransfersProgress,
  hasPortfolioISATransfersLoaded,
  isDIY,
  isISA,
} from '@/store'

const areTransfersMissing = (state: RootState, portfolioId: number) =>
  isISA(getPortfolio(state, portfolioId)) &&
  Boolean(getFeature(state, 'altus-progress-bar')) &&
  !hasPortfolioISATransfersLoaded(state, portfolioId)

/** A plan switches AutoInvest on, unless ETFs are still on their way into the portfolio, or may be. */
export const useEnablesAutoInvest = (portfolioId: number) => {
  const { fetchPortfolioISATransferProgressIO } = usePortfolioPropertiesIO()
  const isOwn = useAppSelector((state) => isDIY(getPortfolio(state, portfolioId)))
  const isUnknown = useAppSelector((state) => isOwn && areTransfersMissing(state, portfolioId))
  const transfers = useAppSelector((state) => getPortfolioISATransfersProgress(state, portfolioId))

  // The refresh that brings them may have failed.
  useEffect(() => {
    if (isUnknown) fetchPortfolioISATransferProgressIO({ portfolioId })
  }, [isUnknown, portfolioId])

  return isOwn && !isUnknown && transfers.length === 0
}
