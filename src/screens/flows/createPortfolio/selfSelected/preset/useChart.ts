import { useAppSelector } from '@/hooks'
import { toNumber } from '@/services'
import { getPreset, getPresetHistory } from '@/store'

export const useChart = ({ presetId }: { presetId: number }) => {
  const preset = useAppSelector((state) => getPreset(state, presetId))
  const history = useAppSelector((state) => getPresetHistory(state, presetId))
  const points = (history ?? []).map(({ value_date, balance }) => ({
    date: value_date,
    value: toNumber(balance),
  }))
  const values = points.length > 0 ? points.map(({ value }) => value) : [0]
  return { preset, investmentReturnValues: points, min: Math.min(...values), max: Math.max(...values) }
}
