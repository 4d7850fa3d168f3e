import { useLayoutEffect, useRef } from 'react'
import type { Portfolio } from '@/api'
import { useGrowthProjections, useTabs } from '@/components'
import type { Plan } from '@/hooks'
import { useOnChange, usePortfolio, useProjections } from '@/hooks'
import { useAnchorMonitoring } from '@/ui'

export const Tabs = { ProjectionsTab: 0, AllocationTab: 1 } as const

export interface ReviewPortfolioProps {
  portfolio: Portfolio
  /** The pager shows this page. */
  isActive: boolean
  /** Called once the plan is saved. */
  onSubmit: () => unknown
}

export const useReviewPortfolio = ({ portfolio, isActive, onSubmit }: ReviewPortfolioProps) => {
  const { updatePortfolio } = usePortfolio()
  const { activeTabIndex, setActiveTab } = useTabs(Tabs.ProjectionsTab)
  const { isMonitoringVisible, setAnchorVisible, setAnchorContentUpdatedAt } = useAnchorMonitoring()
  const { control, formValue, preset, isValid, reset, handleSubmit, handleError } = useGrowthProjections({
    portfolio,
    isReview: true,
    showFields: () => setActiveTab(Tabs.ProjectionsTab),
  })
  const isDefaultPortfolio = portfolio.is_default_preset_used

  // Resets the form when the page opens too: the preset and the amount may have changed with other answers.
  useOnChange(isActive, () => {
    reset()
    setActiveTab(Tabs.ProjectionsTab)
  })
  useOnChange(JSON.stringify(formValue), () => setAnchorContentUpdatedAt(Date.now()))

  // A client who has paged back while the plan was on its way stays there.
  const goOn = useRef<typeof onSubmit>(undefined)
  useLayoutEffect(() => {
    goOn.current = isActive ? onSubmit : undefined
  })
  const save = async (plan: Plan) => {
    if (!isDefaultPortfolio) {
      const { error } = await updatePortfolio({ portfolioId: portfolio.id, data: plan })
      if (error) return
    }
    await goOn.current?.()
  }
  const projections = useProjections({
    portfolio,
    formValue,
    afterUpdate: save,
    isCreatePortfolio: true,
    isProjected: !isDefaultPortfolio,
  })

  // On the tab with the fields, a faulty form disables the button. On the other tab a press leads to the fields.
  const isOnOtherTab = activeTabIndex !== Tabs.ProjectionsTab
  return {
    activeTabIndex,
    setActiveTab,
    control,
    preset,
    isDefaultPortfolio,
    isSaving: projections.isSaving,
    canContinue: (isValid || isOnOtherTab) && !projections.isSaving,
    hasUnseenProjection: isMonitoringVisible && activeTabIndex === Tabs.ProjectionsTab && !isDefaultPortfolio,
    setAnchorVisible,
    handleContinue: () => handleSubmit(projections.onSubmit, handleError)(),
  }
}
