export { getReports, getReportTypes } from './selectors'
export { ReportActions, reducer } from './slice'
