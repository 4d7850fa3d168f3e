/*
 * Shows and changes the state of one client, found by email, for tests. A PATCH is checked against
 * ClientState, then written to the client, the owner, the profile and the money in that order, and
 * fields that are absent stay as they were. Both routes answer through stateOf, so a change is
 * answered with the full state after it.
 */
import { findAccount } from '../find'
import type { Call } from '../http'
import { OUTSIDE_API, refuse, route } from '../http'
import { allowancesOf } from '../money/allowances'
import { portfolioRecord } from '../money/figures'
import { approveClient } from '../profile/clients'
import type { Account, World } from '../world'
import { readControl } from './readControl'
import { ClientState } from './schemas'
import { setBankAccount, setOrder, setPortfolio } from './setMoney'

/**
 * Ids become the text keys of an object, the form in which a PATCH names its records. Of two
 * records with the same id the later one wins.
 */
const byId = <Value>(records: Value[], idOf: (record: Value) => number) =>
  Object.fromEntries(records.map((record) => [idOf(record), record]))

/**
 * Client overrides lie on top of the common values: the catalogue's flags come first, and each
 * check passes unless it is overridden. With only bank set to fail, identity and documents still
 * show pass.
 */
const stateOf = (world: World, account: Account): ClientState => {
  const { client, contacts, profile, money } = account
  const { overrides } = profile
  return {
    client,
    owner: contacts[0],
    flags: { ...world.catalogue.flags, ...overrides.flags },
    hints: profile.hints,
    allowances: allowancesOf(world, account),
    portfolios: byId(
      money.portfolios.map((portfolio) => portfolioRecord(world, account, portfolio)),
      ({ id }) => id,
    ),
    orders: byId(
      money.orders.map(({ record }) => record),
      ({ id }) => id,
    ),
    bank_accounts: byId(
      money.bankAccounts.map(({ record }) => record),
      ({ id }) => id,
    ),
    panels: overrides.panels,
    own_panels: profile.ownPanels,
    checks: { identity: 'pass', documents: 'pass', bank: 'pass', ...overrides.checks },
    photo_fault: overrides.photoFault,
    after_registration: overrides.afterRegistration,
    second_auth_factors: overrides.secondFactors,
    login_scope: overrides.loginScope,
    push: overrides.push ?? 'WAITING',
    login_request: overrides.loginRequest,
  }
}

export const accountOf = (world: World, email: string): Account => {
  const account = findAccount(world, email)
  if (!account) throw refuse(`There is no client ${email}`)
  return account
}

/**
 * Flags, hints, panels and checks are merged key by key, so one key can change without sending the
 * rest.
 */
const setProfile = ({ profile }: Account, state: ClientState) => {
  const { overrides } = profile
  Object.assign(profile.hints, state.hints)
  // Replaces the whole list. An empty array is truthy, so sending [] leaves the client with no
  // panels of their own.
  if (state.own_panels) profile.ownPanels = state.own_panels
  Object.assign(overrides.flags, state.flags)
  Object.assign(overrides.panels, state.panels)
  Object.assign(overrides.checks, state.checks)
  // Null is a value of its own for this field and the others compared with undefined, so a
  // truthiness check would lose it.
  if (state.photo_fault !== undefined) overrides.photoFault = state.photo_fault
  if (state.after_registration) overrides.afterRegistration = state.after_registration
  if (state.second_auth_factors !== undefined) overrides.secondFactors = state.second_auth_factors
  if (state.login_scope !== undefined) overrides.loginScope = state.login_scope
  if (state.push) overrides.push = state.push
  if (state.login_request !== undefined) overrides.loginRequest = state.login_request
}

const setMoney = (world: World, account: Account, state: ClientState) => {
  const { setAllowances } = account.money
  const { isa, sipp } = state.allowances ?? {}
  // Merged with what was set earlier, so sending one figure of an allowance keeps the others
  // already set.
  if (isa) setAllowances.isa = { ...setAllowances.isa, ...isa }
  if (sipp) setAllowances.sipp = { ...setAllowances.sipp, ...sipp }
  // The keys are texts and the setters look for numeric ids, hence Number. A null among the bank
  // accounts or orders is passed on and means removal.
  for (const [id, values] of Object.entries(state.bank_accounts ?? {})) {
    setBankAccount(world, account, Number(id), values)
  }
  for (const [id, values] of Object.entries(state.portfolios ?? {})) {
    setPortfolio(world, account, Number(id), values)
  }
  for (const [id, record] of Object.entries(state.orders ?? {})) setOrder(account, Number(id), record)
}

/**
 * An unknown client, an invalid body and owner values for a client without contacts are all
 * refused before the first assignment.
 */
const changeClient = (call: Call) => {
  const { world, params } = call
  const account = accountOf(world, params.email ?? '')
  const state = readControl(call, ClientState)
  const owner = account.contacts[0]
  if (state.owner && !owner) throw refuse('owner: this client has none yet')
  Object.assign(account.client, state.client)
  // Looks at the state sent in this call, not at the client's own, so a later change of something
  // else does not approve the client again.
  if (state.client?.state === 'APPROVED') approveClient(account)
  if (owner) Object.assign(owner, state.owner)
  setProfile(account, state)
  setMoney(world, account, state)
  return stateOf(world, account)
}

export const clientControls = [
  route(
    'GET',
    '/__control/clients/:email',
    ({ world, params }) => stateOf(world, accountOf(world, params.email ?? '')),
    OUTSIDE_API,
  ),
  route('PATCH', '/__control/clients/:email', changeClient, OUTSIDE_API),
]
