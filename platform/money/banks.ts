import type { Id } from '../../src/api/records/common'
import type { ClientBankAccount } from '../../src/api/records/money'
import { picture } from '../catalogue/setting'
import type { World } from '../world'

/** Where clients send transfers to. */
export const PAYEE = {
  bank_title: 'Brimvale Client Money',
  sort_code: '04-11-22',
  account_number: '87654321',
}

/** Banks are told apart by the sort code. Only one can take savings plans and instant payments. */
export const bankOf = (world: Pick<World, 'origin'>, sortCode: string): ClientBankAccount['bank'] => {
  const isFirthbank = sortCode.startsWith('04')
  const title = isFirthbank ? 'Firthbank' : 'Corvid Bank'
  return {
    title,
    logo_uri: picture(world, 'logos', isFirthbank ? 'firthbank' : 'corvid-bank'),
    recurring_payment_support: isFirthbank,
  }
}

/** "12-34-56", however the digits were sent. */
export const writeSortCode = (digits: string) => digits.replace(/^(\d\d)(\d\d)(\d\d)$/, '$1-$2-$3')

export const newBankAccount = (
  world: Pick<World, 'origin'>,
  id: Id,
  account: Pick<ClientBankAccount, 'sort_code' | 'account_number'> & Partial<ClientBankAccount>,
): ClientBankAccount => ({
  id,
  state: 'AWAITING_APPROVAL',
  is_nominated: false,
  bank_statement_filled: false,
  manually_nominated_dt: null,
  bank: bankOf(world, account.sort_code),
  ...account,
})
