import { findOwner } from '../find'
import { invalid, refuse } from '../http'
import type { Account, World } from '../world'

/** A number that always belongs to somebody else. */
const TAKEN = '+447700900999'

/** The number without blanks, when this client may have it. */
export const checkPhone = (world: World, account: Account, phone: unknown): string => {
  const number = typeof phone === 'string' ? phone.replace(/[\s()-]/g, '') : ''
  if (!/^\+\d{7,15}$/.test(number)) throw invalid('phone')
  const isTaken = world.accounts.some(
    ({ client, contacts }) =>
      client.id !== account.client.id &&
      contacts.some((contact) => contact.phone === number && contact.phone_verified),
  )
  if (isTaken || number === TAKEN) throw refuse('already_used')
  return number
}

/** The number is proven to be the client's. */
export const setVerifiedPhone = ({ client, contacts }: Account, phone: string) => {
  client.phone = phone
  const owner = findOwner({ contacts })
  if (owner) Object.assign(owner, { phone, phone_verified: true })
}
