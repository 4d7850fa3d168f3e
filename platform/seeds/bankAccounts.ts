/*
 * Gives each seeded client the bank accounts to start with. Client 1 gets three linked ones, the
 * first of them nominated; a client in OTHERS gets a single nominated one that isn't linked, and
 * for any other id the list is empty.
 */
import type { Id } from '../../src/api/records/common'
import type { ClientBankAccount } from '../../src/api/records/money'
import { addDays, londonTime, todayOf } from '../days'
import { newBankAccount } from '../money/banks'
import type { LinkedAccount } from '../money/state'
import type { World } from '../world'

const approved: Partial<ClientBankAccount> = { state: 'APPROVED' }

const ofAnna = (world: World): LinkedAccount[] => {
  const nominated = londonTime(addDays(todayOf(world), -60), '12:00')
  return [
    newBankAccount(world, 1, {
      sort_code: '04-00-04',
      account_number: '12345678',
      ...approved,
      is_nominated: true,
      manually_nominated_dt: nominated,
    }),
    newBankAccount(world, 2, { sort_code: '04-00-05', account_number: '23456789', ...approved }),
    // Linked ones are there for instant transfers: its bank takes them, too, once it has been approved.
    newBankAccount(world, 3, { sort_code: '04-00-06', account_number: '34567890' }),
  ].map((record) => ({ record, isLinked: true }))
}

/** Client id and account id. */
const OTHERS: Record<Id, Id> = { 2: 4, 5: 5, 6: 6, 7: 7 }

export const seedBankAccounts = (world: World, clientId: Id): LinkedAccount[] => {
  if (clientId === 1) return ofAnna(world)
  const id = OTHERS[clientId]
  if (!id) return []
  // The account id is the last digit of both numbers: client 2 has account 4, hence 20-20-24 and
  // 45678904. An id of two digits would make both too long.
  const numbers = { sort_code: `20-20-2${id}`, account_number: `4567890${id}` }
  return [
    { record: newBankAccount(world, id, { ...numbers, ...approved, is_nominated: true }), isLinked: false },
  ]
}
