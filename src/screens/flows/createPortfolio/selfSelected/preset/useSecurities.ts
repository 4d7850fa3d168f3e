/*
 * Gathers what the ETF list needs from the store: the preset's lines arranged into sections, its
 * cash as a number, and the securities.
 */
import { useAllocation, useAppSelector } from '@/hooks'
import { toFinite } from '@/services'
import { getPreset, getSecurities } from '@/store'

export const useSecurities = (presetId: number) => {
  const preset = useAppSelector((state) => getPreset(state, presetId))
  // Without the cash, which has a line of its own here.
  const securitySections = useAllocation({
    stocks: preset?.preset_stocks ?? [],
    bonds: preset?.preset_bonds ?? [],
    alternatives: preset?.preset_alternatives ?? [],
  })
  const securities = useAppSelector(getSecurities)
  // Cash that is absent or not a finite number becomes 0.
  return { securitySections, cashAmount: toFinite(preset?.preset_cash) ?? 0, securities }
}
