import { z } from 'zod'
import { ClientBankAccount } from '../../src/api/records/money'
import type { Call } from '../http'
import { readBody, refuse, refuseWithText, route } from '../http'
import { beginCheck } from '../profile/checks'
import { keepUpload } from '../uploads'
import { bankOf, newBankAccount, writeSortCode } from './banks'
import { bankAccountOf } from './lookup'

const Numbers = z.object({
  sort_code: z
    .string()
    .regex(/^(\d{6}|\d\d-\d\d-\d\d)$/)
    .transform(writeSortCode),
  account_number: z.string().regex(/^\d{8}$/),
})

const list = ({ account: { money }, query }: Call) =>
  money.bankAccounts
    .filter(({ isLinked }) => isLinked || !query.get('isTrueLayer'))
    .map(({ record }) => record)

const add = (call: Call) => {
  const { world, account } = call
  const { bankAccounts } = account.money
  const record = newBankAccount(world, world.nextId(), readBody(call, Numbers))
  record.is_nominated = bankAccounts.length === 0
  bankAccounts.push({ record, isLinked: false })
  beginCheck(account, 'bank', record.id)
  return record
}

const change = (call: Call) => {
  const { world, account, params } = call
  const record = bankAccountOf(account, params.id)
  const numbers = readBody(call, Numbers.partial())
  const changed = { ...record, ...numbers }
  if (changed.sort_code === record.sort_code && changed.account_number === record.account_number)
    return record
  Object.assign(record, numbers, {
    bank: bankOf(world, changed.sort_code),
    state: 'AWAITING_APPROVAL',
    bank_statement_filled: false,
  })
  beginCheck(account, 'bank', record.id)
  return record
}

const nominate = ({ world, account, params }: Call) => {
  const nominated = bankAccountOf(account, params.id)
  if (nominated.state !== 'APPROVED') {
    throw refuseWithText('not_approved', 'This bank account has not been approved yet')
  }
  for (const { record } of account.money.bankAccounts) record.is_nominated = record === nominated
  nominated.manually_nominated_dt = world.now()
}

const sendStatement = (call: Call) => {
  const record = bankAccountOf(call.account, call.params.id)
  keepUpload(call, 'bank_statement')
  record.bank_statement_filled = true
}

const checkCapability = ({ account, query }: Call) => {
  const { bank } = bankAccountOf(account, query.get('bank_account_id'))
  if (!bank.recurring_payment_support) {
    throw refuse(`Selected bank is not available for ${query.get('provider_capability') ?? 'PAYMENTS'}`)
  }
}

export const bankAccountRoutes = [
  route('GET', '/bank-accounts/', list, { answer: z.array(ClientBankAccount) }),
  route('POST', '/bank-accounts/', add, { answer: ClientBankAccount }),
  route('PATCH', '/bank-accounts/:id/', change, { answer: ClientBankAccount }),
  route('POST', '/bank-accounts/:id/nominate/', nominate),
  route('POST', '/bank-accounts/:id/files/', sendStatement),
  route('GET', '/open-banking/bank_account/check/', checkCapability),
]
