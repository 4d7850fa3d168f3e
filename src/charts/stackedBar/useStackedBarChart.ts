/*
 * Turns finger positions into a selected bar. onPanChange works out the index in a worklet,
 * `select` passes on only a changed one, and the callback stores it for React and tells the
 * caller.
 */
import { useState } from 'react'
import type { Point } from '../Point'
import { useSelection } from '../useSelection'
import { getBars } from './getBars'
import type { StackedBarChartProps } from './types'

type Input = Required<Pick<StackedBarChartProps, 'data' | 'max' | 'hideTooltip'>> &
  Pick<StackedBarChartProps, 'onShowTooltip'> & { width: number; height: number }

export const useStackedBarChart = ({ data, max, hideTooltip, onShowTooltip, width, height }: Input) => {
  const { bars, slot, offset } = getBars(data, max, { width, height })
  const [selectedIndex, setSelectedIndex] = useState(-1)
  const { select } = useSelection((index) => {
    setSelectedIndex(index)
    onShowTooltip?.(index)
  })
  // The worklet needs just these flags, one for each bar, and their number is also the limit for
  // the index.
  const staying = data.map(({ showTooltip }) => !hideTooltip && showTooltip === true)

  const onPanChange = ({ x }: Point, active: boolean) => {
    'worklet'
    // With slots of 50 and no offset, x 49 gives 0. Before the layout the slot is 0 and the
    // division gives NaN or an infinity, which fails the range check and selects nothing.
    const index = Math.floor((x - offset) / slot)
    const isBar = index >= 0 && index < staying.length
    select(isBar && (active || staying[index]) ? index : -1)
  }
  return { bars, slot, offset, selectedIndex, onPanChange, handleResetSelection: () => select(-1) }
}
