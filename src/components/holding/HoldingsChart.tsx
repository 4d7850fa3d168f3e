import type { Decimal } from '@/api'
import { toNumber } from '@/services'
import { useTheme } from '@/theme'
import { CompositionChart } from '../compositionChart/CompositionChart'

/** The number of companies, in a ring that is filled as far as equities go (in percent). */
export const HoldingsChart = ({ count, equities }: { count: number; equities?: Decimal }) => {
  const { violet } = useTheme().theme.colors
  const items = [{ name: 'Equities', value: toNumber(equities), color: violet }]
  return <CompositionChart title="Holdings" count={count} items={items} />
}
