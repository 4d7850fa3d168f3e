import type { Id } from '../src/api/records/common'
import type { Call } from './http'
import { notFound } from './http'
import type { Account, World } from './world'

export const findSecurity = ({ securities }: Pick<World, 'securities'>, id: Id | null | undefined) =>
  securities.find((security) => security.id === id)

export const findPreset = ({ catalogue }: Pick<World, 'catalogue'>, id: Id | null) =>
  catalogue.presets.find((preset) => preset.id === id)

/** Ignores capitals in the address. */
export const findAccount = ({ accounts }: Pick<World, 'accounts'>, email: string) =>
  accounts.find(({ client }) => client.email?.toLowerCase() === email.toLowerCase())

export const findOwner = ({ contacts }: Pick<Account, 'contacts'>) =>
  contacts.find(({ role }) => role === 'OWNER')

/** The client's own contact that the path names. */
export const contactOf = ({ account, params }: Pick<Call, 'account' | 'params'>) => {
  const contact = account.contacts.find(({ id }) => id === Number(params.id))
  if (!contact) throw notFound()
  return contact
}
