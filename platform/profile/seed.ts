import type { Client, Contact } from '../../src/api/records/client'
import { addDays, addMonths, londonTime, todayOf, yearOf } from '../days'
import { noMoney } from '../money/state'
import type { Account, World } from '../world'
import { newClient, newProfile } from './newProfile'
import { ageOn, blankAddress, blankContact, UNITED_KINGDOM } from './persons'
import { seedAnswers } from './seedAnswers'
import { seedReports } from './seedReports'
import type { AccountProfile } from './state'

const PASSWORD = 'Password123'
const BIRTHDAY = '1985-02-01'

interface Outline {
  name: string
  client?: Partial<Client>
  /** Null: no owner yet. */
  owner?: Partial<Contact> | null
  profile?: Partial<AccountProfile>
}

type Seeds = Pick<World, 'origin' | 'today'>

const anna = (world: Seeds): Outline => {
  const lastYear = yearOf(todayOf(world)) - 1
  return {
    name: 'Anna',
    client: { impact: { [lastYear]: `${world.origin}/impact/${lastYear}/` } },
    profile: {
      // No more than these: her portfolios are to be in sight on the first page.
      ownPanels: ['add-funds', 'stories'],
      reports: seedReports(todayOf(world)),
    },
  }
}

const ben: Outline = {
  name: 'Ben',
  client: {
    should_sign_isa_declaration: true,
    agreed_with_sipp_declaration: null,
    isa_transfer_prefilled_data: {
      isa_transfer: null,
      transfer_current_year: 'YES',
      transfer_previous_years: 'ALL',
      previous_years_amount: null,
      isa_account: '12345678',
      isa_provider_name: 'Old ISA Co',
      isa_provider_id: 3,
    },
  },
  profile: {
    bonuses: [{ id: 1, amount: '50.00' }],
    ownPanels: ['tfa-deadline'],
  },
}

const notRegistered: Partial<Client> = {
  should_sign_isa_declaration: true,
  agreed_with_sipp_declaration: null,
  wealth_source: null,
  employment_status: null,
}

const nina: Outline = {
  name: 'Nina',
  client: { ...notRegistered, state: 'NEW' },
  owner: null,
  profile: {
    hints: { dashboard: false, edit_weights: false },
    notifications: { PROMO: false, NEWS: true },
  },
}

const milo: Outline = {
  name: 'Milo',
  client: { ...notRegistered, state: 'NOT_COMPLETED' },
  owner: { country_of_tax_residence: null, nationalities: [], national_insurance_number: null },
  profile: { notifications: { PROMO: false, NEWS: true } },
}

const olive: Outline = {
  name: 'Olive',
  client: { type: 'SME' },
  profile: {
    company: {
      name: 'Olive Trading Ltd',
      uk_number: '09876543',
      lei_number: '2138000OLIVETRADE512',
      business_types: [{ title: 'Wholesale' }],
      addresses: [
        {
          ...blankAddress,
          id: 590,
          street: '12 Mill Lane',
          city: 'Bristol',
          postcode: 'BS1 4DJ',
          months_at_address: 84,
          is_current: true,
        },
      ],
    },
    significantControl: [
      {
        name: 'Grove Holdings Ltd',
        addresses: [
          {
            ...blankAddress,
            id: 591,
            street: '3 Orchard Court',
            city: 'Bath',
            postcode: 'BA1 2QH',
            months_at_address: 120,
            is_current: true,
          },
        ],
      },
    ],
  },
}

const tara: Outline = {
  name: 'Tara',
  client: { tfa: 'ENABLED' },
  owner: { phone: '+447700900456' },
  profile: {
    factors: ['PUSH', 'SMS', 'RECOVERY_CODE'],
    phrase: { id: 1, raw: 'quiet river stone maple under cloud' },
  },
}

const erin: Outline = { name: 'Erin', profile: { mustSetUpFactor: true } }

const person = (world: Seeds, clientId: number, place: number, firstName: string): Contact => {
  const id = 10 * clientId + place
  return {
    ...blankContact,
    id,
    role: place === 1 ? 'OWNER' : 'DIRECTOR',
    first_name: firstName,
    last_name: 'Example',
    gender: ['Ben', 'Milo', 'Oscar'].includes(firstName) ? 'MALE' : 'FEMALE',
    birthday: BIRTHDAY,
    age: ageOn(todayOf(world), BIRTHDAY),
    email: `${firstName.toLowerCase()}@example.com`,
    email_verified: true,
    phone: `+4477009001${String(clientId).padStart(2, '0')}`,
    phone_verified: true,
    country_of_tax_residence: UNITED_KINGDOM,
    nationalities: [UNITED_KINGDOM],
    national_insurance_number: 'AB123456C',
    addresses: [
      {
        ...blankAddress,
        id: 10 * id,
        street: `${clientId} Example Street`,
        city: 'London',
        postcode: 'SW1P 3JX',
        months_at_address: firstName === 'Milo' ? 12 : 60,
        is_current: true,
      },
    ],
  }
}

const write = (world: Seeds, outline: Outline, index: number): Account => {
  const id = index + 1
  const { name, owner = {} } = outline
  const contacts = owner ? [{ ...person(world, id, 1, name), ...owner }] : []
  if (outline.client?.type === 'SME') contacts.push({ ...person(world, id, 2, 'Oscar'), phone: null })
  const client: Client = {
    ...newClient(id, `${name.toLowerCase()}@example.com`),
    phone: contacts[0]?.phone ?? null,
    state: 'APPROVED',
    agreed_with_terms: 4,
    agreed_with_risk_disclosure: 2,
    agreed_with_privacy_policy: 1,
    should_sign_isa_declaration: false,
    agreed_with_sipp_declaration: londonTime(addDays(addMonths(todayOf(world), -24), -7), '10:00'),
    wealth_source: 'SALARY',
    employment_status: 'EMPLOYED',
    ...outline.client,
  }
  const profile: AccountProfile = {
    ...newProfile(world, client),
    hints: { dashboard: true, edit_weights: true },
    notifications: { PROMO: true, NEWS: true },
    answers: seedAnswers(id, contacts[0]?.age),
    ...outline.profile,
  }
  return { client, password: PASSWORD, contacts, profile, money: noMoney() }
}

/** The clients to sign in with, without their money. */
export const seedAccounts = (world: Seeds): Account[] =>
  [anna(world), ben, nina, milo, olive, tara, erin].map((outline, index) =>
    // A reset must find the outlines as they were.
    structuredClone(write(world, outline, index)),
  )
