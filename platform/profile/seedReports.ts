import type { Day, Report, ReportType } from '../../src/api/records'
import { addDays, londonTime, yearOf } from '../days'
import type { StoredReport } from './state'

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

export const finishReport = (report: Report, number?: number): Report => {
  const name = [report.type.toLowerCase(), report.year, number].filter(Boolean).join('-')
  return { ...report, url: `documents/${name}.${report.format.toLowerCase()}`, is_generated: true }
}

const wholeYear = (year: number) => ({ date_from: `${year}-01-01`, date_to: `${year}-12-31` })

export const seedReports = (today: Day): StoredReport[] => {
  const lastYear = yearOf(today) - 1
  const taxYear = { date_from: `${lastYear - 1}-04-06`, date_to: `${lastYear}-04-05` }
  const after = (day: Day, days: number) => londonTime(addDays(day, days), '09:00')
  const ready = [
    draftReport({
      type: 'TRANSACTIONS',
      format: 'CSV',
      ...wholeYear(lastYear),
      modified: after(`${lastYear}-12-31`, 1),
    }),
    draftReport({
      type: 'STATEMENT',
      format: 'PDF',
      ...wholeYear(lastYear),
      modified: after(`${lastYear}-12-31`, 1),
    }),
    draftReport({ type: 'TAX', format: 'PDF', ...taxYear, modified: after(taxYear.date_to, 30) }),
    draftReport({
      type: 'STATEMENT',
      format: 'PDF',
      ...wholeYear(lastYear - 1),
      modified: after(`${lastYear - 1}-12-31`, 1),
    }),
  ].map((report) => finishReport(report))
  const running = draftReport({
    type: 'TRANSACTIONS',
    format: 'PDF',
    date_from: `${lastYear + 1}-01-01`,
    date_to: today,
    modified: londonTime(addDays(today, -1), '18:00'),
  })
  return [running, ...ready].map((report) => ({ report, portfolioIds: null }))
}
