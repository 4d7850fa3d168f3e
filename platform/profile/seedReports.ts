import type { Day } from '../../src/api/records/common'
import { addDays, londonTime, yearOf } from '../days'
import { draftReport, finishReport } from './reportRecords'
import type { StoredReport } from './state'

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
