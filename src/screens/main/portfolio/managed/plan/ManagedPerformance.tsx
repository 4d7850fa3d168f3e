/*
 * Lets the client try a risk level and look at it in two ways, past and future. The form's
 * `control`, the preset and the selected tab all come from the caller, so nothing is kept here.
 */
import {
  ModelAllocation,
  PastPerformance,
  PerformanceType,
  performanceTabs,
  projectionNote,
  RiskField,
  riskNote,
  TabRow,
} from '@/components'
import { FundingPrompt } from './FundingPrompt'
import { FutureProjections } from './FutureProjections'
import type { PlanPaneProps } from './useManagedPerformance'

/** A risk level to try: what it could bring, and what it has brought. */
export const ManagedPerformance = (props: PlanPaneProps) => {
  const { portfolio, preset, control, activeTabIndex, onTab } = props
  // The risk field and the allocation stay above the tabs, and so apply to both. Any tab other
  // than the past performance shows the projections, with both notes as one disclaimer.
  return (
    <>
      <FundingPrompt portfolio={portfolio} />
      <RiskField portfolio={portfolio} control={control} />
      <ModelAllocation preset={preset} />
      <TabRow tabs={performanceTabs} selectedTabIndex={activeTabIndex} selectTab={onTab} />
      {activeTabIndex === PerformanceType.PastPerformance ? (
        <PastPerformance preset={preset} />
      ) : (
        <FutureProjections {...props} disclaimer={`${projectionNote}\n\n${riskNote}`} />
      )}
    </>
  )
}
