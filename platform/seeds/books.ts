import type { Day, Security } from '../../src/api/records'
import { addDays, addMonths, londonTime, todayOf } from '../days'
import type { Units } from '../money/amount'
import { apportion, mulDiv, ONE, sum, toPence, units } from '../money/amount'
import { quantityOf } from '../money/figures'
import type { Contribution, PortfolioState } from '../money/state'
import { cashOf } from '../money/state'
import { book } from '../money/transactions'
import type { Account, World } from '../world'

const FEE = ONE
const FEE_DAY = '01'
const INCOME_DAY = '15'
const DAYS_TO_BUY = 2

/** That day of each month of the last year, from the first purchase until yesterday. */
const monthlyDays = (today: Day, first: Day, dayOfMonth: string): Day[] =>
  Array.from(
    { length: 13 },
    (_, count) => `${addMonths(today, count - 12).slice(0, 7)}-${dayOfMonth}`,
  ).filter((day) => day >= addMonths(today, -12) && day > addDays(first, DAYS_TO_BUY) && day < today)

interface Payment {
  security: Security
  day: Day
  amount: Units
}

/** Distributing ETFs pay a twelfth of their yield each month. */
const incomeOf = (world: World, { holdings }: PortfolioState, days: Day[]): Payment[] =>
  holdings.flatMap(({ securityId, value }) => {
    const security = world.securities.find(({ id }) => id === securityId)
    if (!security?.estimated_yield) return []
    const amount = toPence(mulDiv(value, units(security.estimated_yield), 12 * 100 * ONE))
    return amount ? days.map((day) => ({ security, day, amount })) : []
  })

interface Spending {
  portfolio: PortfolioState
  income: Units
  fees: Units
}

/** What was bought after each payment, so that the books end with the cash that is there. */
const spendingOf = ({ portfolio, income, fees }: Spending): Contribution[] => {
  const { contributions } = portfolio
  const paidIn = sum(contributions.map(({ amount }) => amount))
  // Unsettled cash has just come from a sale.
  const total = paidIn + income - fees - cashOf(portfolio) + portfolio.unsettled
  let left = total
  return contributions.map(({ day, amount }, place) => {
    const isLast = place === contributions.length - 1
    const spent = isLast ? left : toPence(amount - cashOf(portfolio) / 2 - fees)
    left -= spent
    return { day: addDays(day, DAYS_TO_BUY), amount: spent }
  })
}

const bookPurchases = (
  world: World,
  account: Account,
  portfolio: PortfolioState,
  spending: Contribution[],
) => {
  const { holdings } = portfolio
  const allSpent = sum(spending.map(({ amount }) => amount))
  for (const { day, amount } of spending) {
    const parts = apportion(
      amount,
      holdings.map(({ cost }) => cost),
    )
    for (const [place, { securityId, value }] of holdings.entries()) {
      const security = world.securities.find(({ id }) => id === securityId)
      const debit = parts[place]
      if (security && debit) {
        book(world, account, portfolio, {
          type: 'purchases',
          title: `Bought ${security.title}`,
          debit,
          created: londonTime(day, '15:00'),
          securityId,
          quantity: mulDiv(quantityOf(value, security), amount, allSpent),
        })
      }
    }
  }
}

const bookSale = (world: World, account: Account, portfolio: PortfolioState) => {
  const security = world.securities.find(({ id }) => id === portfolio.holdings[0]?.securityId)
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
  const feeDays = monthlyDays(today, first_topup, FEE_DAY)
  for (const day of feeDays) {
    const created = londonTime(day, '08:00')
    book(world, account, portfolio, { type: 'fee', title: 'Monthly fee', debit: FEE, created })
  }
  const spending = spendingOf({
    portfolio,
    income: sum(income.map(({ amount }) => amount)),
    fees: feeDays.length * FEE,
  })
  bookPurchases(world, account, portfolio, spending)
  if (portfolio.unsettled) bookSale(world, account, portfolio)
}
