import { z } from 'zod'
import { Id } from '../../src/api/records/common'
import type { Call } from '../http'
import { notFound, readBody, route } from '../http'
import type { Account } from '../world'
import { money } from './amount'
import { turnAutoinvestOn } from './bankRequests'
import { Amount, Between } from './input'
import { findPortfolio, openPortfolioOf } from './lookup'

const Plan = z.object({
  goal: Id,
  amount: Amount.transform(money),
  day_of_month: Between(1, 28),
  enable_autoinvest: z.boolean().default(false),
})

/** The monthly deposit of a managed portfolio is what its direct debit pays. */
const followDeposits = (account: Account, portfolioIds: Id[]) => {
  for (const id of portfolioIds) {
    const settings = findPortfolio(account, id)?.settings
    if (settings?.manage_type === 'MANAGED') {
      const plan = account.money.directDebits.findLast(({ goal }) => goal === id)
      settings.monthly_deposit = plan?.amount ?? null
    }
  }
}

const create = (call: Call) => {
  const { world, account } = call
  const wanted = readBody(call, Plan)
  openPortfolioOf(account, wanted.goal, 'goal')
  const plan = { id: world.nextId(), ...wanted }
  account.money.directDebits.push(plan)
  if (plan.enable_autoinvest) turnAutoinvestOn(account, plan.goal)
  followDeposits(account, [plan.goal])
}

const planOf = ({ account, params }: Call) => {
  const plan = account.money.directDebits.find(({ id }) => id === Number(params.id))
  if (!plan) throw notFound()
  return plan
}

const change = (call: Call) => {
  const { account } = call
  const plan = planOf(call)
  const changes = readBody(call, Plan.partial())
  if (changes.goal) openPortfolioOf(account, changes.goal, 'goal')
  const goalBefore = plan.goal
  Object.assign(plan, changes)
  if (changes.enable_autoinvest) turnAutoinvestOn(account, plan.goal)
  followDeposits(account, [goalBefore, plan.goal])
}

const remove = (call: Call) => {
  const { account } = call
  const plan = planOf(call)
  account.money.directDebits = account.money.directDebits.filter((each) => each !== plan)
  followDeposits(account, [plan.goal])
}

export const directDebitRoutes = [
  route('POST', '/direct-debit/subscriptions/', create),
  route('PATCH', '/direct-debit/subscriptions/:id/', change),
  route('DELETE', '/direct-debit/subscriptions/:id/', remove),
]
