import { z } from 'zod'
import { Contact } from '../../src/api/records/client'
import { isDay, todayOf, yearOf } from '../days'
import { contactOf, findOwner } from '../find'
import type { Call } from '../http'
import { invalid, readBody, refuseWithText, route } from '../http'
import { keepUpload } from '../uploads'
import type { Account, World } from '../world'
import { SentAddress, toAddress, toAddresses } from './addresses'
import { beginCheck } from './checks'
import { checkEmailFree } from './clients'
import { ageOn, blankContact } from './persons'

/** Refuses an impossible gender or birthday; answers the age. */
const checkPerson = (world: World, { birthday, gender }: Pick<Contact, 'birthday' | 'gender'>) => {
  if (!world.catalogue.options.genders.some(({ id }) => id === gender)) throw invalid('gender')
  const today = todayOf(world)
  if (!isDay(birthday) || birthday > today || yearOf(birthday) < 1900) throw invalid('birthday')
  return ageOn(today, birthday)
}

const NewContact = z.object({
  first_name: z.string().min(1),
  middle_name: z.string().nullish(),
  last_name: z.string().min(1),
  gender: z.string(),
  birthday: z.string(),
  phone: z.string().nullish(),
})

const addContact = ({ world, account, ...call }: Call) => {
  const wanted = readBody(call, NewContact)
  const age = checkPerson(world, wanted)
  const { client, contacts, profile } = account
  if (findOwner(account)) {
    throw refuseWithText('owner_exists', 'This account already has an owner')
  }
  const contact: Contact = {
    ...blankContact,
    ...wanted,
    id: world.nextId(),
    role: 'OWNER',
    middle_name: wanted.middle_name ?? '',
    email: client.email ?? '',
    email_verified: profile.isEmailVerified,
    phone: wanted.phone || null,
    age,
  }
  contacts.unshift(contact)
  if (client.state === 'NEW') client.state = 'NOT_COMPLETED'
}

const Changes = Contact.omit({ id: true, role: true, age: true })
  .extend({ email: z.email(), addresses: z.array(SentAddress) })
  .partial()

const TAX_DETAILS = [
  'country_of_tax_residence',
  'nationalities',
  'national_insurance_number',
  'national_client_identifier',
  'passport_number',
]

/** The owner's address is also what the client signs in with. */
const changeEmail = (world: World, account: Account, contact: Contact, email: string) => {
  if (contact.role === 'OWNER') {
    checkEmailFree(world, email, account)
    account.client.email = email
    account.profile.closedPanels = account.profile.closedPanels.filter((code) => code !== 'verify-email')
  }
  Object.assign(contact, { email, email_verified: false })
}

const changeContact = (call: Call) => {
  const { world, account } = call
  const contact = contactOf(call)
  const { email, addresses, ...changes } = readBody(call, Changes)
  const age = checkPerson(world, { ...contact, ...changes })
  if (email !== undefined && email !== contact.email) changeEmail(world, account, contact, email)
  if (changes.phone !== undefined && changes.phone !== contact.phone) changes.phone_verified = false
  if (addresses) contact.addresses = toAddresses(world, addresses)
  Object.assign(contact, changes, { age })
  if (TAX_DETAILS.some((field) => field in changes)) beginCheck(account, 'identity', contact.id)
}

const replaceAddresses = (call: Call) => {
  const contact = contactOf(call)
  contact.addresses = toAddresses(call.world, readBody(call, z.array(SentAddress)))
}

const addAddress = (call: Call) => {
  const contact = contactOf(call)
  const address = { ...toAddress(call.world, readBody(call, SentAddress)), is_current: true }
  contact.addresses = [address, ...contact.addresses.map((each) => ({ ...each, is_current: false }))]
}

const FILES = ['document_selfie', 'document_passport', 'document_bill'] as const

const addFile = (call: Call) => {
  const contact = contactOf(call)
  const part = FILES.find((name) => name in call.files)
  if (!part) throw invalid('The file')
  keepUpload(call, part)
  contact[`${part}_filled`] = true
}

export const contactRoutes = [
  route('GET', '/contacts/', ({ account }) => account.contacts, { answer: z.array(Contact) }),
  route('POST', '/contacts/', addContact),
  route('PATCH', '/contacts/:id/', changeContact),
  route('PUT', '/contacts/:id/addresses/', replaceAddresses),
  route('POST', '/contacts/:id/addresses/', addAddress),
  route('POST', '/contacts/:id/files/', addFile),
]
