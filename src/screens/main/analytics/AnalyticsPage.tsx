import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { HoldingKind, Portfolio } from '@/api'
import { AnalyticsSummary, LoadFailure, PortfolioSharingCard, PortfolioType } from '@/components'
import type { useKnown } from '@/hooks'
import { useAppSelector } from '@/hooks'
import type { AnalyticsSummaryTabs } from '@/services'
import { getClient } from '@/store'
import { Metrics } from '@/theme'

interface AnalyticsPageProps {
  title: ReactNode
  /** None for the whole account. */
  portfolio?: Portfolio | null
  portfolioId?: number
  initialTab?: AnalyticsSummaryTabs
  status: ReturnType<typeof useKnown>['status']
  onRetry: () => unknown
  onHoldingPress: (holdingId: number, type: HoldingKind) => void
}

const { grid, margin } = Metrics

const styles = StyleSheet.create({ page: { padding: margin, gap: grid * 6 }, heading: { gap: grid * 3 } })

/** The blocks of both analytics screens. */
export const AnalyticsPage = ({ title, portfolio, status, onRetry, ...summary }: AnalyticsPageProps) => {
  const client = useAppSelector(getClient)
  return (
    <View style={styles.page}>
      <View style={styles.heading}>
        {title}
        {portfolio && <PortfolioType portfolio={portfolio} client={client} />}
      </View>
      {status === 'failed' ? (
        <LoadFailure onRetry={onRetry} />
      ) : (
        <AnalyticsSummary
          {...summary}
          isFetching={status === 'loading'}
          showTarget={summary.portfolioId !== undefined}
        />
      )}
      {portfolio && <PortfolioSharingCard portfolioId={portfolio.id} />}
    </View>
  )
}
