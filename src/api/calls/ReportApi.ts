import { api } from '../client/api'
import type { Day, Id } from '../records/common'
import type { ClientDocument, Report, ReportFormat, ReportType } from '../records/content'

interface ReportRequest {
  type: string
  format: ReportFormat
  /** All portfolios when absent or null. */
  portfolio_ids?: Id[] | null
  date_from: Day
  date_to: Day
}

export const ReportApi = {
  fetchReports: () => api.list.get<Report[]>('/reports/'),
  fetchOldReports: () => api.list.get<ClientDocument[]>('/client/documents/'),
  fetchReportTypes: () => api.list.get<ReportType[]>('/reports/types/'),
  createReportRequest: (fields: ReportRequest) => api.post('/reports/request/', fields),
}
