import type { Decimal } from '@/api'
import { compare } from '@/services'
import type { Theme } from '@/theme'

/** How the chart tells a gain from a loss. The line has no colour for neither. */
export const getProfitColors = (profit: Decimal, { colors }: Theme) => {
  const direction = compare(profit, 0)
  const figures = { 1: colors.secondary, 0: colors.contentOnBackgroundAdditional, [-1]: colors.statusError }
  const isGain = direction > 0
  return {
    figures: figures[direction],
    line: isGain ? colors.secondary : colors.statusError,
    events: isGain ? colors.contentOnBackground : colors.contentOnBackgroundAdditional,
  }
}
