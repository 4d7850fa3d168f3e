/*
 * Loads the client's statements and the kinds of report into the report slice. The statements come
 * from one of two calls, chosen by a feature, and both end in the same action, so readers of the
 * state needn't know which one ran.
 */
import type { ClientDocument, Report } from '@/api'
import { ReportApi } from '@/api'
import { getFeature } from '../features/selectors'
import { createLoader } from '../loader'
import type { RootState } from '../types'
import { ReportActions } from './slice'

const keep = (reports: Report[]) => ReportActions.setReports({ reports })

/** The client's statements. */
const loadReports = createLoader(() => ({ call: ReportApi.fetchReports, store: keep }))

/**
 * An old document has a single date, which serves as both ends of the period. It counts as
 * generated once it has a url.
 */
const toReport = (document: ClientDocument): Report => ({
  ...document,
  type_title: document.type,
  is_generated: Boolean(document.url),
  date_from: document.modified,
  date_to: document.modified,
})

/** The client's statements, while "reports-v4" is off. */
const loadOldReports = createLoader(() => ({
  call: ReportApi.fetchOldReports,
  pick: (documents) => documents.map(toReport),
  store: keep,
}))

/** The one that the features ask for. */
export const getReportLoader = (state: RootState) =>
  getFeature(state, 'reports-v4') ? loadReports : loadOldReports

export const loadReportTypes = createLoader(() => ({
  call: ReportApi.fetchReportTypes,
  store: (types) => ReportActions.setReportTypes({ types }),
}))
