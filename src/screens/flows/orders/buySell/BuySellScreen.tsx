/*
 * Shows the buy and sell tabs of an order, with either the matching form or a warning, and the
 * review button below. All state lives in `useBuySell`; the parts here only read it and call its
 * handlers. While `isLoading` is set, the tabs, the amount field and the button are locked
 * together.
 */
import { StyleSheet } from 'react-native'
import { TabRow } from '@/components'
import type { ScreenProps } from '@/services'
import { Metrics } from '@/theme'
import { Button, Content, Footer, Layout, RefreshControl } from '@/ui'
import { TradingSuspendedWarning } from '../restriction/TradingSuspendedWarning'
import { BuyForm } from './BuyForm'
import { NoTradingWarning } from './NoTradingWarning'
import { SellForm } from './SellForm'
import type { BuySell } from './useBuySell'
import { SectionType, useBuySell } from './useBuySell'

const { grid, margin } = Metrics

/**
 * The position in this list is the tab index that `Form` compares with `SectionType.Sell`, so the
 * order has to agree with that enum.
 */
const tabs = ['Buy', 'Sell']

const styles = StyleSheet.create({
  page: { padding: margin, gap: Metrics.isSmallDevice ? margin : grid * 6 },
})

/**
 * The order of the checks matters. Suspended trading replaces both forms, while the list of
 * untradable securities is looked at after the sell tab has been dealt with, so it replaces the
 * buy form alone.
 */
const Form = ({ order }: { order: BuySell }) => {
  if (!order.isTradingEnabled) return <TradingSuspendedWarning />
  if (order.activeTabIndex === SectionType.Sell) return <SellForm order={order} />
  if (order.noTradingSecuritiesWithWeights.length > 0)
    return <NoTradingWarning securities={order.noTradingSecuritiesWithWeights} />
  return <BuyForm order={order} />
}

/** The amount of an order for a portfolio, or for one ETF of it. */
export const BuySellScreen = ({ route }: ScreenProps<'BuySellScreen'>) => {
  const order = useBuySell(route.params)
  const { activeTabIndex, handleActiveTab, isLoading } = order
  // Both warnings of `Form` make this false, so no review button stands below a warning.
  const canOrder = order.isTradingEnabled && order.noTradingSecuritiesWithWeights.length === 0
  return (
    <Layout keyboard>
      <TabRow
        tabs={tabs}
        selectedTabIndex={activeTabIndex}
        selectTab={handleActiveTab}
        disabled={isLoading}
      />
      <Content
        scrollable
        style={styles.page}
        refreshControl={<RefreshControl refreshing={order.isRefreshing} onRefresh={order.handleRefresh} />}
      >
        <Form order={order} />
      </Content>
      {canOrder && (
        <Footer type="paper">
          <Button
            title="Review order"
            block
            loading={isLoading}
            disabled={isLoading}
            onPress={order.handleReviewOrder}
          />
        </Footer>
      )}
    </Layout>
  )
}
