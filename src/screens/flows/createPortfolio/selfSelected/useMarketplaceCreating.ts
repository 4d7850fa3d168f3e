import { useAppStore, usePortfolioCreate, usePortfolioMoneyIO } from '@/hooks'
import type { TunnelsRoutes } from '@/services'
import { session } from '@/services'
import { getDraftQuickStart } from '@/store'
import { failCreation } from '../creating/failCreation'
import { useCreating } from '../creating/useCreating'

/** Makes a whole Morrowfold portfolio. After a failed attempt it stays NEW, and the next attempt uses it. */
export const useMarketplaceCreating = ({
  presetId,
  regulatoryType,
}: TunnelsRoutes['MarketplaceCreatingScreen']) => {
  const { getState } = useAppStore()
  const { getNewPortfolio, completePortfolio } = usePortfolioCreate()
  const { createPortfolioQuickStartIO } = usePortfolioMoneyIO()

  return useCreating('MarketplaceCreatingScreen', async () => {
    if (!regulatoryType) return failCreation()
    const isSignedOut = session.watch()
    const quickstart = getDraftQuickStart(getState())
    const portfolio = await getNewPortfolio({
      portfolioType: { manageType: 'SELF_SELECTED', regulatoryType },
      preset: presetId,
    })
    if (!portfolio) return undefined

    // The portfolio is sound without its plan: a toast tells when that fails.
    await createPortfolioQuickStartIO({ portfolioId: portfolio.id, quickstart })
    return !isSignedOut() && (await completePortfolio(portfolio)) ? portfolio.id : undefined
  })
}
