/*
 * Wraps the summary of a holding in a scrollable page that can be pulled to refresh. The hook
 * takes the route's parameters and returns the load state and the press handler, while the summary
 * gets the same parameters and finds the figures itself. Only a failed load replaces the summary,
 * which otherwise shows its own placeholder.
 */
import { StyleSheet } from 'react-native'
import { LoadFailure } from '@/components'
import type { ScreenProps } from '@/services'
import { Metrics } from '@/theme'
import { Content, Layout, RefreshControl } from '@/ui'
import { HoldingSummary } from './HoldingSummary'
import { useHoldingScreen } from './useHoldingScreen'

const styles = StyleSheet.create({ page: { padding: Metrics.margin } })

/** One company, region or sector: how much of it the client owns, and through which ETFs. */
export const HoldingScreen = ({ route }: ScreenProps<'HoldingScreen'>) => {
  const { status, retry, isRefreshFetching, handleRefresh, onSecurityPress } = useHoldingScreen(route.params)
  return (
    <Layout safeBottom testID="holding-screen">
      <Content
        scrollable
        style={styles.page}
        refreshControl={<RefreshControl refreshing={isRefreshFetching} onRefresh={handleRefresh} />}
      >
        {status === 'failed' ? (
          <LoadFailure onRetry={retry} />
        ) : (
          <HoldingSummary {...route.params} onSecurityPress={onSecurityPress} />
        )}
      </Content>
    </Layout>
  )
}
