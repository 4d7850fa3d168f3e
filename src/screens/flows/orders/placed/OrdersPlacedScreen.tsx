import { StyleSheet } from 'react-native'
import { Header } from '@/components'
import type { ScreenProps } from '@/services'
import { Metrics, Typography } from '@/theme'
import { Button, Content, EmptyText, Footer, Heading, Layout } from '@/ui'
import { executionTimes } from '../executionTimes'
import { OrderNotices, orderNotices, recalculationNotice } from '../OrderNotices'
import { PendingOrderDetail } from '../pendingOrder/PendingOrderDetail'
import { useOrdersPlaced } from './useOrdersPlaced'

const { grid, margin } = Metrics

const styles = StyleSheet.create({
  page: { padding: margin, gap: grid * 6 },
})

const rebalanceNotices = [{ icon: 'clock', text: executionTimes }, recalculationNotice] as const

/** The orders of a portfolio, or of one ETF in it, that wait for the day's trading. */
export const OrdersPlacedScreen = ({ route }: ScreenProps<'OrdersPlacedScreen'>) => {
  const { isRebalancing, canCancelOrders, pendingOrders, securities, handleCancelOrders, handleBack } =
    useOrdersPlaced(route.params)
  return (
    <Layout>
      <Header hasBackButton onLeftPartClick={handleBack} />
      <Content scrollable style={styles.page}>
        <Heading size={32}>{isRebalancing ? 'Rebalance in progress' : 'Orders placed'}</Heading>
        <OrderNotices notices={isRebalancing ? rebalanceNotices : orderNotices} />
        {pendingOrders.map((order) => (
          <PendingOrderDetail key={order.id} order={order} securities={securities} />
        ))}
        {pendingOrders.length === 0 && (
          <EmptyText lines={['These orders have been carried out or cancelled']} />
        )}
      </Content>
      {route.params.securityId === undefined && pendingOrders.length > 0 && (
        <Footer type="paper">
          <Button
            title={isRebalancing ? 'Cancel this rebalance' : 'Cancel these orders'}
            type="outline"
            size="small"
            block
            disabled={!canCancelOrders}
            onPress={handleCancelOrders}
          />
          {!canCancelOrders && (
            <Typography size={12} align="center">
              {'Orders cannot be cancelled between\n2pm and 7pm daily.'}
            </Typography>
          )}
        </Footer>
      )}
    </Layout>
  )
}
