/*
 * Draws the review of one order: notices, the order's detail, and a footer with Confirm and the
 * terms. The hook turns the route's params into the order, the loading flag and the confirm
 * handler, so the screen keeps no state of its own. Whether the order is a rebalance picks the
 * title and the notices together. As long as there is no order, the title and notices of an
 * ordinary one show and the detail is left out.
 */
import { StyleSheet } from 'react-native'
import type { ScreenProps } from '@/services'
import { Metrics } from '@/theme'
import { Button, Content, Footer, Heading, Layout } from '@/ui'
import { executionTimes } from '../executionTimes'
import { OrderNotices, orderNotices, recalculationNotice } from '../OrderNotices'
import { PendingOrderDetail } from '../pendingOrder/PendingOrderDetail'
import { TermsLine } from './TermsLine'
import { useReviewOrder } from './useReviewOrder'

const { grid, margin } = Metrics

const styles = StyleSheet.create({ page: { padding: margin, gap: grid * 6 } })

/**
 * Built once outside the component, so that renders share one array. `as const` keeps each `icon`
 * a literal, which a plain array would widen to `string`.
 */
const rebalanceNotices = [
  { icon: 'clock', text: `${executionTimes}.` },
  {
    icon: 'pieChart',
    text:
      'The trades below have been calculated to rebalance your portfolio to its target weights — adding to ' +
      'holdings that have become underweight and reducing overweight holdings. The calculations include your ' +
      'portfolio’s cash balance.',
  },
  recalculationNotice,
] as const

/** The last look at an order before it is placed. */
export const ReviewOrderScreen = ({ route }: ScreenProps<'ReviewOrderScreen'>) => {
  const { isRebalancing, isLoading, pendingOrder, securities, handleConfirm } = useReviewOrder(route.params)
  return (
    <Layout>
      <Content scrollable style={styles.page}>
        <Heading size={32}>{isRebalancing ? 'Rebalancing orders' : 'Review order'}</Heading>
        <OrderNotices notices={isRebalancing ? rebalanceNotices : orderNotices} />
        {pendingOrder && <PendingOrderDetail order={pendingOrder} securities={securities} />}
      </Content>
      <Footer type="paper">
        <Button
          title="Confirm"
          block
          loading={isLoading}
          // The order can't be confirmed before it shows.
          disabled={isLoading || !pendingOrder}
          onPress={handleConfirm}
        />
        <TermsLine />
      </Footer>
    </Layout>
  )
}
