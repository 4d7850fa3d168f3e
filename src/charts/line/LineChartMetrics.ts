import { Metrics } from '@/theme'

const { grid } = Metrics

export const LineChartMetrics = {
  chartHeight: 190,
  /** Between the point of an event and its card. */
  eventInfoPadding: 5,
  horizontalAxisHeight: grid * 4,
  horizontalAxisPadding: grid * 5,
  /** Of each row with a value label. */
  vertexAxisHeight: grid * 3,
}
