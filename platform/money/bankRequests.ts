import type { ClientBankAccount, OpenBankingPayment } from '../../src/api/records/money'
import type { Account, World } from '../world'
import { money, units } from './amount'
import { newBankAccount } from './banks'
import { payIn } from './cash'
import { findPortfolio } from './lookup'
import type { BankRequest } from './state'
import { book } from './transactions'

type Wish = BankRequest['wish']

/** Back to the app with the request's id, whatever the address's scheme. */
const returnUriWith = (uri: string, kind: Wish['kind'], id: number) => {
  const address = new URL(uri)
  address.searchParams.set(kind === 'mandate' ? 'mandate_id' : 'id', String(id))
  return address.href
}

/** Answers the address of the bank's page. */
export const openRequest = (world: World, account: Account, wish: Wish, returnUri: string) => {
  const id = world.nextId()
  const request: BankRequest = {
    id,
    wish,
    returnUri: returnUriWith(returnUri, wish.kind, id),
    decision: null,
    wasAskedSince: false,
  }
  account.money.bankRequests.push(request)
  return `${world.origin}/bank/${wish.kind}/${id}/`
}

/** The answer to a status call. The first call after the decision still hears that there is none. */
export const askDecision = (request: BankRequest) => {
  const isOpen = request.decision === null || !request.wasAskedSince
  request.wasAskedSince = request.decision !== null
  return isOpen ? null : request.decision
}

const linkAccount = (
  world: World,
  { money: { bankAccounts, bankRequests } }: Account,
  isAwaiting: boolean,
) => {
  const number = bankRequests.filter(
    ({ wish, decision }) => wish.kind === 'data' && decision === 'approve',
  ).length
  const digit = number % 10
  const traits: Partial<ClientBankAccount> = {
    state: isAwaiting ? 'AWAITING_APPROVAL' : 'APPROVED',
    is_nominated: bankAccounts.length === 0,
  }
  const numbers = { sort_code: `04-00-1${digit}`, account_number: `9000000${digit}` }
  bankAccounts.push({
    record: newBankAccount(world, world.nextId(), { ...numbers, ...traits }),
    isLinked: true,
  })
}

export const startPlan = (account: Account, plan: OpenBankingPayment, enableAutoinvest: boolean) => {
  account.money.plans.push(plan)
  if (enableAutoinvest) turnAutoinvestOn(account, plan.portfolio_id)
}

/** Without target weights there is nothing to invest by. */
export const turnAutoinvestOn = (account: Account, portfolioId: number) => {
  const settings = findPortfolio(account, portfolioId)?.settings
  if (settings && !settings.weights_setup_needed) settings.is_autoinvest_enabled = true
}

const carryOut = (world: World, account: Account, { id, wish }: BankRequest, isAwaiting: boolean) => {
  if (wish.kind === 'data') linkAccount(world, account, isAwaiting)
  if (wish.kind === 'payment') {
    const portfolio = findPortfolio(account, wish.portfolioId)
    if (!portfolio) return
    payIn(world, portfolio, wish.amount)
    book(world, account, portfolio, { type: 'topup', title: 'Instant bank transfer', credit: wish.amount })
  }
  if (wish.kind === 'mandate') {
    const { plan, bankAccountId, enableAutoinvest } = wish
    account.money.mandates.push({
      id,
      bankAccountId,
      maxPerPayment: units(plan.max_amount_per_payment),
      maxInPeriod: units(plan.max_amount_in_period),
    })
    startPlan(account, plan, enableAutoinvest)
  }
}

interface Decision {
  approve: boolean
  /** The linked account has still to be checked. */
  awaiting?: boolean
}

const portfolioIdOf = (wish: Wish) => {
  if (wish.kind === 'data') return null
  return wish.kind === 'payment' ? wish.portfolioId : wish.plan.portfolio_id
}

/** The client's word at the bank. A second one changes nothing. */
export const decideRequest = (
  world: World,
  account: Account,
  request: BankRequest,
  { approve, awaiting = false }: Decision,
) => {
  if (request.decision) return
  const portfolioId = portfolioIdOf(request.wish)
  // A portfolio deleted in the meantime can't take money any more.
  const isPossible = portfolioId === null || findPortfolio(account, portfolioId) !== undefined
  request.decision = approve && isPossible ? 'approve' : 'reject'
  if (request.decision === 'approve') carryOut(world, account, request, awaiting)
}

export const describeRequest = (account: Account, { wish }: BankRequest) => {
  if (wish.kind === 'data') {
    return { bank: 'Firthbank', purpose: 'Show Brimvale your bank account', amount: null }
  }
  const bankAccount = account.money.bankAccounts.find(({ record }) => record.id === wish.bankAccountId)
  const bank = bankAccount?.record.bank.title ?? 'Firthbank'
  if (wish.kind === 'payment') return { bank, purpose: 'Pay Brimvale', amount: money(wish.amount) }
  return { bank, purpose: 'Let Brimvale take regular payments', amount: wish.plan.amount }
}
