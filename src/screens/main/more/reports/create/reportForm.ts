import type { ReportFormat, ReportType } from '@/api'
import type { DateRange } from '@/services'
import { toBackendPeriod, transformDate } from '@/services'

export interface ReportForm {
  type?: string
  /** A key of `transformDate`, or "custom" for `dateRange`. */
  dateKey?: string
  dateRange?: DateRange
  /** Null for all of them. */
  portfolios?: number[] | null
  format?: ReportFormat
}

export type StepKey = Exclude<keyof ReportForm, 'dateRange'>

/** What has to be asked about a report of this type. */
export const getStepKeys = (type?: ReportType): StepKey[] => [
  'type',
  'dateKey',
  ...(type?.is_one_portfolio_allowed ? (['portfolios'] as const) : []),
  ...(type && type.formats.length > 1 ? (['format'] as const) : []),
]

const getPeriod = ({ dateKey, dateRange }: ReportForm) =>
  dateKey === 'custom' ? dateRange : transformDate(dateKey)

export const isAnswered = (form: ReportForm, key: StepKey) =>
  (key === 'dateKey' ? getPeriod(form) : form[key]) !== undefined

/** Undefined while an answer is missing. Answers that this type of report doesn't ask for are left out. */
export const toRequest = (form: ReportForm, type?: ReportType) => {
  const keys = getStepKeys(type)
  const period = getPeriod(form)
  const format = keys.includes('format') ? form.format : type?.formats[0]
  if (!type || !period || !format || !keys.every((key) => isAnswered(form, key))) return undefined
  return {
    type: type.type,
    format,
    ...(keys.includes('portfolios') && { portfolio_ids: form.portfolios }),
    ...toBackendPeriod(period),
  }
}
