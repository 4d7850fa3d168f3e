/*
 * Lets a test steer the platform from outside: start afresh, spoil answers, read what was asked,
 * end sessions, and decide or settle what would otherwise wait. Handlers that take a body pass it
 * through readControl first, so a malformed one is refused before anything changes. They all work
 * on the one world that comes with the call, and the rules added here are used up by takeRule as
 * requests arrive.
 */
import { z } from 'zod'
import { findSecurity } from '../find'
import type { Call, Route } from '../http'
import { OUTSIDE_API, refuse, route } from '../http'
import { makeWorld } from '../makeWorld'
import { findBankRequest } from '../money/bankPage'
import { decideRequest } from '../money/bankRequests'
import { settleMoney } from '../money/settle'
import { finishReports } from '../profile/reports'
import type { World } from '../world'
import { accountOf, clientControls } from './clients'
import { readControl } from './readControl'
import { matchesPath } from './rules'
import { PlatformState, Reset, Rule } from './schemas'

const reset = (call: Call) => {
  const { world } = call
  const { origin, appUrl } = world
  const wishes = readControl(call, Reset)
  // Fills the existing object instead of making another, so whoever holds a reference to the world
  // sees the new data. The origin and app URL are carried over, since the address does not change
  // with a reset.
  Object.assign(world, makeWorld({ origin, appUrl, ...wishes }))
  return { today: world.today }
}

const addRule = (call: Call) => {
  const rule = readControl(call, Rule)
  // used counts the requests a rule has answered; takeRule raises it and passes over the rule once
  // its times are reached.
  call.world.control.rules.push({ rule, used: 0 })
  return rule
}

/**
 * Only the rules go. Answers that are already held back stay in held until they are released.
 */
const removeRules = ({ world }: Call) => {
  world.control.rules = []
}

/** What was held back goes out, and the rules stay. */
const releaseAnswers = ({ world }: Call) => {
  for (const release of world.control.held) release()
}

/**
 * Each filter is optional, and a request must meet all that are given. The path also stands in as
 * the API path, because matchesPath would otherwise turn down patterns that begin with a wildcard.
 * since is compared as text, so it needs the format of the recorded times; an equal time is
 * included.
 */
const listRequests = ({ world, query }: Call) => {
  const method = query.get('method')?.toUpperCase()
  const pattern = query.get('path')
  const since = query.get('since')
  return world.control.requests.filter(
    ({ path, ...request }) =>
      (!method || request.method === method) &&
      (!pattern || matchesPath(pattern, { path, apiPath: path })) &&
      (!since || request.time >= since),
  )
}

const forgetRequests = ({ world }: Call) => {
  world.control.requests = []
}

/**
 * Without an email the sessions of all clients are affected. Refresh tokens survive unless refresh
 * is true, and the answer counts the sessions matched, even those that had no tokens left.
 */
const expire = (call: Call) => {
  const { world } = call
  const wanted = readControl(call, z.strictObject({ email: z.string(), refresh: z.boolean() }).partial())
  const account = wanted.email === undefined ? null : accountOf(world, wanted.email)
  const sessions = world.sessions.filter(({ accountId }) => !account || accountId === account.client.id)
  for (const session of sessions) {
    session.accessTokens.clear()
    if (wanted.refresh) session.refreshTokens.clear()
  }
  return { sessions: sessions.length }
}

const platformState = ({ securities, catalogue }: World) => ({
  flags: catalogue.flags,
  options: catalogue.options,
  securities: Object.fromEntries(securities.map((security) => [security.id, security])),
  is_holiday: catalogue.isHoliday,
  lowest_build: catalogue.lowestBuild,
})

const changePlatform = (call: Call) => {
  const { world } = call
  const { catalogue } = world
  const state = readControl(call, PlatformState)
  // All securities are looked up before any is changed, so one unknown id refuses the whole call
  // and leaves the platform as it was.
  const changes = Object.entries(state.securities ?? {}).map(([id, values]) => {
    const security = findSecurity(world, Number(id))
    if (!security) throw refuse(`There is no ETF ${id}`)
    return { security, values }
  })
  for (const { security, values } of changes) Object.assign(security, values)
  Object.assign(catalogue.flags, state.flags)
  Object.assign(catalogue.options, state.options)
  // With ?? a false still counts as sent, so a holiday can be switched off again.
  catalogue.isHoliday = state.is_holiday ?? catalogue.isHoliday
  catalogue.lowestBuild = state.lowest_build ?? catalogue.lowestBuild
  return platformState(world)
}

const Decision = z.strictObject({
  approve: z.boolean(),
  id: z.int().optional(),
  awaiting: z.boolean().optional(),
})

const decideBank = (call: Call) => {
  const { world } = call
  const { id, ...decision } = readControl(call, Decision)
  // Takes the open request with the highest id unless one is named: with 3, 7 and 5 undecided, 7
  // is decided. Requests that already have a decision are left out, even when named.
  const open = world.accounts
    .flatMap(({ money }) => money.bankRequests)
    .filter((request) => !request.decision && (id === undefined || request.id === id))
    .sort((a, b) => b.id - a.id)
  // The flattened list has lost the account each request belongs to, so the request is looked up
  // again together with it.
  const found = open[0] && findBankRequest(world, open[0].id)
  if (!found) throw refuse('No such bank page is open')
  decideRequest(world, found.account, found.request, decision)
  return { return_uri: found.request.returnUri }
}

const settle = (call: Call) => {
  const { email } = readControl(call, z.strictObject({ email: z.string() }))
  const account = accountOf(call.world, email)
  settleMoney(call.world, account)
  finishReports(account)
  return { email: account.client.email }
}

/**
 * Puts the common prefix before the path, so reset is reached at /__control/reset, and marks the
 * route as outside the API.
 */
const control = (method: Route['method'], path: string, handler: Route['handler']) =>
  route(method, `/__control/${path}`, handler, OUTSIDE_API)

/** Only the local platform has these. They need no token and are never recorded. */
export const controlRoutes: Route[] = [
  ...clientControls,
  control('POST', 'reset', reset),
  control('POST', 'rules', addRule),
  control('DELETE', 'rules', removeRules),
  control('POST', 'release', releaseAnswers),
  control('GET', 'requests', listRequests),
  control('DELETE', 'requests', forgetRequests),
  control('POST', 'expire', expire),
  control('GET', 'platform', ({ world }) => platformState(world)),
  control('PATCH', 'platform', changePlatform),
  control('POST', 'bank', decideBank),
  control('POST', 'settle', settle),
]
