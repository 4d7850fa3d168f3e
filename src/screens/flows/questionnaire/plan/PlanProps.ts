import type { Portfolio } from '@/api'
import type { PlanControl } from '@/components'
import type { StoredPreset } from '@/store'

/** What both tabs of the plan's page draw from. */
export interface PlanProps {
  portfolio: Portfolio
  /** The one that the form holds, which needn't be the portfolio's yet. */
  preset: StoredPreset | null
  control: PlanControl
}
