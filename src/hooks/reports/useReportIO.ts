import type { Report } from '@/api'
import { getAPIError, ReportApi } from '@/api'
import { getReportLoader, getReports, loadReportTypes } from '@/store'
import { useAppStore } from '../io/useAppStore'
import type { Load } from '../io/useIO'
import { useIO } from '../io/useIO'

type ReportRequest = Parameters<typeof ReportApi.createReportRequest>[0]

/** Finds the report that was just requested, by its type and time, since reports have no id. */
const findNew = (reports: Report[], known: Report[], { type }: ReportRequest) =>
  reports.find(
    (report) =>
      !report.is_generated &&
      report.type === type &&
      !known.some((old) => old.type === type && old.modified === report.modified),
  )

/** The client's statements. */
export const useReportIO = () => {
  const appStore = useAppStore()
  const { isIO, runIO, runLoad } = useIO()

  const getLoader = () => getReportLoader(appStore.getState())

  const fetchReportsIO = (load?: Load) => runLoad(getLoader(), undefined, load)

  const fetchReportTypesIO = (load?: Load) => runLoad(loadReportTypes, undefined, load)

  /** Fails with the code "report_refused" when the platform can't make such a report. */
  const createReportRequestIO = (fields: ReportRequest) => {
    const known = getReports(appStore.getState())
    return runIO(() => ReportApi.createReportRequest(fields), {
      // Not by `runLoad`: while the list was late, the form of the next report would be busy.
      thenReload: () => appStore.dispatch(getLoader()()),
      lookAgain: async () => {
        const { result: reports = [] } = await fetchReportsIO({ showError: false })
        return findNew(reports, known, fields)
      },
      getError: (response) => ({
        ...getAPIError(response),
        ...(response.status === 400 && { code: 'report_refused' }),
      }),
    })
  }

  return { isIO, fetchReportsIO, fetchReportTypesIO, createReportRequestIO }
}
