import { z } from 'zod'
import { LoginRequest } from '../../src/api/records/client'
import { PushStatus } from '../../src/api/records/twoFactor'
import type { Call } from '../http'
import { notFound, readBody, refuse, route } from '../http'
import { openPushRequest } from './factors'
import { FULL_SCOPE, raiseScope } from './sessions'

const getStatus = ({ account, session }: Call) => {
  if (!session.push) throw notFound()
  const state = account.profile.overrides.push ?? session.push.state
  if (state === 'WAITING') return { state: 'RUNNING' }
  if (state === 'DENIED') return { state }
  raiseScope(session)
  return { state, scope: session.scope }
}

/** A sign-in of the same client elsewhere that waits for a word from this one. */
const waitingPush = ({ world, session }: Call) =>
  session.scope === FULL_SCOPE
    ? world.sessions.find(
        (each) =>
          each.accountId === session.accountId &&
          each !== session &&
          each.scope !== FULL_SCOPE &&
          each.push?.state === 'WAITING',
      )?.push
    : undefined

const getRequest = (call: Call): LoginRequest | Record<string, never> => {
  const { loginRequest } = call.account.profile.overrides
  if (loginRequest) return loginRequest
  const push = waitingPush(call)
  if (!push) return {}
  return {
    token: push.token,
    action: 'LOGIN',
    device_type: 'browser',
    ip: '127.0.0.1',
    location: 'London, United Kingdom',
  }
}

const Word = z.object({ key: z.string(), action: z.enum(['allow', 'deny']) })

const answerRequest = (call: Call) => {
  const { key, action } = readBody(call, Word)
  const { overrides } = call.account.profile
  const push = waitingPush(call)
  if (overrides.loginRequest?.token === key) overrides.loginRequest = null
  else if (push?.token === key) push.state = action === 'allow' ? 'ALLOWED' : 'DENIED'
  else throw refuse('expired')
}

export const pushRequestRoutes = [
  route('GET', '/oauth/2fa/status/', getStatus, {
    anyScope: true,
    answer: PushStatus,
  }),
  route('POST', '/oauth/2fa/resend/', ({ world, session }) => openPushRequest(world, session), {
    anyScope: true,
  }),
  route('GET', '/oauth/2fa/requests/', getRequest, {
    anyScope: true,
    answer: z.union([LoginRequest, z.object({}).strict()]),
  }),
  route('POST', '/oauth/2fa/auth/', answerRequest, { anyScope: true }),
]
