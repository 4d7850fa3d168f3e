/*
 * Adds to an account what comes on top of its seeded portfolios: an order under way, a weekly plan
 * with its mandate, a direct debit, a shared outline, an ISA transfer, a running top-up and a
 * security moved in. It changes the portfolios and bank accounts that it finds, so those have to
 * be in the account first. Dates are counted from the world's today.
 */
import { shareUrlOf } from '../catalogue/sharing'
import { addDays, addMonths, londonTime, todayOf } from '../days'
import { money, units } from '../money/amount'
import { portfolioOf } from '../money/lookup'
import { splitPurchase, toLines } from '../money/orderLines'
import { newPlan } from '../money/planRoutes'
import type { PortfolioState } from '../money/state'
import { book, newTransaction } from '../money/transactions'
import { stepsDone } from '../money/transferRoutes'
import type { Account, World } from '../world'

/**
 * The order is for exactly the cash that the portfolio already has in `inOrders`, so its lines,
 * `amount` and `invested` agree with the seeded balance.
 */
const seedAutoinvestOrder = (world: World, account: Account, portfolio: PortfolioState) => {
  const amount = portfolio.inOrders
  const { id } = portfolio.settings
  account.money.orders.push({
    record: {
      id: 1,
      type: 'AUTOINVEST',
      state: 'SUBMITTED',
      portfolio_id: id,
      scope: 'PORTFOLIO',
      securities: toLines(world, portfolio, splitPurchase(world, portfolio, amount)),
    },
    amount,
    cashFrom: id,
    move: null,
    invested: amount,
    sold: [],
    expected: 0,
  })
}

const seedPlans = (world: World, { money: state }: Account, portfolio: PortfolioState) => {
  const amount = units('25.99')
  // The first account is taken for the nominated one, so the order in which the bank accounts are
  // seeded matters.
  const [nominated] = state.bankAccounts
  if (!nominated) return
  const terms = { frequency: 'WEEKLY', start_day_week: 1, day_of_month: null } as const
  const from = nominated.record
  const start = addMonths(todayOf(world), -6)
  const plan = newPlan(start, 1, { portfolio_id: portfolio.settings.id, ...terms, amount, from })
  state.plans.push(plan)
  // The limits are read from the plan just made, so the plan has to come before its mandate.
  state.mandates.push({
    id: 1,
    bankAccountId: from.id,
    maxPerPayment: units(plan.max_amount_per_payment),
    maxInPeriod: units(plan.max_amount_in_period),
  })
  state.directDebits.push({
    id: 1,
    goal: 16,
    amount: '100.00',
    day_of_month: 1,
    enable_autoinvest: false,
  })
  portfolio.quickStart = { amount: money(amount), ...terms, status: 'ACTIVE' }
}

/** What only the client with every kind of portfolio has. */
export const seedAnna = (world: World, account: Account) => {
  const today = todayOf(world)
  const [cash, growth, twentyOne] = [3, 12, 14].map((id) => portfolioOf(account, id))
  // Without all three nothing is added, rather than a part of it.
  if (!cash || !growth || !twentyOne) return

  seedAutoinvestOrder(world, account, twentyOne)
  seedPlans(world, account, growth)
  growth.settings.share_url = shareUrlOf(world, growth)
  growth.outline = { title: growth.settings.title, description: 'Built for the long run' }

  account.money.isaTransfers.push({
    portfolioId: 15,
    record: {
      id: 1,
      provider_name: 'Old ISA Co',
      account_number: '12345678',
      estimated_completion_date: addDays(today, 30),
      steps: stepsDone(2),
    },
  })
  // Still RUNNING: these 500.00 are not in the 2000.00 that the finished entries of portfolio 3
  // add up to.
  book(world, account, cash, {
    type: 'topup',
    title: 'Bank transfer',
    credit: units('500.00'),
    created: londonTime(addDays(today, -1), '09:00'),
    state: 'RUNNING',
    isDeletable: true,
  })
  account.money.securityTransactions.push(
    newTransaction(world, growth, {
      type: 'transfers',
      title: 'World Equity moved in',
      credit: units('254.05'),
      created: londonTime(addMonths(today, -20), '12:00'),
      securityId: 1,
    }),
  )
}
