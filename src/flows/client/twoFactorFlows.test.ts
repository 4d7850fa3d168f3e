/*
 * Asks the tables of the two-factor and phone journeys for their next step and compares it with
 * the expected one. A flow is found by its name, and then answers either one screen's report or
 * its start. The steps are only compared and never performed, so no navigator is mounted. State
 * matters to the last test alone, which builds it from actions.
 */
import type { FlowEvent, FlowName, FlowScreen } from '@/services'
import type { AuthFactor, FlowParameters } from '@/store'
import { AuthActions, ClientActions, stateAfter } from '@/store'
import { aClient } from '@/testing'
import { answerReport, answerStart } from '../engine/createFlow'
import type { Step } from '../engine/steps'
import { back, completeOn, open, start } from '../engine/steps'
import { findFlow } from '../findFlow'
import { toLoginSettings } from './toLoginSettings'

/**
 * Looks at the flow's `everywhere` answers first, then at the screen's own, then at
 * `otherScreens`. If none applies the answer is `{ do: 'stay' }`, so an entry missing from a table
 * shows up as a mismatch.
 */
const answer = (name: FlowName, screen: FlowScreen, event: FlowEvent, parameters: FlowParameters = {}) =>
  answerReport(findFlow(name)!, screen, { parameters, state: stateAfter(), event })

// The two steps are what follows a confirmed code and what follows a cancel. They are equal for
// 'client-edit-phone' because no `startScreen` is given here; with 'PersonalInfoScreen' as
// `startScreen`, a case further down lands there instead.
test.each<[FlowName, Step, Step]>([
  ['client-setup2FA-v2', open('CompleteTwoFactorScreen'), open('MandatoryScreen')],
  ['client-setup2FA-v3', open('CompleteTwoFactorScreen'), toLoginSettings],
  ['client-edit-phone', completeOn('Entities', 'PhoneScreen'), completeOn('Entities', 'PhoneScreen')],
  ['client-logout2FA', open('LogoutScreen'), open('LogoutWarningScreen')],
])(
  '%s confirms a phone only by its code, and asks for the password when told to',
  (name, confirmed, cancelled) => {
    expect(answer(name, 'SmsConfirmationScreen', 'next')).toEqual(confirmed)
    // The password alone confirms nothing: it leads on to the phone screen, and the code is still
    // to come.
    expect(answer(name, 'IdentityScreen', 'next')).toEqual(open('ConfirmPhoneScreen'))
    for (const screen of ['ConfirmPhoneScreen', 'SmsConfirmationScreen'] as const)
      expect(answer(name, screen, 'FAILED')).toEqual(open('IdentityScreen'))
    for (const screen of ['IdentityScreen', 'ConfirmPhoneScreen', 'SmsConfirmationScreen'] as const)
      expect(answer(name, screen, 'cancel')).toEqual(cancelled)
  },
)

/**
 * Makes VerifyTwoFactorScreen start the setup journey, where 'ENABLED' opens
 * CompleteTwoFactorScreen.
 */
const needsPhone = { twoFactorState: 'SMS_REQUIRED' }

test.each<[FlowName, FlowScreen, FlowEvent, FlowParameters, Step]>([
  [
    'client-activate2FA',
    'VerifyTwoFactorScreen',
    'next',
    needsPhone,
    start({ flowName: 'client-setup2FA-v2' }),
  ],
  [
    'client-activate2FA',
    'VerifyTwoFactorScreen',
    'next',
    { twoFactorState: 'ENABLED' },
    open('CompleteTwoFactorScreen'),
  ],
  ['client-activate2FA', 'Setup2FAMailScreen', 'next', {}, open('CheckYourInboxScreen')],
  [
    'client-activate2FA',
    'CheckYourInboxScreen',
    'cancel',
    { startScreen: 'DashboardScreen' },
    completeOn('Main', 'DashboardScreen'),
  ],
  [
    'client-edit-phone',
    'SmsConfirmationScreen',
    'next',
    { startScreen: 'PersonalInfoScreen' },
    completeOn('Entities', 'PersonalInfoScreen'),
  ],
  ['client-setup2FA-v2', 'CompleteTwoFactorScreen', 'next', {}, toLoginSettings],
  ['client-setup2FA-v2', 'MandatoryScreen', 'skip', {}, toLoginSettings],
  ['client-setup2FA-v3', 'RecoveryMethodScreen', 'next', {}, toLoginSettings],
  ['client-disable2FA', 'DisableTwoFactorScreen', 'cancel', {}, toLoginSettings],
  ['client-logout2FA', 'LogoutTwoFactorScreen', 'back', {}, back],
  ['client-logout2FA', 'RecoveryCodeScreen', 'next', {}, open('LogoutScreen')],
  [
    'client-logout2FA',
    'RecoveryMethodScreen',
    'cancel',
    { recoveryMethod: 'SMS' },
    open('LogoutWarningScreen'),
  ],
  ['client-logout2FA', 'LogoutWarningScreen', 'back', {}, back],
  ['client-logout2FA', 'LogoutWarningScreen', 'skip', {}, completeOn('Main', 'MoreScreen')],
])('%s: %s reports %s with %j', (name, screen, event, parameters, step) => {
  expect(answer(name, screen, event, parameters)).toEqual(step)
})

// Only a list with 'RECOVERY_CODE' changes the first step. An undefined list counts as one without
// it.
test.each<[AuthFactor[] | undefined, Step]>([
  [['PUSH'], open('RecoveryMethodScreen')],
  [undefined, open('RecoveryMethodScreen')],
  [['PUSH', 'RECOVERY_CODE'], open('LogoutTwoFactorScreen')],
])('before a logout with the factors %j', (authFactors, step) => {
  const state = stateAfter(
    ClientActions.setClient({ client: aClient({ tfa: 'ENABLED' }) }),
    AuthActions.setAuthFactors({ authFactors }),
  )
  // Nothing has been reported before a start, hence the empty event.
  expect(answerStart(findFlow('client-logout2FA')!, { parameters: {}, state, event: '' })).toEqual(step)
})
