/*
 * Gets a new portfolio, saves its planned payment and completes it, all in one task run by
 * useCreating, which yields the portfolio's id on success.
 */
import { usePlannedPayment, usePortfolioCreate } from '@/hooks'
import type { TunnelsRoutes } from '@/services'
import { session } from '@/services'
import { failCreation } from '../creating/failCreation'
import { useCreating } from '../creating/useCreating'

/** Makes a whole Morrowfold portfolio. After a failed attempt it stays NEW, and the next attempt uses it. */
export const useMarketplaceCreating = ({
  presetId,
  regulatoryType,
}: TunnelsRoutes['MarketplaceCreatingScreen']) => {
  const { getNewPortfolio, completePortfolio } = usePortfolioCreate()
  const { savePlannedPayment } = usePlannedPayment()

  return useCreating('MarketplaceCreatingScreen', async () => {
    if (!regulatoryType) return failCreation()
    // The watch starts before the first await, so that the check ahead of completePortfolio can
    // tell of a sign-out during the requests.
    const isSignedOut = session.watch()
    const portfolio = await getNewPortfolio({
      portfolioType: { manageType: 'SELF_SELECTED', regulatoryType },
      preset: presetId,
    })
    if (!portfolio) return undefined

    // The payment needs the portfolio's id, and it is saved before the portfolio is completed.
    await savePlannedPayment(portfolio.id)
    return !isSignedOut() && (await completePortfolio(portfolio)) ? portfolio.id : undefined
  })
}
