import { Scope } from '../../src/api/records/twoFactor'
import type { Call } from '../http'
import { invalid, Refusal, refuse, route } from '../http'
import { enableFactor, sendCode } from './factors'
import { checkPhone, setVerifiedPhone } from './phones'
import { raiseScope } from './sessions'

/** No message leaves this computer: the code is always the same. */
const CODE = '123456'
const MOST_WRONG_KEYS = 5
/** In seconds: when the app offers to send another code. */
const NEXT_CODE_AFTER = '30'

const sendToStoredPhone = ({ account }: Call) => {
  if (!account.client.phone) throw invalid('phone')
  sendCode(account, 'LOGIN', account.client.phone)
}

const sendForSetUp = ({ world, account, body }: Call) =>
  sendCode(account, 'SETUP', checkPhone(world, account, body.phone))

const sendForPhone = ({ world, account, body }: Call) =>
  sendCode(account, 'PHONE', checkPhone(world, account, body.phone))

/** Confirms whatever the last code was sent for. */
const enterCode = ({ account, session, body }: Call) => {
  const { sentCode } = account.profile
  if (!sentCode) throw refuse('expired')
  if (String(body.key) !== CODE) sentCode.wrongKeys += 1
  if (sentCode.wrongKeys >= MOST_WRONG_KEYS) {
    throw new Refusal(429, { error: 'too_many_invalid_keys' }, { 'Retry-After': NEXT_CODE_AFTER })
  }
  if (String(body.key) !== CODE) throw refuse('invalid_key')

  account.profile.sentCode = null
  if (sentCode.purpose === 'LOGIN') {
    raiseScope(session)
    return { scope: session.scope }
  }
  setVerifiedPhone(account, sentCode.phone)
  session.phoneVerified = true
  if (sentCode.purpose === 'SETUP') enableFactor(account, 'SMS', session)
  return {}
}

export const smsCodeRoutes = [
  route('POST', '/oauth/2fa/sms/send/', sendToStoredPhone, { anyScope: true }),
  route('POST', '/oauth/2fa/sms/auth/', enterCode, {
    anyScope: true,
    answer: Scope.partial(),
  }),
  route('POST', '/oauth/2fa/setup/phone_confirmation/', sendForSetUp, { anyScope: true }),
  route('POST', '/contacts/phone_confirmation/', sendForPhone),
]
