/*
 * Turns the stored history of a preset into chart points and adds their value range.
 */
import { getValueRange } from '@/charts'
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
  // An absent history counts as missing but an empty one does not: both give no points, yet just
  // the first sets isMissing.
  return { preset, isMissing: !history, investmentReturnValues: points, ...getValueRange(points) }
}
