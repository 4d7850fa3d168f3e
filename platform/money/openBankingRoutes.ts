import { z } from 'zod'
import { Id } from '../../src/api/records/common'
import { BankLinkStatus, BankRequest, PaymentStatus } from '../../src/api/records/money'
import type { Call } from '../http'
import { notFound, readBody, refuse, route } from '../http'
import { money } from './amount'
import { askDecision, openRequest } from './bankRequests'
import { Amount } from './input'
import { bankAccountOf, openPortfolioOf } from './lookup'
import { ReturnUri } from './returnUri'
import type { BankRequest as RequestState } from './state'

type Kind = RequestState['wish']['kind']

const linkBank = (call: Call) => {
  const { redirect_uri } = readBody(call, z.object({ redirect_uri: ReturnUri }))
  return { auth_uri: openRequest(call.world, call.account, { kind: 'data' }, redirect_uri) }
}

const Payment = z.object({ goal_id: Id, bank_account_id: Id, redirect_uri: ReturnUri, amount: Amount })

const pay = (call: Call) => {
  const { world, account } = call
  const { goal_id, bank_account_id, redirect_uri, amount } = readBody(call, Payment)
  const portfolioId = openPortfolioOf(account, goal_id, 'goal_id').settings.id
  const { id: bankAccountId, bank } = bankAccountOf(account, bank_account_id)
  if (!bank.recurring_payment_support) throw refuse('Selected bank is not available for PAYMENTS')
  const wish = { kind: 'payment', portfolioId, bankAccountId, amount } as const
  return { auth_uri: openRequest(world, account, wish, redirect_uri) }
}

export const bankRequestOf = ({ account, params }: Pick<Call, 'account' | 'params'>, kind: Kind) => {
  const request = account.money.bankRequests.find(
    ({ id, wish }) => id === Number(params.id) && wish.kind === kind,
  )
  if (!request) throw notFound()
  return request
}

const LINK_STATES = { approve: 'SUCCESS', reject: 'ERROR' }
const PAYMENT_STATES = { approve: 'EXECUTED', reject: 'REJECTED' }

const linkStatus = (call: Call) => {
  const decision = askDecision(bankRequestOf(call, 'data'))
  return { state: decision ? LINK_STATES[decision] : 'RUNNING' }
}

const paymentStatus = (call: Call) => {
  const request = bankRequestOf(call, 'payment')
  if (request.wish.kind !== 'payment') throw notFound()
  const { amount, bankAccountId } = request.wish
  const decision = askDecision(request)
  return {
    state: decision ? PAYMENT_STATES[decision] : 'RUNNING',
    amount: money(amount),
    bank_account_state: bankAccountOf(call.account, bankAccountId).state,
  }
}

export const openBankingRoutes = [
  route('POST', '/open-banking/data/', linkBank, { answer: BankRequest }),
  route('GET', '/open-banking/data/:id/', linkStatus, {
    answer: BankLinkStatus,
  }),
  route('POST', '/open-banking/payments/', pay, { answer: BankRequest }),
  route('GET', '/open-banking/payments/:id/', paymentStatus, {
    answer: PaymentStatus,
  }),
]
