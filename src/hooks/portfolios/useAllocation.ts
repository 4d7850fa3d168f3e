import type { Decimal, PresetLine } from '@/api'
import { add, compare, sum, toNumber } from '@/services'

interface PresetParts {
  stocks: PresetLine[]
  bonds: PresetLine[]
  alternatives: PresetLine[]
  cash?: Decimal | number | null
}

const getTotal = (lines: PresetLine[]) => sum(lines.map(({ amount }) => amount))

/** The shares of a preset by class, in percent. Cash has no row: it counts with the alternatives, or else the bonds. */
export const useAllocation = ({ stocks, bonds, alternatives, cash }: PresetParts) => {
  const extra = compare(cash, 0) > 0 ? cash : 0
  const hasAlternatives = compare(getTotal(alternatives), 0) > 0
  return [
    { type: 'Equities', items: stocks, total: getTotal(stocks) },
    { type: 'Bonds', items: bonds, total: add(getTotal(bonds), hasAlternatives ? 0 : extra) },
    {
      type: 'Alternatives',
      items: alternatives,
      total: add(getTotal(alternatives), hasAlternatives ? extra : 0),
    },
  ]
    .filter(({ total }) => compare(total, 0) > 0)
    .map(({ total, ...row }) => ({ ...row, amount: toNumber(total) }))
}
