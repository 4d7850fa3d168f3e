import { useAppSelector, useFlowReport } from '@/hooks'
import type { TunnelsRoutes } from '@/services'
import { getPortfolioPendingOrders, getPortfolioSecurityPendingOrders, getSecurities } from '@/store'
import { useCancelWindow } from './useCancelWindow'

export const useOrdersPlaced = ({ portfolioId, securityId }: TunnelsRoutes['OrdersPlacedScreen']) => {
  const report = useFlowReport('OrdersPlacedScreen')
  const { canCancelOrders } = useCancelWindow()
  const securities = useAppSelector(getSecurities)
  const pendingOrders = useAppSelector((state) =>
    securityId === undefined
      ? getPortfolioPendingOrders(state, portfolioId)
      : getPortfolioSecurityPendingOrders(state, portfolioId, securityId),
  )

  return {
    isRebalancing: pendingOrders.some(({ type }) => type === 'REBALANCE'),
    canCancelOrders,
    pendingOrders,
    securities,
    handleCancelOrders: () => report('next', { portfolioId, isTradingWindowTime: !canCancelOrders }),
    handleBack: () => report('back'),
  }
}
