import { useAppStore, usePortfolioCreate } from '@/hooks'
import { getParameters, PortfolioActions } from '@/store'
import { failCreation } from './failCreation'
import { useCreating } from './useCreating'

/** Obtains a portfolio of the kind that the client has chosen. The journey that follows fills and completes it. */
export const usePortfolioCreating = () => {
  const { dispatch, getState } = useAppStore()
  const { getNewPortfolio } = usePortfolioCreate()

  return useCreating('PortfolioCreatingScreen', async () => {
    const { manageType, regulatoryType, isDefaultPresetUsed } = getParameters(getState())
    if (!manageType || !regulatoryType) return failCreation()
    // Otherwise the new portfolio would begin with the ETFs of the one that was edited last.
    if (manageType === 'DIY') dispatch(PortfolioActions.clearDraftPortfolio())
    const portfolioType = { manageType, regulatoryType, isDefaultPresetUsed }
    return (await getNewPortfolio({ portfolioType }))?.id
  })
}
