/*
 * Checks the first question after a sign-in and after a sign-up, comparing steps only. Where
 * nothing comes before the push question, both flows must answer exactly what askForPushes(end)
 * gives.
 */
import type { AuthFactor } from '@/store'
import { AuthActions, ClientActions, NotificationActions, stateAfter } from '@/store'
import { aClient } from '@/testing'
import { answerStart } from '../engine/createFlow'
import type { Step } from '../engine/steps'
import { end, open } from '../engine/steps'
import { askForPushes } from '../parts/consentPart'
import { afterLoginFlow } from './afterLoginFlow'
import { newClientFlow } from './newClientFlow'

const after = (...actions: Parameters<typeof stateAfter>) => ({
  parameters: {},
  state: stateAfter(...actions),
  event: '' as const,
})

// The recovery phrase needs both conditions: two-factor enabled and exactly one factor. The other
// rows each break one of them.
test.each<['ENABLED' | 'DISABLED', AuthFactor[], Step]>([
  ['ENABLED', ['PUSH'], open('RecoveryCodeScreen')],
  ['ENABLED', ['PUSH', 'SMS'], askForPushes(end)],
  ['DISABLED', ['PUSH'], askForPushes(end)],
])('after a sign-in with two-factor %s and %j', (tfa, authFactors, step) => {
  const journey = after(
    ClientActions.setClient({ client: aClient({ tfa }) }),
    AuthActions.setAuthFactors({ authFactors }),
  )
  expect(answerStart(afterLoginFlow, journey)).toEqual(step)
})

test('a newcomer who has agreed to offers is not asked again, though the platform may not know it yet', () => {
  const noted = after(NotificationActions.setNotification({ type: 'PROMO', enabled: true }))
  // Consent counts from either source: the stored notification, or the parameter alone while the
  // store has none.
  for (const journey of [noted, { ...after(), parameters: { isPromoAgreed: true } }])
    expect(answerStart(newClientFlow, journey)).toEqual(askForPushes(end))
})
