import { api } from '../client/api'
import type { ClientDocument, Day, Id, Report, ReportFormat, ReportType } from '../records'

interface ReportRequest {
  type: string
  format: ReportFormat
  /** All portfolios when absent or null. */
  portfolio_ids?: Id[] | null
  date_from: Day
  date_to: Day
}

export const ReportApi = {
  fetchReports: () => api.get<Report[]>('/reports/'),
  fetchOldReports: () => api.get<ClientDocument[]>('/client/documents/'),
  fetchReportTypes: () => api.get<ReportType[]>('/reports/types/'),
  createReportRequest: (fields: ReportRequest) => api.post<Report>('/reports/request/', fields),
}
