/*
 * Runs the two-factor hooks against the app and store from setUpApp, and checks what they conclude
 * when an answer is refused, late or lost. Tests spoil answers with rules, press through
 * openScreen, then compare the result with the toasts, the store and the requests sent. Many press
 * twice: the second press has to find out how the first one ended instead of sending the change
 * again.
 */
import { act, renderHook } from '@testing-library/react-native'
import { Auth2FAApi, TokenService } from '@/api'
import { NotificationService } from '@/services'
import type { AuthFactor } from '@/store'
import { AuthActions, ClientActions, getClient, learn, loadClient, risksLockout } from '@/store'
import { later, setUpApp, withStore } from '@/testing'
import { useRecoveryCodeIO } from '../auth/useRecoveryCodeIO'
import { useSetup2FA } from '../client/useSetup2FA'
import { usePhoneCodeIO } from './usePhoneCodeIO'
import { useSetupLinkIO } from './useSetupLinkIO'
import { useTwoFactorReload } from './useTwoFactorReload'

const password = 'Password123'
/**
 * The empty implementation keeps toasts from being shown; their calls are still recorded.
 */
const showError = jest.spyOn(NotificationService, 'showError').mockImplementation()
const app = setUpApp()

beforeEach(async () => {
  await app.reset()
  await TokenService.login('ben@example.com', password)
  showError.mockClear()
})

/** Draws a screen that stays open, and gives a function that presses something on it. */
const openScreen = <Hook,>(useHook: () => Hook) => {
  // Drawn once for all presses, so whatever the hook keeps between two of them survives. Each
  // press reads result.current anew and gets the functions of the latest render.
  const { result } = renderHook(useHook, { wrapper: withStore(app.store) })
  return async <Result,>(press: (hook: Hook) => Promise<Result>) => {
    let outcome: Result | undefined
    await act(async () => {
      outcome = await press(result.current)
    })
    return outcome as Result
  }
}

/**
 * Status 0 stands for no answer. By default the platform still makes the change, unseen by the
 * app; with carryOut false the request never arrives.
 */
const lose = (path: string, carryOut = true) => app.addRule({ path, status: 0, carryOut })
const failLook = () => app.addRule({ path: '/contacts/', status: 0 })
const countSent = async (path: string) =>
  (await app.readRequests()).filter((each) => each.path === path).length
const getToasts = () => showError.mock.calls.map(([text]) => text)
const getTwoFactor = () => getClient(app.store.getState()).tfa
/**
 * Calls the platform directly, past the hooks, so the store has to be brought in line by hand.
 */
const switchOn = async () => {
  await Auth2FAApi.setup({ factor: 'PUSH', token: 'setup-2', action: 'enable' })
  app.store.dispatch(ClientActions.setTwoFactor({ state: 'ENABLED' }))
  app.store.dispatch(AuthActions.setAuthFactors({ authFactors: ['PUSH'] }))
}

test('a switch whose answer and look are lost is not switched back by the next press', async () => {
  await switchOn()
  // switchOn has used the set-up path itself, so its request is removed before the count below.
  await app.takeRequests()
  const press = openScreen(useSetup2FA)
  await lose('/oauth/2fa/setup/')
  await failLook()
  expect((await press((hook) => hook.setup2FA(password))).error).toBeDefined()
  expect(getToasts()).toEqual(['Something went wrong'])
  expect(getTwoFactor()).toBe('DISABLED')
  // The unsettled change is remembered between presses, but the password must not be kept with it.
  expect(JSON.stringify(app.store.getState())).not.toContain(password)

  // Sending again would switch two-factor back on. The second press reports the first one's
  // outcome, and the count stays at 1.
  expect(await press((hook) => hook.setup2FA(password))).toEqual({ result: { state: 'DISABLED' } })
  expect(await countSent('/oauth/2fa/setup/')).toBe(1)
})

test('a switch that was made says nothing of new tokens that fail; a wrong password is told once', async () => {
  await switchOn()
  const press = openScreen(useSetup2FA)
  await press((hook) => hook.setup2FA('wrong'))
  // Planted after the wrong password: the switch goes through and what fails is the renewal of
  // tokens, which adds no toast to the one already shown.
  await app.addRule({ path: '/oauth/reauth/', status: 500, body: {} })
  expect((await press((hook) => hook.setup2FA(password))).result).toEqual({ state: 'DISABLED' })
  expect(getToasts()).toEqual(['Incorrect password'])
})

// Neither ending says that the password is wrong, so the general message is expected instead of
// "Incorrect password".
test.each([0, 500])('a password check that ends with %i says so', async (status) => {
  await app.addRule({ path: '/oauth/reauth/', status, body: {} })
  expect(await TokenService.identify(password)).toBe('')
  expect(getToasts()).toEqual(['Something went wrong'])
})

describe('a code without an answer', () => {
  const path = '/oauth/2fa/sms/auth/'
  // Ben's phone is confirmed already, so only the factors tell whether the code was accepted.
  const phone = '+447700900102'
  const openCodeScreen = async () => {
    await Auth2FAApi.confirmPhoneOnSetup(phone)
    const press = openScreen(() => usePhoneCodeIO({ phone, isSetup: true }))
    return async (code: string) => (await press((hook) => hook.confirmPhoneCodeIO(code))).ok
  }

  // Both codes reach the platform and both answers are lost. The look at the factors tells them
  // apart, as 123456 alone has switched one on.
  test.each([
    ['123456', true],
    ['000000', false],
  ])('%s counts as accepted: %s', async (code, isAccepted) => {
    const enter = await openCodeScreen()
    await lose(path)
    expect(await enter(code)).toBe(isAccepted)
    expect(getTwoFactor()).toBe(isAccepted ? 'ENABLED' : 'DISABLED')
  })

  test('is not sent again, to be called wrong, while nobody can tell', async () => {
    const enter = await openCodeScreen()
    await lose(path)
    await failLook()
    expect(await enter('123456')).toBe(false)
    expect(JSON.stringify(app.store.getState().unsettledChanges)).not.toContain('123456')
    // Accepted by a look, not by a second request. The platform has already used the code and
    // could refuse it now.
    expect(await enter('123456')).toBe(true)
    expect(await countSent(path)).toBe(1)
  })
})

describe('a phrase without an answer', () => {
  const path = '/oauth/2fa/recovery_codes/*/confirm/'
  const confirmNew = async () => {
    const press = openScreen(useRecoveryCodeIO)
    const { result } = await press((hook) => hook.generateRecoveryCodeIO())
    return (await press((hook) => hook.confirmRecoveryCodeIO(result!.id))).result === true
  }

  test('is found when it is the first, but not taken for one that was there before', async () => {
    await switchOn()
    await lose(path)
    expect(await confirmNew()).toBe(true)
    // The phrase confirmed above is still there, so finding one proves nothing about this request,
    // which never arrived.
    await lose(path, false)
    expect(await confirmNew()).toBe(false)
  })

  test('is not taken for an earlier one that has got through unseen', async () => {
    await switchOn()
    await lose(path)
    // Keeps the app from learning that the first phrase was confirmed. The second try then meets a
    // phrase it has never seen, and must not claim it as its own.
    await app.addRule({ path: '/oauth/2fa/auth_factors/', status: 0 })
    expect(await confirmNew()).toBe(false)
    await lose(path, false)
    expect(await confirmNew()).toBe(false)
  })
})

test('a code that is accepted without a word needs no look', async () => {
  const phone = '+447700900102'
  await Auth2FAApi.confirmPhoneOnSetup(phone)
  await app.addRule({ path: '/oauth/2fa/sms/auth/', status: 200, text: '', carryOut: true })
  // With the look made to fail, a true result has to come from the 200 itself, although its body
  // is empty.
  await failLook()
  const press = openScreen(() => usePhoneCodeIO({ phone, isSetup: true }))
  expect((await press((hook) => hook.confirmPhoneCodeIO('123456'))).ok).toBe(true)
  expect(getTwoFactor()).toBe('ENABLED')
})

test.each<[string, AuthFactor[] | undefined, string]>([
  ['that was accepted stays on, though an older record', ['SMS'], 'ENABLED'],
  [
    'that was accepted stays on, though no list of factors has loaded and an older record',
    undefined,
    'ENABLED',
  ],
  ['that was switched off meanwhile stays off, as the record', [], 'DISABLED'],
])('a second factor %s calls it off', async (_, authFactors, state) => {
  // Undefined means that no list has loaded, whereas an empty list says that no factor is left.
  // Just the latter lets the record's DISABLED through.
  app.store.dispatch(AuthActions.setAuthFactors({ authFactors }))
  await openScreen(useTwoFactorReload)((reload) => reload())
  expect([getTwoFactor(), getClient(app.store.getState()).email]).toEqual([state, 'ben@example.com'])
})

describe('a set-up link', () => {
  const path = '/oauth/2fa/setup/'
  // Opens a new screen each time, so anything a second try knows of the first was kept outside the
  // component.
  const follow = (token: string) => openScreen(useSetupLinkIO)((hook) => hook.setup2FAIO(token))

  test.each([
    [400, { error: 'This link has expired' }, 'This link has expired'],
    [401, { error: 'This link has expired' }, 'This link has expired'],
    [400, { error: '' }, 'Something went wrong'],
  ])('that is refused with %i %j shows "%s"', async (status, body, message) => {
    await app.addRule({ path, status, body })
    await follow('setup-2')
    expect(getToasts()).toEqual([message])
    expect(getTwoFactor()).toBe('DISABLED')
  })

  test('that never arrives is not taken for the one of an earlier phone', async () => {
    await switchOn()
    // The factor of the earlier phone is there already and can't prove that this link worked, so
    // the try ends with an error.
    await lose(path, false)
    expect((await follow('setup-2')).error).toBeDefined()
    expect(getToasts()).toEqual(['Something went wrong'])
    expect(await later(10, () => follow('setup-2'))).toEqual({ result: { wasTwoFactorOff: false } })
  })

  test('whose answer is lost still knows that two-factor was off before it', async () => {
    await lose(path)
    await failLook()
    expect((await follow('setup-2')).error).toBeDefined()
    expect(JSON.stringify(app.store.getState())).not.toContain('setup-2')
    // Two-factor is on by now, so asking the platform afresh would give false. The true was noted
    // before the first try.
    expect(await follow('setup-2')).toEqual({ result: { wasTwoFactorOff: true } })
    expect(await countSent(path)).toBe(1)
  })

  test('has made this phone the only way in, whatever an older record says, until it is switched off', async () => {
    const { dispatch, getState } = app.store
    await dispatch(learn(['authFactors', 'client']))
    const older = getClient(getState())
    await follow('setup-2')
    // Plays a record that was asked for before the link and arrives after it. It must not hide
    // that this phone is now the only way in.
    dispatch(ClientActions.setClient({ client: older }))
    expect(risksLockout(getState())).toBe(true)

    await dispatch(loadClient())
    await openScreen(useSetup2FA)((hook) => hook.setup2FA(password))
    expect(risksLockout(getState())).toBe(false)
  })

  test('may have done so, though the record has come before its answer was lost', async () => {
    await app.store.dispatch(learn(['authFactors', 'client']))
    await app.hold(path, { status: 0 })
    const followed = follow('setup-2')
    // The record has to load while the link's request is under way, so the test waits until that
    // has left.
    await app.untilAsked(path)
    await app.store.dispatch(loadClient())
    // Planted before the release, because the look follows as soon as the answer is lost.
    await failLook()
    await app.release()
    await followed
    expect(risksLockout(app.store.getState())).toBe(true)
  })

  test.each([
    ['ben', 'setup-2', '/client/'],
    ['erin', 'setup-7', '/oauth/token/'],
  ])('may have left %s with this phone alone, when nobody can tell', async (name, token, lookPath) => {
    await TokenService.login(`${name}@example.com`, password)
    await app.store.dispatch(learn(['authFactors', 'client']))
    // Without a word about two-factor authentication it is off.
    const { tfa: _, ...client } = getClient(app.store.getState())
    app.store.dispatch(ClientActions.setClient({ client }))
    // Makes sure that the risk found at the end comes from the link and wasn't there before.
    expect(risksLockout(app.store.getState())).toBe(false)
    await lose(path)
    // Fails up to nine times, so that repeated looks don't get an answer either.
    await app.addRule({ path: lookPath, status: 0, times: 9 })
    expect((await follow(token)).error).toBeDefined()
    expect(risksLockout(app.store.getState())).toBe(true)
  })
})
