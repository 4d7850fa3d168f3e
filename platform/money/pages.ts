import { createHash } from 'node:crypto'
import type { Transaction, TransactionPage } from '../../src/api/records/money'
import { isDay, londonDay } from '../days'
import type { Call } from '../http'
import { invalid } from '../http'
import { money, sum, units } from './amount'
import type { TransactionState } from './state'
import { TRANSACTION_TYPES } from './state'

const PAGE_SIZE = 20

const dayFrom = (query: URLSearchParams, name: string) => {
  const day = query.get(name)
  if (day && !isDay(day)) throw invalid(name)
  return day || null
}

const idsFrom = (query: URLSearchParams, name: string) => {
  const ids = query.getAll(name).filter(Boolean).map(Number)
  if (ids.some(Number.isNaN)) throw invalid(name)
  return ids
}

const isAmong = <Value>(wanted: Value[], value: Value) => !wanted.length || wanted.includes(value)

const filterBy = (query: URLSearchParams) => {
  const portfolioIds: (number | null)[] = idsFrom(query, 'portfolio_id')
  const securityIds: (number | null)[] = idsFrom(query, 'security_id')
  const types = query.getAll('types').filter(Boolean)
  const known: readonly string[] = TRANSACTION_TYPES
  if (types.some((type) => !known.includes(type))) throw invalid('types')
  const from = dayFrom(query, 'date_from')
  const to = dayFrom(query, 'date_to')
  return ({ type, record, securityId }: TransactionState) =>
    isAmong(types, type) &&
    isAmong(portfolioIds, record.goal) &&
    isAmong(securityIds, securityId) &&
    (!from || londonDay(record.created) >= from) &&
    (!to || londonDay(record.created) <= to)
}

/** Names a query, the same whatever the order of its keys. */
const nameOf = (query: URLSearchParams) => {
  const parts = [...query].filter(([key]) => key !== 'cursor').map((pair) => pair.join('='))
  return createHash('sha1').update(parts.sort().join('&')).digest('hex').slice(0, 10)
}

const newestFirst = (a: Place, b: Place) => b.created.localeCompare(a.created) || b.id - a.id

type Place = Pick<Transaction, 'created' | 'id'>

/** A cursor is the query's name and the place of the last transaction shown, which may be gone by now. */
const cursorAfter = (query: URLSearchParams, { created, id }: Place) => `${nameOf(query)}_${created}_${id}`

const lastShown = (query: URLSearchParams): Place | null => {
  const cursor = query.get('cursor')
  if (!cursor) return null
  const [name, created, id] = cursor.split('_')
  if (name !== nameOf(query) || !created || !Number(id)) throw invalid('cursor')
  return { created, id: Number(id) }
}

export const pageOf = (transactions: TransactionState[], { query }: Pick<Call, 'query'>): TransactionPage => {
  const matches = transactions.filter(filterBy(query)).map(({ record }) => record)
  const after = lastShown(query)
  const following = matches.filter((record) => !after || newestFirst(after, record) < 0).sort(newestFirst)
  const items = following.slice(0, PAGE_SIZE)
  const last = items.at(-1)
  return {
    items,
    ...(last && following.length > PAGE_SIZE && { next: cursorAfter(query, last) }),
    total: money(sum(matches.map(({ credit, debit }) => units(credit) - units(debit)))),
  }
}
