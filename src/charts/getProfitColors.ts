import type { Decimal } from '@/api'
import { compare } from '@/services'
import type { Theme } from '@/theme'

/** The colours of a gain and of a loss. With neither, the line has that of a loss. */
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
