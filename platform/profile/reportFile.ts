import { londonDay } from '../days'
import { findPortfolio } from '../money/lookup'
import type { TransactionState } from '../money/state'
import type { Account, World } from '../world'
import type { StoredReport } from './state'

const HEADS = ['Date', 'Description', 'Credit', 'Debit']

/** Income and gains, outside an ISA and a pension. */
const isTaxable = (account: Account, { type, record }: TransactionState) =>
  (type === 'income' || type === 'sales') &&
  findPortfolio(account, record.goal)?.settings.regulatory_type === 'GIA'

/** What has happened on its days in its portfolios, oldest first. */
const linesOf = (account: Account, { report, portfolioIds }: StoredReport): string[][] =>
  account.money.transactions
    .filter(({ record }) => {
      const day = londonDay(record.created)
      return record.state === 'DONE' && day >= report.date_from && day <= report.date_to
    })
    .filter(({ record }) => !portfolioIds || portfolioIds.includes(record.goal))
    .filter((transaction) => report.type !== 'TAX' || isTaxable(account, transaction))
    .map(({ record }) => record)
    .sort((first, second) => first.created.localeCompare(second.created) || first.id - second.id)
    .map(({ created, title, credit, debit }) => [londonDay(created), title, `${credit}`, `${debit}`])

const writeCell = (text: string) => (/[",\r\n]/.test(text) ? `"${text.replaceAll('"', '""')}"` : text)

/** The CSV report that lies there, if there is one. */
export const csvAt = ({ accounts }: Pick<World, 'accounts'>, url: string): string | null => {
  for (const account of accounts) {
    const stored = account.profile.reports.find(({ report }) => report.url === url)
    if (stored) {
      return [HEADS, ...linesOf(account, stored)]
        .map((line) => `${line.map(writeCell).join(',')}\r\n`)
        .join('')
    }
  }
  return null
}
