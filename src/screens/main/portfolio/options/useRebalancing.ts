import { useNavigation } from '@react-navigation/native'
import { getOrderRestriction, useAppStore, usePendingOrderIO } from '@/hooks'
import type { RestrictionType } from '@/services'
import type { FlowParameters } from '@/store'
import { getDescribedPortfolioSecurities, isOrderBlocked, NavigationActions } from '@/store'
import { useSinglePress } from '@/ui'

/** Asks for the trades that bring the portfolio back to its target weights, and leads to their review. */
export const useRebalancing = ({ portfolioId }: { portfolioId: number }) => {
  const { dispatch, getState } = useAppStore()
  const navigation = useNavigation()
  const { settleOrdersIO, createPendingOrderIO } = usePendingOrderIO()

  const start = (parameters: FlowParameters, event?: 'FAILED') => {
    // The client may have gone on while the platform was asked.
    if (!navigation.isFocused()) return
    const flowName = 'portfolio-rebalancing'
    dispatch(NavigationActions.setFlow({ flowName, event, parameters: { portfolioId, ...parameters } }))
  }
  const refuse = (restrictionType: RestrictionType) => start({ restrictionType }, 'FAILED')

  const rebalance = async () => {
    const securities = getDescribedPortfolioSecurities(getState(), portfolioId)
    if (securities.some(({ is_trading_available }) => !is_trading_available)) {
      if ((await settleOrdersIO({ portfolioId })).error) return
      return refuse(isOrderBlocked(getState(), portfolioId) ? 'PORTFOLIO' : 'NO_TRADING')
    }

    // This call also checks whether other orders stand in the way.
    const { result: order, error } = await createPendingOrderIO({
      portfolio_id: portfolioId,
      type: 'REBALANCE',
    })
    if (order) return start({ orderId: order.id })
    const restrictionType = getOrderRestriction(error.code)
    if (restrictionType) refuse(restrictionType)
  }

  return { handlePortfolioRebalance: useSinglePress(rebalance) }
}
