/*
 * Shows a strip while the portfolio has pending orders and nothing otherwise. A press dispatches a
 * flow with the portfolio's id instead of navigating from here.
 */
import type { Portfolio } from '@/api'
import { OrdersPlacedStrip } from '@/components'
import { useAppDispatch, useAppSelector } from '@/hooks'
import { getPortfolioPendingOrders, NavigationActions } from '@/store'

export const OrdersPlaced = ({ portfolio: { id: portfolioId } }: { portfolio: Portfolio }) => {
  const dispatch = useAppDispatch()
  const orders = useAppSelector((state) => getPortfolioPendingOrders(state, portfolioId))
  if (orders.length === 0) return null
  const showOrders = () =>
    dispatch(NavigationActions.setFlow({ flowName: 'portfolio-show-order', parameters: { portfolioId } }))
  return <OrdersPlacedStrip onPress={showOrders} />
}
