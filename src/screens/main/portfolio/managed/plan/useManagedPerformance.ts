import type { Portfolio } from '@/api'
import { layoutTime, PerformanceType, useGrowthProjections, useTabs } from '@/components'
import { useOnChange } from '@/hooks'
import { getPortfolioKey, isLock } from '@/store'
import { useAnchorMonitoring, useAnchorProvider } from '@/ui'
import { useApplyChanges } from './useApplyChanges'

export const chartAnchor = 'growth-projection-chart'

interface Options {
  portfolio: Portfolio
  /** Whether the page offers the plan. */
  hasPane: boolean
  /** The plan is the pane that shows. */
  isActive: boolean
}

/** The plan that a client tries out on a managed portfolio's page, under "Performance" or "Projections". */
export const useManagedPerformance = ({ portfolio, hasPane, isActive }: Options) => {
  const { activeTabIndex, setActiveTab } = useTabs(PerformanceType.FutureProjections)
  const { scrollToAnchor } = useAnchorProvider(getPortfolioKey(portfolio.id))
  const { isMonitoringVisible, setAnchorVisible, setAnchorContentUpdatedAt } = useAnchorMonitoring()
  const handleTab = (index: number) => {
    if (index === activeTabIndex) return
    setActiveTab(index)
    // A chart that is removed can't report that it is out of view.
    setAnchorVisible(false)
  }
  const form = useGrowthProjections({
    portfolio,
    showFields: () => handleTab(PerformanceType.FutureProjections),
  })
  const { control, formValue, preset, hasErrors, isProjectionChanged, reset } = form
  const { isSaving, handleApply } = useApplyChanges({ portfolio, form, isProjected: hasPane })

  // Changes that weren't applied are dropped when the pane closes.
  useOnChange(isActive, () => isActive || reset())
  useOnChange(JSON.stringify(formValue), () => setAnchorContentUpdatedAt(isActive ? Date.now() : undefined))

  const handleShowChart = () => {
    const scroll = () => scrollToAnchor({ name: chartAnchor })
    if (activeTabIndex === PerformanceType.FutureProjections) return scroll()
    setActiveTab(PerformanceType.FutureProjections)
    setTimeout(scroll, layoutTime)
  }

  return {
    pane: {
      portfolio,
      preset,
      control,
      activeTabIndex,
      onTab: handleTab,
      onVisibilityChange: setAnchorVisible,
    },
    buttons: {
      hasUnseenProjection: isMonitoringVisible,
      isLocked: isLock(portfolio),
      canApply: isProjectionChanged && !hasErrors,
      isSaving,
      onShowChart: handleShowChart,
      onApply: handleApply,
    },
  }
}

export type PlanPaneProps = ReturnType<typeof useManagedPerformance>['pane']

export type PlanButtonsProps = ReturnType<typeof useManagedPerformance>['buttons']
