/*
 * Brings a new store into a given state by dispatching actions, draws `useAppLock` once and checks
 * which reasons lock the app. The table compares the names of all reasons that hold, so one too
 * many fails as well as one missing. Biometrics have a test of their own, as they need a phone
 * that offers them.
 */
import type { UnknownAction } from '@reduxjs/toolkit'
import { configureStore } from '@reduxjs/toolkit'
import { renderHook } from '@testing-library/react-native'
import type { Client } from '@/api'
import { BiometricAuthService } from '@/services'
import type { AppStore } from '@/store'
import { AppActions, AuthActions, ClientActions, DictionaryActions, NetworkActions, reducers } from '@/store'
import { aClient, withStore } from '@/testing'
import type { AppLock } from './useAppLock'
import { useAppLock } from './useAppLock'

/**
 * Built from the reducers alone, so the state is what the actions make of it, in their order.
 */
const decide = (...actions: UnknownAction[]): AppLock => {
  const store = configureStore({ reducer: reducers }) as AppStore
  for (const action of actions) store.dispatch(action)
  return renderHook(() => useAppLock(), { wrapper: withStore(store) }).result.current
}

const signedIn = AuthActions.loginSuccess({ scope: 'fully_authorised' })
const loaded = NetworkActions.setDataLoaded(true)
const versions = { terms: '4', risk_disclosure: '2', privacy_policy: '9' }
/**
 * By default the client has agreed to terms 4, which equals the version '4'. With 3 a signature is
 * due, as 3 < 4; a 0 means never agreed, and nobody is asked.
 */
const client = (fields: Partial<Client>) => [
  DictionaryActions.setDictionary({ options: { versions } }),
  ClientActions.setClient({ client: aClient({ agreed_with_terms: 4, ...fields }) }),
]

/** The reasons that hold, in words. */
const reasons = ({ isDataLoaded: _, isAppLockVisible, ...lock }: AppLock) => {
  // `isDataLoaded` is left out above, as it is no reason. While the first load runs,
  // 'isAppLockVisible' therefore stands alone.
  const names = Object.entries(lock).flatMap(([name, holds]) => (holds ? [name] : []))
  return isAppLockVisible ? ['isAppLockVisible', ...names] : names
}

test.each<[string, UnknownAction[], string[]]>([
  ['a visitor', [], []],
  ['a visitor in the background', [AppActions.setBackground(true)], ['isAppLockVisible', 'isBackground']],
  ['the first load runs', [signedIn], ['isAppLockVisible']],
  ['all is loaded', [signedIn, loaded], []],
  ['locked', [signedIn, loaded, AppActions.lock()], ['isAppLockVisible', 'isPinUnlockNeeded']],
  ['a lock left over from the last client', [loaded, AppActions.lock()], []],
  [
    'a passcode is due',
    [signedIn, loaded, AppActions.setPinSetup(true)],
    ['isAppLockVisible', 'isPinSetupNeeded'],
  ],
  [
    'a build too old, also for visitors',
    [AppActions.setMinimalBuildNumber({ minimalBuildNumber: '2' })],
    ['isAppLockVisible', 'isAppDeprecated'],
  ],
  ['a lowest build that is no number', [AppActions.setMinimalBuildNumber({ minimalBuildNumber: 'x' })], []],
  [
    'a retired API',
    [AppActions.setAPIVersionDeprecated({ deprecated: true })],
    ['isAppLockVisible', 'isAPIDeprecated'],
  ],
  [
    'new terms',
    [signedIn, loaded, ...client({ agreed_with_terms: 3 })],
    ['isAppLockVisible', 'isAgreementSignNeeded'],
  ],
  [
    'a new risk disclosure',
    [signedIn, loaded, ...client({ agreed_with_risk_disclosure: 1 })],
    ['isAppLockVisible', 'isAgreementSignNeeded'],
  ],
  ['a new privacy policy', [signedIn, loaded, ...client({ agreed_with_privacy_policy: 1 })], []],
  ['terms never agreed to', [signedIn, loaded, ...client({ agreed_with_terms: 0 })], []],
  [
    'new terms during the registration',
    [signedIn, loaded, ...client({ agreed_with_terms: 3, state: 'NEW' })],
    [],
  ],
])('%s', (_name, actions, expected) => {
  expect(reasons(decide(...actions))).toEqual(expected)
})

test('biometrics are offered once, where the phone has them', () => {
  // The table above runs without this, which is why being signed in and loaded gives no reason
  // there.
  jest.spyOn(BiometricAuthService, 'getBiometric').mockReturnValue({ type: 'FACE', label: 'Face' })
  expect(decide(signedIn, loaded).isBiometricSetupNeeded).toBe(true)
  // A false is an answer too: only `undefined` leads to the offer.
  expect(decide(signedIn, loaded, AppActions.setIsBiometricEnabled(false)).isAppLockVisible).toBe(false)
})
