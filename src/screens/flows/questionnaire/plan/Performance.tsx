/*
 * Lets the client try out figures for the plan and see the projected growth or the past
 * performance. The form and the projection share one `control`, so typed figures reach the chart
 * without passing through this component. The chart sits in an anchor that reports whether it is
 * in view, which the parent's footer uses.
 */
import { View } from 'react-native'
import {
  GrowthProjectionForm,
  PastPerformance,
  PerformanceType,
  PlanProjection,
  performanceTabs,
  projectionNote,
  TabRow,
  useTabs,
} from '@/components'
import { useAppSelector } from '@/hooks'
import { getClient, isClientBusiness } from '@/store'
import { Typography } from '@/theme'
import { Anchor, SmallPrint } from '@/ui'
import { LearnMore } from './LearnMore'
import type { PlanProps } from './PlanProps'

/**
 * Shared with `ReviewPortfolio`, which scrolls to the anchor by this name; both sides must use the
 * same one.
 */
export const chartAnchor = 'growth-projections-chart'

type PerformanceProps = PlanProps & {
  /** Told whether the chart is in view. */
  onVisibilityChange: (isVisible: boolean) => void
}

export const Performance = ({ portfolio, preset, control, onVisibilityChange }: PerformanceProps) => {
  const isBusinessClient = useAppSelector((state) => isClientBusiness(getClient(state)))
  // Opens on the projections, so the chart and its anchor are there from the start.
  const { activeTabIndex, setActiveTab } = useTabs(PerformanceType.FutureProjections)
  // The anchor is unmounted on the past performance tab and can't report for itself, so the tab
  // change does it.
  const handleTab = (index: number) => {
    setActiveTab(index)
    // Past performance has no chart that could be out of view, so the footer must not point to one.
    if (index === PerformanceType.PastPerformance) onVisibilityChange(true)
  }
  return (
    <>
      <View>
        <Typography size={14}>
          {`The projection tool below allows you to assess the impact of altering the composition and risk level of ${isBusinessClient ? "your company's" : 'your'} portfolio, time horizon, initial and monthly investments and to set a target figure if required.`}
        </Typography>
        <LearnMore />
      </View>
      <GrowthProjectionForm portfolio={portfolio} preset={preset} control={control} isReview />
      <TabRow tabs={performanceTabs} selectedTabIndex={activeTabIndex} selectTab={handleTab} />
      {activeTabIndex === PerformanceType.PastPerformance ? (
        <PastPerformance preset={preset} />
      ) : (
        <>
          <Anchor name={chartAnchor} treshold={48} onVisibilityChange={onVisibilityChange}>
            <PlanProjection portfolio={portfolio} control={control} isReview />
          </Anchor>
          <SmallPrint>{projectionNote}</SmallPrint>
        </>
      )}
    </>
  )
}
