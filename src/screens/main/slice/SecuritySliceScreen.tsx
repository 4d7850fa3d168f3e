import { StyleSheet, View } from 'react-native'
import {
  Known,
  OrdersPlacedStrip,
  SecurityBreakdown,
  SecurityCollections,
  SecurityDescription,
  SecurityDetails,
  SecurityDocuments,
  SecurityPage,
  SecurityPrice,
} from '@/components'
import type { ScreenProps } from '@/services'
import { isDIY } from '@/store'
import { Metrics, useTheme } from '@/theme'
import { Button, Heading } from '@/ui'
import { HoldingCard } from './holding/HoldingCard'
import { SliceCharts } from './SliceCharts'
import { useSecuritySliceData } from './useSecuritySliceData'
import { useSecuritySliceScreen } from './useSecuritySliceScreen'

const styles = StyleSheet.create({ holding: { gap: Metrics.grid * 3 } })

/** One ETF as a portfolio holds it. */
export const SecuritySliceScreen = ({ route }: ScreenProps<'SecuritySliceScreen'>) => {
  const { securityId, portfolioId } = route.params
  const slice = { securityId, portfolioId }
  const { primary } = useTheme().theme.colors
  const { portfolio, security, isDataFetched, ...data } = useSecuritySliceData(slice)
  const {
    handlePressOnBuySell,
    isStarting,
    handleOrdersProcessing,
    handleOpenCollection,
    handlePressHolding,
    ...view
  } = useSecuritySliceScreen(slice)
  const fetching = !isDataFetched
  return (
    <SecurityPage
      securityId={securityId}
      title={security?.title}
      refreshing={data.isRefreshFetching}
      onRefresh={data.handleRefresh}
      testID="security-slice-screen"
    >
      <SecurityPrice security={security} caption={data.formattedDate} fetching={fetching} />
      <SliceCharts {...slice} {...view} security={security} fetching={fetching} />
      <Known needs={['pendingOrders']}>
        {data.securityOrders.length > 0 && (
          <OrdersPlacedStrip onPress={handleOrdersProcessing} iconColor={primary} />
        )}
      </Known>
      {data.canTrade && (
        <Button
          title="Buy / Sell"
          block
          loading={isStarting}
          disabled={isStarting}
          onPress={handlePressOnBuySell}
        />
      )}
      <Known needs={isDIY(portfolio) ? ['holdings'] : ['holdings', 'presets']} of={slice}>
        <View style={styles.holding}>
          <Heading>{`This ETF in ${data.portfolioTitle}`}</Heading>
          <HoldingCard {...slice} fetching={fetching} />
        </View>
      </Known>
      <SecurityDescription description={security?.description} />
      {security && <SecurityDetails securityProperties={data.securityProperties} isin={security.isin} />}
      <SecurityCollections {...slice} onOpenCollection={handleOpenCollection} />
      <SecurityBreakdown security={security} onHoldingPress={handlePressHolding} />
      <SecurityDocuments security={security} />
    </SecurityPage>
  )
}
