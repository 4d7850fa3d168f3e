import { ReportApi } from '@/api'
import { createLoader } from '../loader'
import { ReportActions } from './slice'

export const loadReportTypes = createLoader(() => ({
  call: ReportApi.fetchReportTypes,
  store: (types) => ReportActions.setReportTypes({ types }),
}))
