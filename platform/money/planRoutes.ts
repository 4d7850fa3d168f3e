import { z } from 'zod'
import { Id } from '../../src/api/records/common'
import type { ClientBankAccount, OpenBankingPayment } from '../../src/api/records/money'
import { MandateStatus, NewMandate, RecurringPayments } from '../../src/api/records/money'
import { addMonths, todayOf } from '../days'
import type { Call } from '../http'
import { notFound, readBody, refuseWithText, route } from '../http'
import type { Units } from './amount'
import { money, units } from './amount'
import { askDecision, openRequest, startPlan } from './bankRequests'
import { PAYEE } from './banks'
import { Amount, Between } from './input'
import { findNominated, openPortfolioOf } from './lookup'
import { bankRequestOf } from './openBankingRoutes'
import { ReturnUri } from './returnUri'

const LASTS_MONTHS = 120
const MAX_PER_PAYMENT = units('250.99')
const MAX_IN_PERIOD = units('1000.00')

const Common = z.object({
  portfolio_id: Id,
  amount: Amount,
  is_confirm: z.literal(true),
  enable_autoinvest: z.boolean().default(false),
  return_uri: ReturnUri,
})

/** The app also sends the day that the frequency doesn't use, with whatever was typed there: it is ignored. */
const Wish = z.discriminatedUnion('frequency', [
  Common.extend({ frequency: z.literal('MONTHLY'), day_of_month: Between(1, 28) }),
  Common.extend({ frequency: z.enum(['WEEKLY', 'FORTNIGHT']), start_day_week: Between(1, 5) }),
])

const daysOf = (wish: z.infer<typeof Wish>) =>
  wish.frequency === 'MONTHLY'
    ? { day_of_month: wish.day_of_month, start_day_week: null }
    : { day_of_month: null, start_day_week: wish.start_day_week }

const describeAccount = ({ bank, sort_code, account_number }: ClientBankAccount) =>
  `${bank.title} ${sort_code} ${account_number}`

type Terms = Pick<OpenBankingPayment, 'portfolio_id' | 'frequency' | 'day_of_month' | 'start_day_week'>

export const newPlan = (
  today: string,
  id: Id,
  terms: Terms & { amount: Units; from: ClientBankAccount },
): OpenBankingPayment => {
  const { amount, from, ...rest } = terms
  return {
    id,
    ...rest,
    amount: money(amount),
    to_bank_account: `${PAYEE.bank_title} ${PAYEE.sort_code} ${PAYEE.account_number}`,
    from_bank_account: describeAccount(from),
    max_amount_in_period: money(Math.max(MAX_IN_PERIOD, amount * 5)),
    max_amount_per_payment: money(Math.max(MAX_PER_PAYMENT, amount)),
    valid_from: today,
    valid_to: addMonths(today, LASTS_MONTHS),
    reference: 'Brimvale',
  }
}

const create = (call: Call) => {
  const { world, account } = call
  const wish = readBody(call, Wish)
  const { amount, frequency, enable_autoinvest, return_uri } = wish
  const portfolio_id = openPortfolioOf(account, wish.portfolio_id, 'portfolio_id').settings.id

  const nominated = findNominated(account)
  if (!nominated?.bank.recurring_payment_support) {
    throw refuseWithText('not_supported', 'Your nominated bank does not support savings plans')
  }
  const terms = { portfolio_id, frequency, ...daysOf(wish), amount, from: nominated }
  const plan = newPlan(todayOf(world), world.nextId(), terms)
  const mandate = account.money.mandates.find(
    ({ bankAccountId, maxPerPayment, maxInPeriod }) =>
      bankAccountId === nominated.id && amount <= maxPerPayment && amount <= maxInPeriod,
  )
  if (mandate) {
    startPlan(account, plan, enable_autoinvest)
    return { status: 'successful' }
  }
  const enableAutoinvest = enable_autoinvest
  const request = { kind: 'mandate', plan, bankAccountId: nominated.id, enableAutoinvest } as const
  return { status: 'need_authorise', authorise_url: openRequest(world, account, request, return_uri) }
}

const remove = ({ account: { money: state }, params }: Call) => {
  const plan = state.plans.find(({ id }) => id === Number(params.id))
  if (!plan) throw notFound()
  state.plans = state.plans.filter((each) => each !== plan)
}

/** A list without plans is left out. */
const listPlans = ({ account }: Call) => {
  const { plans, directDebits } = account.money
  return {
    ...(plans.length > 0 && { open_banking: plans }),
    ...(directDebits.length > 0 && { direct_debit: directDebits }),
  }
}

const STATUSES = { approve: 'AUTHORIZED', reject: 'FAILED' }

const mandateStatus = (call: Call) => {
  const { mandates, bankRequests } = call.account.money
  const id = Number(call.params.id)
  // The mandates of the seeds were authorised long ago.
  if (mandates.some((each) => each.id === id) && !bankRequests.some((each) => each.id === id)) {
    return { status: 'AUTHORIZED' }
  }
  const decision = askDecision(bankRequestOf(call, 'mandate'))
  return { status: decision ? STATUSES[decision] : 'RUNNING' }
}

export const planRoutes = [
  route('GET', '/recurring-payments/', listPlans, { answer: RecurringPayments }),
  route('POST', '/open-banking/recurring/', create, {
    answer: NewMandate,
  }),
  route('DELETE', '/open-banking/recurring/:id/', remove),
  route('GET', '/open-banking/recurring/mandates/:id/', mandateStatus, {
    answer: MandateStatus,
  }),
]
