import { useNavigation } from '@react-navigation/native'
import type { FlowParameters } from '@/store'
import { NavigationActions } from '@/store'
import { useAppDispatch } from '../io/useAppDispatch'
import { usePendingOrderIO } from './usePendingOrderIO'

type OrderParameters = Pick<FlowParameters, 'securityId' | 'type'> & { portfolioId: number }

/** Opens an order for a portfolio or for one ETF of it, unless the client has left the screen by then. */
export const useBeginOrder = () => {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const { settleOrdersIO } = usePendingOrderIO()

  return async (parameters: OrderParameters) => {
    // An order whose answer was lost may have been placed.
    const { error } = await settleOrdersIO(parameters)
    if (error || !navigation.isFocused()) return
    dispatch(NavigationActions.setFlow({ flowName: 'portfolio-create-order', parameters }))
  }
}
