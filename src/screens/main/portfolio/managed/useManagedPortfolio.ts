/*
 * Decides what the page of a managed portfolio offers: tabs with an overview and a plan, or a
 * yearly review in their place. The facts build on each other: whether there is a plan, then
 * whether its review is due, then whether tabs show.
 */
import type { Portfolio } from '@/api'
import { useTabs } from '@/components'
import { useAppSelector, useDevFeatureToggle } from '@/hooks'
import type { EntitiesRoutes } from '@/services'
import { getPresets, hasZeroPreset, isActive, isKnown, isYearlyReviewTime } from '@/store'

const Tabs = { OverviewTab: 0, ProjectionsTab: 1 } as const

export type ManagedPortfolioProps = Pick<EntitiesRoutes['PortfolioScreen'], 'defaultManagedTab'> & {
  portfolio: Portfolio
}

export const useManagedPortfolio = ({ portfolio, defaultManagedTab }: ManagedPortfolioProps) => {
  const isDefault = portfolio.is_default_preset_used
  // Until the presets are loaded this is false, so the portfolio counts as one with a plan.
  const hasNoPreset = useAppSelector(
    (state) => isKnown(state, ['presets']) && hasZeroPreset(portfolio, getPresets(state)),
  )
  const hasPastPerformance = useDevFeatureToggle('new-questionnaire')
  // Without money the overview would be empty, so the page opens on the plan.
  const opensOnPlan = (!isActive(portfolio) && !isDefault) || defaultManagedTab === 'projections'
  const { activeTabIndex, setActiveTab } = useTabs(opensOnPlan ? Tabs.ProjectionsTab : Tabs.OverviewTab)

  // The retirement portfolio has no plan that the client could change.
  const hasPlan = !isDefault && !hasNoPreset
  // A review that is due takes the tabs away, so isPlanShown is false then, even with the
  // projections tab active.
  const isReviewDue = hasPlan && isYearlyReviewTime(portfolio)
  const hasTabs = hasPlan && !isReviewDue
  return {
    isReviewDue,
    hasTabs,
    hasPastPerformance,
    isPlanShown: hasTabs && activeTabIndex === Tabs.ProjectionsTab,
    activeTabIndex,
    setActiveTab,
  }
}
