import { z } from 'zod'
import { AuthFactors, TwoFactorDetails, TwoFactorSetup } from '../../src/api/records/twoFactor'
import { findOwner } from '../find'
import type { Call } from '../http'
import { readBody, refuse, route } from '../http'
import { enableFactor, factorsOf } from './factors'
import { checkPassword } from './passwords'

const getDetails = ({ account: { client, contacts } }: Call) => {
  const owner = findOwner({ contacts })
  const phone = client.phone ?? owner?.phone
  const isOwnersNew = client.phone === owner?.phone && !owner?.phone_verified
  return phone ? { phone, phone_verified: client.phone !== null && !isOwnersNew } : {}
}

const listFactors = ({ account }: Call) => {
  const factors = factorsOf(account)
  return factors.length ? { second_auth_factors: factors } : {}
}

const SetUp = z.union([
  z.object({ factor: z.literal('PUSH'), token: z.string(), action: z.literal('enable') }),
  z.object({ password: z.string(), action: z.enum(['enable', 'disable']) }),
])

/** Sets up two-factor by the link of the set-up mail, or changes it with the password. */
const setUp = (call: Call) => {
  const { account, session } = call
  const { client, profile } = account
  const wanted = readBody(call, SetUp)
  if ('token' in wanted) {
    if (wanted.token !== `setup-${client.id}`) throw refuse('This link has expired')
    enableFactor(account, 'PUSH', session)
    return
  }
  checkPassword(account, wanted.password, 'wrong_password')
  if (wanted.action === 'disable') {
    client.tfa = 'DISABLED'
    profile.factors = []
    profile.phrase = null
    return { state: client.tfa }
  }
  if (!session.phoneVerified) return { state: 'SMS_REQUIRED' }
  enableFactor(account, 'SMS', session)
  return { state: client.tfa }
}

/** No mail leaves this computer: the platform's front page shows the link. */
const mailSetUpLink = ({ account }: Call) => {
  account.profile.isSetUpMailed = true
}

export const twoFactorRoutes = [
  route('GET', '/oauth/2fa/auth_factors/', listFactors, { anyScope: true, answer: AuthFactors }),
  route('GET', '/oauth/2fa/details/', getDetails, {
    anyScope: true,
    answer: TwoFactorDetails,
  }),
  route('POST', '/oauth/2fa/setup/', setUp, {
    anyScope: true,
    answer: TwoFactorSetup,
  }),
  route('POST', '/oauth/2fa/setup/email/', mailSetUpLink, { anyScope: true }),
]
