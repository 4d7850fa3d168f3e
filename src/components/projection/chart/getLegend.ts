import type { Projection } from '@/api'
import { formatMoney, formatPercent } from '@/services'

export const LegendViewType = { MONEY: 0, PERCENT: 1 } as const
export type LegendViewType = (typeof LegendViewType)[keyof typeof LegendViewType]

/** Where each band ends: in pounds, or as the gain over what was paid in. */
export const getLegend = (lines: Partial<Projection['data']>, view: LegendViewType, target?: number) => {
  const getEnd = (name: keyof Projection['data']) => lines[name]?.at(-1)?.y ?? 0
  const paidIn = getEnd('contributions')
  const show = (name: keyof Projection['data']) =>
    view === LegendViewType.MONEY
      ? formatMoney(getEnd(name))
      : formatPercent(((getEnd(name) - paidIn) / paidIn) * 100, { withPlus: true, isFloat: false })
  return {
    exceptional: `over ${show('5')}`,
    good: `${show('25')} to ${show('5')}`,
    expected: `${show('75')} to ${show('25')}`,
    poor: `${show('95')} to ${show('75')}`,
    worstCase: `under ${show('95')}`,
    contributions: formatMoney(paidIn),
    target: target ? formatMoney(target) : undefined,
  }
}
