import type { ClientDocument, Report } from '@/api'
import { ReportApi } from '@/api'
import { getFeature, ReportActions } from '@/store'
import { useAppStore } from '../io/useAppStore'
import { useIO } from '../io/useIO'

type ReportRequest = Parameters<typeof ReportApi.createReportRequest>[0]

const toReport = (document: ClientDocument): Report => ({
  ...document,
  type_title: document.type,
  is_generated: Boolean(document.url),
  date_from: document.modified,
  date_to: document.modified,
})

const keepReports = (reports: Report[]) => ReportActions.setReports({ reports })

/** The client's statements. */
export const useReportIO = () => {
  const appStore = useAppStore()
  const { isIO, runIO } = useIO()

  const fetchReportsIO = () =>
    getFeature(appStore.getState(), 'reports-v4')
      ? runIO(ReportApi.fetchReports, { store: keepReports })
      : runIO(ReportApi.fetchOldReports, {
          pick: (documents) => documents.map(toReport),
          store: keepReports,
        })

  const fetchReportTypesIO = () =>
    runIO(ReportApi.fetchReportTypes, { store: (types) => ReportActions.setReportTypes({ types }) })

  const createReportRequestIO = (fields: ReportRequest) =>
    runIO(() => ReportApi.createReportRequest(fields), { thenReload: fetchReportsIO })

  return { isIO, fetchReportsIO, fetchReportTypesIO, createReportRequestIO }
}
