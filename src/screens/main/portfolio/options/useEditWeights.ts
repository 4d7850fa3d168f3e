import { useNavigation } from '@react-navigation/native'
import type { Portfolio } from '@/api'
import { useAppStore, useDraftSecurities, usePendingOrderIO } from '@/hooks'
import { getPortfolioPendingOrdersByScope, NavigationActions, PortfolioActions } from '@/store'

/** Starts editing the target weights, unless an order of the whole portfolio still goes by the old ones. */
export const useEditWeights = ({ id: portfolioId }: Portfolio) => {
  const { dispatch, getState } = useAppStore()
  const { makeDraftPortfolio } = useDraftSecurities({ portfolioId })
  const { settleOrdersIO } = usePendingOrderIO()
  const navigation = useNavigation()

  return async () => {
    // An order whose answer was lost may have been placed.
    const { error } = await settleOrdersIO({ portfolioId })
    if (error || !navigation.isFocused()) return
    const isBlocked = getPortfolioPendingOrdersByScope(getState(), portfolioId, 'PORTFOLIO').length > 0
    if (!isBlocked) dispatch(PortfolioActions.setDraftSecurities({ draftSecurities: makeDraftPortfolio() }))
    const event = isBlocked ? 'FAILED' : undefined
    const flowName = 'portfolio-edit-diy-weights'
    dispatch(NavigationActions.setFlow({ flowName, event, parameters: { portfolioId } }))
  }
}
