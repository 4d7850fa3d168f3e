import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import type { Side } from '../Side'

export interface SeriesPoint {
  /** An ISO date or moment. */
  date: string
  value: number
}

export interface ChartEvent<Item = unknown> {
  date: string
  /** What the caller's event card shows. */
  item: Item
}

interface SeriesOptions {
  color?: string
  /** Of the event dots; only the first series has them. */
  eventColor?: string
  /** Fills the area under the line. */
  hasGradient?: boolean
  dashed?: boolean
  /** The finger's place is not marked on this line. */
  hidePointer?: boolean
}

export interface LineChartProps<Item = unknown> {
  /** The first series owns the dates, the events and the indexes that are reported. */
  data?: SeriesPoint[][]
  events?: ChartEvent<Item>[]
  min?: number
  max?: number
  smoothness?: boolean
  showAxis?: boolean
  /** Writes the value labels. */
  formatter?: (value: number) => string
  options?: SeriesOptions[]
  /** The card of the selected day's events, to the left or right of its point. */
  eventInfo?: (info: { events: Item[]; side: Side; style: StyleProp<ViewStyle> }) => ReactNode
  /** Told the selected index, or -1. */
  onShowTooltip?: (index: number) => void
  emptyContent?: ReactNode
  style?: StyleProp<ViewStyle>
}
