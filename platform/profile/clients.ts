/*
 * Signs clients up, and reads and changes their records. A new client gets an account in the world
 * and a session at once; later patches fill in the record, until one marked completed ends the
 * registration. The client then takes the state set in the overrides, and an approval carries the
 * completed portfolios along.
 */
import { z } from 'zod'
import { Client, NewClient } from '../../src/api/records/client'
import { todayOf } from '../days'
import { findAccount } from '../find'
import type { Call } from '../http'
import { invalid, Refusal, readBody, route } from '../http'
import { firstMoney } from '../money/newPortfolio'
import type { Account, World } from '../world'
import { newClient, newProfile } from './newProfile'
import { FULL_SCOPE, openSession } from './sessions'

/** The versions come as numbers or as the texts of the dictionary. */
const Version = z.coerce.number().int().min(0)

const SignUp = z.object({
  type: z.literal('INDIVIDUAL'),
  email: z.email(),
  password: z.string().min(1),
  agreed_with_privacy_policy: Version,
  agreed_with_promo_notifications: z.boolean().default(false),
})

/**
 * A client may keep an address of its own when passed as `except`; without that, whoever holds the
 * address causes a refusal.
 */
export const checkEmailFree = (world: World, email: string, except?: Account) => {
  const holder = findAccount(world, email)
  if (holder && holder !== except) throw new Refusal(400, { email: ['This email is already in use'] })
}

const signUp = ({ world, ...call }: Call) => {
  const wanted = readBody(call, SignUp)
  checkEmailFree(world, wanted.email)
  // One above the highest: clients 3 and 7 are followed by 8. The world needs at least one
  // account, as Math.max of nothing is -Infinity.
  const id = Math.max(...world.accounts.map(({ client }) => client.id)) + 1
  const client = newClient(id, wanted.email)
  client.agreed_with_privacy_policy = wanted.agreed_with_privacy_policy
  const profile = newProfile(world, client)
  profile.notifications.PROMO = wanted.agreed_with_promo_notifications
  const account: Account = {
    client,
    password: wanted.password,
    contacts: [],
    profile,
    money: firstMoney(world),
  }
  // The account joins the world before the session is opened, which refers to it by id.
  world.accounts.push(account)
  return { id, ...openSession(world, id, FULL_SCOPE).tokens }
}

/** Approves the client, and the portfolios that were waiting for that. */
export const approveClient = ({ client, money }: Account) => {
  // Portfolios in a state other than COMPLETED stay as they are, so those still being set up
  // aren't approved early.
  client.state = 'APPROVED'
  for (const { settings } of money.portfolios) {
    if (settings.state === 'COMPLETED') settings.state = 'APPROVED'
  }
}

const Changes = z
  .object({
    agreed_with_terms: Version,
    agreed_with_risk_disclosure: Version,
    wealth_source: z.string().nullable(),
    other_wealth_source: z.string().nullable(),
    employment_status: z.string().nullable(),
    third_party_notification_email: z.email().nullable(),
    completed: z.literal(true),
  })
  .partial()

const changeClient = ({ world, account, ...call }: Call) => {
  const { client, profile } = account
  // `completed` is a signal, not a field of the client, so it is split off before the rest is
  // assigned.
  const { completed, ...changes } = readBody(call, Changes)
  const { wealth_sources, employment_statuses } = world.catalogue.options
  // null, undefined and '' count as known, so that a choice can be left out or cleared.
  const isKnown = (id: string | null | undefined, list: { id: string }[]) =>
    !id || list.some((each) => each.id === id)
  if (!isKnown(changes.wealth_source, wealth_sources)) throw invalid('wealth_source')
  if (!isKnown(changes.employment_status, employment_statuses)) throw invalid('employment_status')

  // Comes after both checks, so a refused patch changes nothing. Fields that weren't sent are
  // missing from `changes` and keep their values.
  Object.assign(client, changes)
  // undefined means that the email wasn't sent, and the date stays. null clears the date, and an
  // address sets it to today, even when it is the same address again.
  if (changes.third_party_notification_email !== undefined) {
    client.third_party_notification_email_enabled_date = changes.third_party_notification_email
      ? todayOf(world)
      : null
  }
  // Counts from these two states alone: sent for a client who is already APPROVED, `completed`
  // changes no state.
  if (completed && (client.state === 'NEW' || client.state === 'NOT_COMPLETED')) {
    // Approval needs approveClient because the portfolios must follow; other outcomes concern the
    // client's state only.
    if (profile.overrides.afterRegistration === 'APPROVED') approveClient(account)
    else client.state = profile.overrides.afterRegistration
  }
  return client
}

/**
 * The two are recorded differently: ISA clears the flag that asks for a signature, while SIPP
 * stores the world's present time, so signing it again replaces the earlier one.
 */
const signDeclaration = ({ world, account, ...call }: Call) => {
  const { declaration } = readBody(call, z.object({ declaration: z.enum(['ISA', 'SIPP']) }))
  if (declaration === 'ISA') account.client.should_sign_isa_declaration = false
  else account.client.agreed_with_sipp_declaration = world.now()
}

export const clientRoutes = [
  route('POST', '/client/', signUp, { open: true, answer: NewClient }),
  route('GET', '/client/', ({ account }) => account.client, { answer: Client }),
  route('PATCH', '/client/', changeClient, { answer: Client }),
  route('POST', '/client/declaration/sign/', signDeclaration),
]
