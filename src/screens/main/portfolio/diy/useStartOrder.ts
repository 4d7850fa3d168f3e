import { useNavigation } from '@react-navigation/native'
import type { Portfolio } from '@/api'
import { useAppDispatch, usePendingOrderIO } from '@/hooks'
import { NavigationActions } from '@/store'
import { useHoldingsCheck } from './useHoldingsCheck'

/** Begins an order for the whole portfolio, or tells what must be done first. */
export const useStartOrder = (portfolio: Portfolio) => {
  const { id: portfolioId } = portfolio
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const { settleSubmitIO } = usePendingOrderIO()
  const checkHoldings = useHoldingsCheck(portfolio)

  return async (type?: 'SELL') => {
    if (!checkHoldings()) return
    // An order whose answer was lost may have been placed.
    const isSettled = await settleSubmitIO({ portfolioId })
    if (!isSettled || !navigation.isFocused()) return
    const parameters = { portfolioId, type }
    dispatch(NavigationActions.setFlow({ flowName: 'portfolio-create-order', parameters }))
  }
}
