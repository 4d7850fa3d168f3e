import type { UnknownAction } from '@reduxjs/toolkit'
import {
  AppActions,
  createStore,
  NetworkActions,
  PortfolioActions,
  SecurityActions,
  TransactionActions,
} from '@/store'
import { aPortfolio, aPortfolioSecurity, aSecurity, aTransaction } from '@/testing'

/** What a step costs, beside the size of what it changes. */
interface Cost {
  /** On the logic thread: the step itself, and writing it out as text. */
  milliseconds: number
  writtenBytes: number
  changedBytes: number
}

interface Load {
  url: string
  body: unknown
  action: UnknownAction
}

const times = <T>(count: number, make: (at: number) => T) =>
  Array.from({ length: count }, (_, at) => make(at))

/** The platform's answers for a full account and 1,000 ETFs. No record of two versions is the same. */
const getLoads = (version: number): Load[] => {
  const description = `Version ${version}. ${'Tracks an index of companies from all over the world. '.repeat(25)}`
  const securities = times(1000, (id) => aSecurity({ id, title: `ETF ${id}`, description }))
  const portfolios = times(20, (id) => aPortfolio({ id, title: `Portfolio ${id}, version ${version}` }))
  const holdings = portfolios.map(({ id }) => ({
    portfolioId: id,
    securities: times(40, (at) => aPortfolioSecurity({ security_id: at })),
  }))
  const transactions = times(500, (id) => aTransaction({ id, title: `Top-up ${id}, version ${version}` }))
  return [
    { url: '/securities/', body: securities, action: SecurityActions.setSecurities({ securities }) },
    { url: '/portfolios/', body: portfolios, action: PortfolioActions.setPortfolios({ portfolios }) },
    {
      url: '/transactions/',
      body: transactions,
      action: TransactionActions.setTransactions({ transactions }),
    },
    ...holdings.map((held) => ({
      url: `/portfolios/${held.portfolioId}/securities/`,
      body: held.securities,
      action: PortfolioActions.setPortfoliosSecurities([held]),
    })),
  ]
}

const getBytes = (texts: (string | null | undefined)[]) =>
  texts.reduce((sum, text) => sum + Buffer.byteLength(text ?? ''), 0)

/** A disk that takes no time, so that what remains is the logic thread's. */
const aDisk = () => {
  const rows: Record<string, string | null> = {}
  let written = 0
  return {
    rows,
    takeWritten: () => {
      const bytes = written
      written = 0
      return bytes
    },
    readAll: async () => ({ ...rows }) as Record<string, string>,
    write: async (changes: Record<string, string | null>) => {
      written += getBytes(Object.values(changes))
      Object.assign(rows, changes)
    },
  }
}

/** One small change and one whole data refresh, in a restored store that holds a full account. */
export const measureStore = async () => {
  const disk = aDisk()

  const refresh = (version: number): UnknownAction[] =>
    getLoads(version).flatMap(({ url, body, action }) => [
      NetworkActions.setCache({ url, cache: { etag: `"${version}"`, data: body } }),
      action,
    ])

  const measure = async (actions: UnknownAction[], changed: unknown): Promise<Cost> => {
    const changedBytes = getBytes([JSON.stringify(changed)])
    disk.takeWritten()
    const start = performance.now()
    for (const action of actions) current.store.dispatch(action)
    await current.flush()
    return { milliseconds: performance.now() - start, writtenBytes: disk.takeWritten(), changedBytes }
  }

  let current = await createStore(disk)
  // Fills the account, and then again for the compiler to warm up.
  for (const version of [1, 2, 3]) await measure(refresh(version), null)

  const start = performance.now()
  current = await createStore(disk)
  const restoreMilliseconds = performance.now() - start

  const smallChange = await measure([AppActions.highlight({ highlightId: 'portfolio-12' })], 'portfolio-12')
  const wholeRefresh = await measure(
    refresh(4),
    getLoads(4).map(({ body }) => body),
  )
  return { storedBytes: getBytes(Object.values(disk.rows)), restoreMilliseconds, smallChange, wholeRefresh }
}
