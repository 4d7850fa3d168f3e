/*
 * Checks which steps the second part of a login answers with, without rendering a screen. Each
 * journey gets its state from store actions; answerStart then asks the flow for its first step,
 * and answerReport for the step after a screen's report.
 */
import type { AuthRoutes, FlowScreen } from '@/services'
import { loginPage } from '@/services'
import type { AuthFactor } from '@/store'
import { AuthActions, stateAfter } from '@/store'
import { answerReport, answerStart } from '../engine/createFlow'
import { dispatch, end, inOrder, resetTo } from '../engine/steps'
import { twoFactorLoginFlow as flow } from './twoFactorLoginFlow'

const having = (authFactors: AuthFactor[], scope = '2fa_needed') => ({
  parameters: {},
  event: 'next' as const,
  state: stateAfter(AuthActions.loginSuccess({ scope }), AuthActions.setAuthFactors({ authFactors })),
})

// The order in the list doesn't matter: PUSH goes before SMS and SMS before the recovery code,
// though the first row names the code first.
test.each<[AuthFactor[], keyof AuthRoutes]>([
  [['RECOVERY_CODE', 'SMS', 'PUSH'], 'CheckPushStatusScreen'],
  [['RECOVERY_CODE', 'SMS'], 'SmsConfirmationScreen'],
  [['RECOVERY_CODE'], 'EnterRecoveryCodeScreen'],
  [[], 'AccessDeniedScreen'],
])('with %j it begins on %s alone', (factors, name) => {
  expect(answerStart(flow, having(factors))).toEqual({
    do: 'reset',
    stack: [{ root: 'Auth', screens: [{ name }] }],
  })
})

test.each<[FlowScreen, AuthFactor[], keyof AuthRoutes]>([
  ['CheckPushStatusScreen', ['PUSH', 'RECOVERY_CODE', 'SMS'], 'SmsCodeScreen'],
  ['CheckPushStatusScreen', ['PUSH', 'RECOVERY_CODE'], 'EnterRecoveryCodeScreen'],
  ['CheckPushStatusScreen', ['PUSH'], 'AccessDeniedScreen'],
  ['SmsConfirmationScreen', ['SMS', 'RECOVERY_CODE'], 'EnterRecoveryCodeScreen'],
  ['SmsConfirmationScreen', ['SMS'], 'NotReceiveCodeScreen'],
])('another way from %s with %j is %s', (from, factors, screen) => {
  expect(answerReport(flow, from, having(factors))).toEqual({ do: 'open', root: 'Auth', screen })
})

// Neither scope asks for a second factor, so the start cancels. Only the first counts as signed
// in; with the empty one a logout would wait for the next client.
test.each([
  ['2fa_enable_needed', dispatch(AuthActions.logout())],
  ['', end],
])('with the scope "%s" it returns to the login, and signs out whoever is there', (scope, last) => {
  expect(answerStart(flow, having(['PUSH'], scope))).toEqual(inOrder(resetTo(loginPage), last))
})
