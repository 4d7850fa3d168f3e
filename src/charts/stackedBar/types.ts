import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import type { Size } from '../Chart'
import type { Side } from '../Side'

export interface Bar {
  /** From the bottom up. */
  values: number[]
  /** Stays selected when the finger lifts from it, if the chart lets it. */
  showTooltip?: boolean
}

interface SegmentOptions {
  color: string
  selectedColor: string
}

export interface StackedBarChartProps {
  data?: Bar[]
  /** The value of the top edge. */
  max?: number
  min?: number
  /** Of the bottom segment of every bar, then of the next one. */
  options: SegmentOptions[]
  /** Drawn over the chart; `style` places it on the middle of the selected bar. */
  tooltip: (index: number, side: Side, style: { left: number }) => ReactNode
  hideTooltip?: boolean
  /** Told the selected index, or -1. */
  onShowTooltip?: (index: number) => void
  onDimension?: (size: Size) => void
  emptyText?: string
  emptyContent?: ReactNode
  style?: StyleProp<ViewStyle>
}
