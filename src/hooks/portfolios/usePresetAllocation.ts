import type { Preset } from '@/api'
import { useAllocation } from './useAllocation'

/** A preset's ETFs by asset class; none while there is no preset. */
export const usePresetAllocation = (preset: Preset | null) =>
  useAllocation({
    stocks: preset?.preset_stocks ?? [],
    bonds: preset?.preset_bonds ?? [],
    alternatives: preset?.preset_alternatives ?? [],
    cash: preset?.preset_cash,
  })
