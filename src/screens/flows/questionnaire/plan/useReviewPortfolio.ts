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

  // Also on the way in: other answers may have brought another preset and another amount meanwhile.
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

  // Beside the fields the button is shut, and a message tells why. Elsewhere a press leads to them.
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
