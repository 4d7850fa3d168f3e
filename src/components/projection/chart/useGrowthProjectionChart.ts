import { useState } from 'react'
import type { Projection } from '@/api'
import type { AreaSeries } from '../../../charts/area/types'
import { getBounds } from './getBounds'
import { getLegend, LegendViewType } from './getLegend'

export interface GrowthProjectionChartProps {
  projection: Projection | null
  /** Years. */
  duration: number
  /** In pounds; 0 is none. */
  target?: number
}

/** "5" is the upper edge of the fan: only one outcome in twenty lies above it. */
const getSeries = (lines: Partial<Projection['data']>, duration: number, target?: number): AreaSeries[] => {
  const { 5: best = [], 25: good = [], 75: poor = [], 95: worst = [], contributions = [] } = lines
  const level = (y: number) => ({ begin: Array.from({ length: duration + 1 }, (_, x) => ({ x, y })) })
  return [
    { begin: best },
    { begin: best, end: good, isArea: true },
    { begin: good, end: poor, isArea: true },
    { begin: poor, end: worst, isArea: true },
    { begin: worst },
    { begin: contributions },
    ...(target ? [level(target)] : []),
  ]
}

export const useGrowthProjectionChart = ({ projection, duration, target }: GrowthProjectionChartProps) => {
  const [legendViewType, setLegendViewType] = useState<LegendViewType>(LegendViewType.MONEY)
  const [thisYear] = useState(() => new Date().getFullYear())
  const lines: Partial<Projection['data']> = projection?.data ?? {}
  return {
    data: projection ? getSeries(lines, duration, target) : [],
    isEmptyProjection: !projection,
    ...getBounds(projection?.min_y ?? 0, Math.max(projection?.max_y ?? 0, target ?? 0)),
    axis: { begin: thisYear, end: thisYear + duration },
    isOffTrack: Boolean(target) && (lines[25] ?? []).every(({ y }) => y < (target ?? 0)),
    legendData: getLegend(lines, legendViewType, target),
    legendViewType,
    setLegendViewType,
  }
}
