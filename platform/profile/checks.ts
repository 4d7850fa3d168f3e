/*
 * Plays the identity, document and bank-account checks by counting how often each is asked about.
 * The count lies in the client's profile under kind and subject, and the outcome comes from the
 * overrides. Status routes raise the count; starting a check again drops it, so the next question
 * finds it running.
 */
import { randomUUID } from 'node:crypto'
import { z } from 'zod'
import { Check } from '../../src/api/records/client'
import type { Id } from '../../src/api/records/common'
import { MINUTE } from '../days'
import { contactOf } from '../find'
import type { Call } from '../http'
import { route } from '../http'
import { bankAccountOf } from '../money/lookup'
import type { Account } from '../world'
import type { CheckKind } from './state'

/**
 * In milliseconds, since it is added to Date.now() when a token is made.
 */
const SDK_TOKEN_LIFE = 90 * MINUTE

/** Begins it anew when it ran before. `subject`: the contact or the bank account. */
export const beginCheck = ({ profile }: Account, kind: CheckKind, subject: Id) => {
  // For a check that was never asked about there is no key, and nothing changes.
  delete profile.checksAsked[`${kind} ${subject}`]
}

/** The outcome of a check, which is still in progress when asked about for the first time. */
const askCheck = ({ profile }: Account, kind: CheckKind, subject: Id): Check => {
  const key = `${kind} ${subject}`
  // For contact 41 and outcome "pass", the first call stores 1 and answers RUNNING, the second
  // stores 2 and answers complete. With "never" it stays RUNNING at any count.
  const asked = (profile.checksAsked[key] ?? 0) + 1
  profile.checksAsked[key] = asked
  const outcome = profile.overrides.checks[kind] ?? 'pass'
  if (asked === 1 || outcome === 'never') return { status: 'RUNNING', result: null }
  return { status: 'complete', result: outcome }
}

const askAboutContact = (kind: CheckKind) => (call: Call) => askCheck(call.account, kind, contactOf(call).id)

const askAboutBankAccount = ({ account, params }: Call) => {
  const record = bankAccountOf(account, params.id)
  const check = askCheck(account, 'bank', record.id)
  // Asking is what approves the account: the state changes in the same call that reports the pass,
  // at the earliest the second one. Another outcome leaves the state alone.
  if (check.result === 'pass') record.state = 'APPROVED'
  return check
}

/** Opens the identity-document service to this client's photos. */
const makeSdkToken = (call: Call) => {
  // The result is dropped: the token belongs to the client, not to the contact in the path.
  contactOf(call)
  const token = randomUUID()
  // Earlier tokens stay in the map, each with its own expiry.
  call.account.profile.sdkTokens.set(token, Date.now() + SDK_TOKEN_LIFE)
  return { token }
}

export const checkRoutes = [
  route('GET', '/id_check/identity/status/:id/', askAboutContact('identity'), { answer: Check }),
  route('POST', '/id_check/identity/generate_sdk_token/:id/', makeSdkToken, {
    answer: z.object({ token: z.string() }),
  }),
  route('POST', '/id_check/documents/start/:id/', (call) =>
    beginCheck(call.account, 'documents', contactOf(call).id),
  ),
  route('GET', '/id_check/documents/status/:id/', askAboutContact('documents'), { answer: Check }),
  route('GET', '/id-check/gbg-authentication-bank-account/status/:id/', askAboutBankAccount, {
    answer: Check,
  }),
]
