import type { Report, ReportType } from '../../src/api/records/content'
import { yearOf } from '../days'

export const REPORT_TYPES: ReportType[] = [
  { type: 'STATEMENT', name: 'Statement', formats: ['PDF'], is_one_portfolio_allowed: false },
  { type: 'TAX', name: 'Tax report', formats: ['PDF', 'CSV'], is_one_portfolio_allowed: false },
  { type: 'TRANSACTIONS', name: 'Transactions', formats: ['PDF', 'CSV'], is_one_portfolio_allowed: true },
]

type Wanted = Pick<Report, 'type' | 'format' | 'date_from' | 'date_to' | 'modified'>

/** A report as it is when asked for; `finishReport` makes it readable. */
export const draftReport = (wanted: Wanted): Report => {
  const { name } = REPORT_TYPES.find(({ type }) => type === wanted.type)!
  const year = yearOf(wanted.date_to)
  return { ...wanted, title: `${name} ${year}`, type_title: name, year, url: null, is_generated: false }
}

/** Whoever opens the address says no more: by the number it is found among the reports of all clients. */
export const finishReport = (report: Report, number?: string): Report => {
  const name = [report.type.toLowerCase(), report.year, number].filter(Boolean).join('-')
  return { ...report, url: `documents/${name}.${report.format.toLowerCase()}`, is_generated: true }
}
