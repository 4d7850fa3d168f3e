/*
 * Puts the plan's form above its projection. Both are bound to the same `control`, which is how an
 * edit in the form reaches the chart without passing through here. The anchor reports the chart's
 * visibility to the caller through `onVisibilityChange`.
 */
import { GrowthProjectionForm, PlanProjection } from '@/components'
import { Anchor, SmallPrint } from '@/ui'
import type { PlanPaneProps } from './useManagedPerformance'
import { chartAnchor } from './useManagedPerformance'

/**
 * The caller supplies the wording, so it isn't fixed here.
 */
type FutureProjectionsProps = PlanPaneProps & { disclaimer: string }

/** The plan's fields, and the chart that follows them. */
export const FutureProjections = ({
  portfolio,
  preset,
  control,
  onVisibilityChange,
  disclaimer,
}: FutureProjectionsProps) => (
  <>
    <GrowthProjectionForm portfolio={portfolio} preset={preset} control={control} />
    <Anchor name={chartAnchor} treshold={48} onVisibilityChange={onVisibilityChange}>
      <PlanProjection portfolio={portfolio} control={control} />
    </Anchor>
    <SmallPrint>{disclaimer}</SmallPrint>
  </>
)
