import { RecoveryLogin, RecoveryPhrase } from '../../src/api/records/twoFactor'
import type { Call } from '../http'
import { notFound, refuse, refuseWithText, route } from '../http'
import { enableFactor } from './factors'
import { raiseScope } from './sessions'

const WORDS = ['amber', 'birch', 'cedar', 'delta', 'ember', 'frost']

/** Each new phrase is the one before, rotated by a word. */
const offerPhrase = ({ world, account }: Call) => {
  const { offeredPhrases } = account.profile
  const turn = offeredPhrases.length % WORDS.length
  const phrase = { id: world.nextId(), raw: [...WORDS.slice(turn), ...WORDS.slice(0, turn)].join(' ') }
  offeredPhrases.push(phrase)
  return phrase
}

const offeredPhrase = ({ account, params }: Call) => {
  const phrase = account.profile.offeredPhrases.find(({ id }) => id === Number(params.id))
  if (!phrase) throw notFound()
  return phrase
}

const confirmPhrase = (call: Call) => {
  const phrase = offeredPhrase(call)
  if (call.account.client.tfa !== 'ENABLED') throw refuse('two_factor_disabled')
  call.account.profile.phrase = phrase
  enableFactor(call.account, 'RECOVERY_CODE')
}

const setUpWithPhrase = (call: Call) => {
  call.account.profile.phrase = offeredPhrase(call)
  enableFactor(call.account, 'RECOVERY_CODE', call.session)
}

const signInWithPhrase = ({ account, session, body }: Call) => {
  const { phrase } = account.profile
  if (!phrase || body.code !== phrase.raw) throw refuseWithText('invalid_code', 'Incorrect recovery phrase')
  raiseScope(session)
  return { ...phrase, scope: session.scope }
}

export const recoveryPhraseRoutes = [
  route('POST', '/oauth/2fa/recovery_codes/', offerPhrase, { anyScope: true, answer: RecoveryPhrase }),
  route('POST', '/oauth/2fa/recovery_codes/:id/confirm/', confirmPhrase, { anyScope: true }),
  route('POST', '/oauth/2fa/setup/recovery_codes/:id/confirm/', setUpWithPhrase, { anyScope: true }),
  route('POST', '/oauth/2fa/recovery_codes/auth/login/', signInWithPhrase, {
    anyScope: true,
    answer: RecoveryLogin.required(),
  }),
]
