import type { ClientDocument, Report } from '@/api'
import { ReportApi } from '@/api'
import { createLoader } from '../loader'
import { ReportActions } from './slice'

const keep = (reports: Report[]) => ReportActions.setReports({ reports })

/** The client's statements. */
export const loadReports = createLoader(() => ({ call: ReportApi.fetchReports, store: keep }))

const toReport = (document: ClientDocument): Report => ({
  ...document,
  type_title: document.type,
  is_generated: Boolean(document.url),
  date_from: document.modified,
  date_to: document.modified,
})

/** The client's statements, while "reports-v4" is off. */
export const loadOldReports = createLoader(() => ({
  call: ReportApi.fetchOldReports,
  pick: (documents) => documents.map(toReport),
  store: keep,
}))

export const loadReportTypes = createLoader(() => ({
  call: ReportApi.fetchReportTypes,
  store: (types) => ReportActions.setReportTypes({ types }),
}))
