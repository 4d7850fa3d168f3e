export { getReports, getReportTypes } from './selectors'
export type { ReportState } from './slice'
export { ReportActions, reducer } from './slice'
