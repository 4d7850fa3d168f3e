import type { Day } from '../../src/api/records/common'
import type { Security } from '../../src/api/records/securities'
import { levelOf } from '../catalogue/market'
import { priceOn } from '../catalogue/prices'
import { securityOf } from '../catalogue/range'
import { addDays, addMonths, daysBetween, londonTime, todayOf } from '../days'
import { findSecurity } from '../find'
import type { Units } from '../money/amount'
import { apportion, sum, toPence } from '../money/amount'
import { quantityOf } from '../money/figures'
import { balanceOn, contributedOf, contributedUntil } from '../money/history'
import type { Contribution, PortfolioState } from '../money/state'
import { cashOf } from '../money/state'
import { book } from '../money/transactions'
import type { Account, World } from '../world'

/** Of the balance, in percent: what the app says that a managed or ready-made portfolio costs. */
const YEARLY_FEE = 0.25
const FEE_DAY = '01'
const INCOME_DAY = '15'
export const DAYS_TO_BUY = 2

/** The months from one payment of an ETF to the next; December always has one. */
const MONTHS_APART = { MONTHLY: 1, QUARTERLY: 3, SEMI_ANNUALLY: 6, ANNUAL: 12, IRREGULARLY: 12 }

/** The given day of each month, from the first purchase until yesterday. */
const monthlyDays = (today: Day, first: Day, dayOfMonth: string): Day[] => {
  const days: Day[] = []
  for (let day = `${first.slice(0, 7)}-${dayOfMonth}`; day < today; day = addMonths(day, 1)) days.push(day)
  return days.filter((day) => day > addDays(first, DAYS_TO_BUY))
}

interface Payment {
  security: Security
  day: Day
  amount: Units
}

/** Distributing ETFs pay their yield as often as they say, on what was held then. */
const incomeOf = (world: World, portfolio: PortfolioState, days: Day[]): Payment[] =>
  portfolio.holdings.flatMap(({ securityId, value }) => {
    const security = securityOf(world, securityId)
    const frequency = security.properties?.dividends_frequency
    if (!security.estimated_yield || !frequency) return []
    const months = MONTHS_APART[frequency]
    const rate = (Number(security.estimated_yield) / 100) * (months / 12)
    const today = todayOf(world)
    return days
      .filter((day) => Number(day.slice(5, 7)) % months === 0)
      .map((day) => {
        const bought = contributedUntil(portfolio, addDays(day, -DAYS_TO_BUY)) / contributedOf(portfolio)
        const held = value * bought * levelOf(security, daysBetween(day, today))
        return { security, day, amount: toPence(held * rate) }
      })
      .filter(({ amount }) => amount > 0)
  })

/** Monthly. Where the clients choose the ETFs themselves, nothing. */
const feesOf = (world: World, portfolio: PortfolioState, first: Day): Contribution[] => {
  if (portfolio.settings.preset === null) return []
  const today = todayOf(world)
  return monthlyDays(today, first, FEE_DAY).map((day) => ({
    day,
    amount: -toPence((balanceOn(portfolio, day, today) * YEARLY_FEE) / 100 / 12),
  }))
}

/**
 * What was bought after each payment, with what was `earned` since the one before: income less fees. A part of
 * each stays, so that the books end with the cash that is there.
 */
const spendingOf = (portfolio: PortfolioState, earned: Contribution[]): Contribution[] => {
  const { contributions } = portfolio
  const days = contributions.map(({ day }) => addDays(day, DAYS_TO_BUY))
  const earnedAfter = (start = '') => sum(earned.filter(({ day }) => day > start).map(({ amount }) => amount))
  const payments = contributions.map(({ amount }) => amount)
  // Unsettled cash has just come from a sale.
  const kept = apportion(cashOf(portfolio) - portfolio.unsettled - earnedAfter(days.at(-1)), payments)
  return days.map((day, place) => ({
    day,
    amount: payments[place]! + earnedAfter(days[place - 1]) - earnedAfter(day) - kept[place]!,
  }))
}

const bookPurchases = (
  world: World,
  account: Account,
  portfolio: PortfolioState,
  spending: Contribution[],
) => {
  const { holdings } = portfolio
  const today = todayOf(world)
  for (const { day, amount } of spending) {
    const created = londonTime(day, '15:00')
    const parts = apportion(
      amount,
      holdings.map(({ cost }) => cost),
    )
    for (const [place, { securityId }] of holdings.entries()) {
      const security = securityOf(world, securityId)
      const debit = parts[place]
      if (debit) {
        book(world, account, portfolio, {
          type: 'purchases',
          title: `Bought ${security.title}`,
          debit,
          created,
          securityId,
          quantity: quantityOf(debit, { share_price: priceOn(security, day, today).toFixed(2) }),
        })
      }
    }
  }
}

const bookSale = (world: World, account: Account, portfolio: PortfolioState) => {
  const security = findSecurity(world, portfolio.holdings[0]?.securityId)
  if (!security) return
  book(world, account, portfolio, {
    type: 'sales',
    title: `Sold ${security.title}`,
    credit: portfolio.unsettled,
    created: londonTime(addDays(todayOf(world), -1), '15:00'),
    securityId: security.id,
    quantity: quantityOf(portfolio.unsettled, security),
  })
}

/** All that has happened to the cash of a seeded portfolio. */
export const seedBooks = (world: World, account: Account, portfolio: PortfolioState) => {
  const today = todayOf(world)
  const { first_topup } = portfolio.settings
  for (const { day, amount } of portfolio.contributions) {
    const created = londonTime(day, '09:00')
    book(world, account, portfolio, { type: 'topup', title: 'Bank transfer', credit: amount, created })
  }
  if (!first_topup || !portfolio.holdings.length) return

  const income = incomeOf(world, portfolio, monthlyDays(today, first_topup, INCOME_DAY))
  for (const { security, day, amount } of income) {
    book(world, account, portfolio, {
      type: 'income',
      title: `Income from ${security.title}`,
      credit: amount,
      created: londonTime(day, '10:00'),
      securityId: security.id,
    })
  }
  const fees = feesOf(world, portfolio, first_topup)
  for (const { day, amount } of fees) {
    const created = londonTime(day, '08:00')
    book(world, account, portfolio, { type: 'fee', title: 'Monthly fee', debit: -amount, created })
  }
  bookPurchases(world, account, portfolio, spendingOf(portfolio, [...income, ...fees]))
  if (portfolio.unsettled) bookSale(world, account, portfolio)
}
