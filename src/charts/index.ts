export { LineChart } from './line/LineChart'
export { LineChartMetrics } from './line/LineChartMetrics'
export type { ChartEvent, LineChartProps, SeriesOptions, SeriesPoint } from './line/types'
