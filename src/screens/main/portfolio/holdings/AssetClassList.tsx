/*
 * Joins the sections and cash totals from `useAssetClasses` with a card for each security, and
 * leaves their arrangement to `AssetClassSections`.
 */
import type { Portfolio } from '@/api'
import { AssetClassSections } from '@/components'
import type { DescribedPortfolioSecurity, PeriodType } from '@/store'
import { getStatisticKey } from '@/store'
import { PortfolioSecurityCard } from '../cards/PortfolioSecurityCard'
import { useAssetClasses } from './useAssetClasses'

/** The portfolio's ETFs by asset class, each with its return in that period, and its cash. */
export const AssetClassList = ({ portfolio, period }: { portfolio: Portfolio; period: PeriodType }) => {
  const classes = useAssetClasses(portfolio)
  // The period only picks which statistic a card gets; the grouping doesn't depend on it. A
  // security without `stats` gets an undefined return.
  const renderItem = (security: DescribedPortfolioSecurity) => (
    <PortfolioSecurityCard
      key={security.security_id}
      security={security}
      portfolio={portfolio}
      returnStatistic={security.stats?.[getStatisticKey(period)]}
    />
  )
  return <AssetClassSections {...classes} renderItem={renderItem} />
}
