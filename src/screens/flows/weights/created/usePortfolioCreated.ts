import { useAppStore, usePortfolio, usePortfolioCreate } from '@/hooks'
import { getDraftPortfolio, getParameters, getPortfolio, isNew } from '@/store'
import { useCompletion } from '../../createPortfolio/outcome/useCompletion'
import { trackDraft } from '../trackDraft'

export const usePortfolioCreated = (portfolioId: number) => {
  const { getState } = useAppStore()
  const { updatePortfolio } = usePortfolio()
  const { completePortfolio } = usePortfolioCreate()

  /**
   * Saves the account's type first, because a completed portfolio can't change it any more. A journey in which the client
   * hasn't chosen it leaves it as it is.
   */
  const finalizePortfolio = async () => {
    const { regulatoryType } = getParameters(getState())
    const saved =
      regulatoryType &&
      (await updatePortfolio({
        portfolioId,
        data: { regulatory_type: regulatoryType },
        isMade: (loaded) => !isNew(loaded) || loaded.regulatory_type === regulatoryType,
      }))
    const portfolio = saved ? saved.result : getPortfolio(getState(), portfolioId)
    if (!portfolio) return false
    return !isNew(portfolio) || completePortfolio(portfolio)
  }

  return useCompletion({
    screen: 'DIYPortfolioCreatedScreen',
    portfolioId,
    complete: finalizePortfolio,
    onBegin: () => trackDraft('purchase', getDraftPortfolio(getState())),
  })
}
