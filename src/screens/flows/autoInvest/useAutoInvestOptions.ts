/*
 * Feeds the AutoInvest settings: one switch that turns AutoInvest off at once but leads to the
 * explanation when it is off, and a way to the cash buffer.
 */
import { useAppSelector, useFlowReport, usePortfolioOperations } from '@/hooks'
import { getPortfolio } from '@/store'
import { useSinglePress } from '@/ui'

export const useAutoInvestOptions = ({ portfolioId }: { portfolioId: number }) => {
  const report = useFlowReport('AutoInvestOptionsScreen')
  const { isPortfolioIO, changeAutoInvestStatus } = usePortfolioOperations()
  const portfolio = useAppSelector((state) => getPortfolio(state, portfolioId))
  // The strict comparison makes a missing portfolio count as off, so the switch then leads to the
  // explanation.
  const autoInvestEnabled = portfolio?.is_autoinvest_enabled === true

  /** Switching on is explained first. */
  const handleAutoInvestSwitch = useSinglePress(() =>
    autoInvestEnabled
      ? changeAutoInvestStatus({ portfolioId, is_autoinvest_enabled: false })
      : report('explain'),
  )

  return {
    portfolio,
    autoInvestEnabled,
    isChanging: isPortfolioIO,
    handleAutoInvestSwitch,
    handleClose: () => report('back'),
    handleCashBufferPress: () => report('amount'),
  }
}
