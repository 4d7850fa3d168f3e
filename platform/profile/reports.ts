import { z } from 'zod'
import { Id } from '../../src/api/records/common'
import { ClientDocument, Report, ReportFormat, ReportType } from '../../src/api/records/content'
import { todayOf, yearOf } from '../days'
import type { Call } from '../http'
import { invalid, readBody, refuseWithText, route } from '../http'
import { CalendarDay } from '../money/input'
import type { Account } from '../world'
import { draftReport, finishReport, REPORT_TYPES } from './reportRecords'

const ReportRequest = z.object({
  type: z.string(),
  format: ReportFormat,
  portfolio_ids: z.array(Id).nullish(),
  date_from: CalendarDay.nullish(),
  date_to: CalendarDay.nullish(),
})

const requestReport = (call: Call) => {
  const { world, account } = call
  const wanted = readBody(call, ReportRequest)
  const type = REPORT_TYPES.find((each) => each.type === wanted.type)
  if (!type) throw invalid('type')
  if (!type.formats.includes(wanted.format)) throw invalid('format')
  const { portfolios } = account.money
  const portfolioIds = wanted.portfolio_ids?.length ? wanted.portfolio_ids : null
  const isOwn = portfolioIds?.every((id) => portfolios.some(({ settings }) => settings.id === id)) ?? true
  if (!isOwn || (portfolioIds && !type.is_one_portfolio_allowed)) throw invalid('portfolio_ids')
  const date_to = wanted.date_to ?? todayOf(world)
  const date_from = wanted.date_from ?? `${yearOf(date_to)}-01-01`
  if (date_from > date_to) throw invalid('date_from')
  const isTaxable = portfolios.some(
    ({ settings: { regulatory_type, first_topup } }) =>
      regulatory_type === 'GIA' && first_topup && first_topup <= date_to,
  )
  if (type.type === 'TAX' && !isTaxable) {
    throw refuseWithText('no_taxable_portfolios', 'You had no taxable portfolio in that time')
  }

  const modified = world.now()
  const report = draftReport({ type: type.type, format: wanted.format, date_from, date_to, modified })
  account.profile.reports.push({ report, portfolioIds })
}

/** Time has passed: whatever was asked for can be read. */
export const finishReports = ({ client, profile }: Account) => {
  profile.reports = profile.reports.map(({ report, ...rest }, index) => ({
    ...rest,
    report: report.is_generated ? report : finishReport(report, `${client.id}-${index + 1}`),
  }))
}

const listReports = ({ account }: Pick<Call, 'account'>) =>
  account.profile.reports
    .map(({ report }) => report)
    .sort((first, second) => second.modified.localeCompare(first.modified))

/** The reports in the shape that older builds know. */
const listDocuments = (call: Call) =>
  listReports(call).map(({ title, type, url, modified, format, year }) => ({
    title,
    type,
    url,
    modified,
    format,
    year,
  }))

export const reportRoutes = [
  route('GET', '/reports/', listReports, { answer: z.array(Report) }),
  route('GET', '/client/documents/', listDocuments, { answer: z.array(ClientDocument) }),
  route('GET', '/reports/types/', () => REPORT_TYPES, { answer: z.array(ReportType) }),
  route('POST', '/reports/request/', requestReport),
]
