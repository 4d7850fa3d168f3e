/*
 * Calls the app's own hooks while rules spoil single answers, then compares what the client is
 * told, what the store holds and what the platform holds. A table of changes is crossed with a
 * table of troubles; the tests after it cover cases in which a stale list, an earlier try or a
 * time limit matters. They share one app, which is reset and logged in before each test.
 */
import { act, renderHook } from '@testing-library/react-native'
import { BankAccountsApi, ClientApi, NotificationApi, PortfolioApi, TokenService } from '@/api'
import { NotificationService } from '@/services'
import {
  fetchFeaturesIO,
  getClient,
  getNominatedAccount,
  getNotifications,
  getPortfolioQuickStart,
} from '@/store'
import { setUpApp, watchRequests, withStore } from '@/testing'
import { useBankAccountIO } from './bankAccounts/useBankAccountIO'
import { useClientIO } from './client/useClientIO'
import { useContactIO } from './contacts/useContactIO'
import { useContactOperations } from './contacts/useContactOperations'
import { useNotificationIO } from './notifications/useNotificationIO'
import { usePortfolioMoneyIO } from './portfolios/usePortfolioMoneyIO'
import { usePortfolioPropertiesIO } from './portfolios/usePortfolioPropertiesIO'

const app = setUpApp()
const finishRequests = watchRequests()

const showError = jest.spyOn(NotificationService, 'showError')

/**
 * All hooks run in one component, so they work on the same store.
 */
const useHooks = () => ({
  ...useClientIO(),
  ...useContactIO(),
  ...useContactOperations(),
  ...useBankAccountIO(),
  ...useNotificationIO(),
  ...usePortfolioPropertiesIO(),
  ...usePortfolioMoneyIO(),
})

let io: ReturnType<typeof useHooks>
let ownerId: number

beforeEach(async () => {
  await app.reset()
  await app.logIn()
  // Taken once, from the first render. The tests go on calling these functions after the store has
  // changed.
  io = renderHook(useHooks, { wrapper: withStore(app.store) }).result.current
  await act(async () => {
    await Promise.all([io.fetchClientIO(), io.fetchBankAccountsIO(), io.fetchNotificationsIO()])
    ownerId = (await io.fetchContactsIO()).result![0]!.id
  })
  // Comes last, so that a message shown during the set-up doesn't count as one about the change.
  showError.mockClear()
})

/**
 * Reads the store anew at each call: a state kept from before a change wouldn't show it.
 */
const state = () => app.store.getState()
/**
 * Has to differ from what the client starts with, or the e-mail would seem changed after a
 * refusal.
 */
const email = 'new@example.com'
const password = 'Another12345'

interface Setting {
  request: { method: string; path: string }
  change: () => Promise<unknown>
  /** Whether the platform has the change. */
  isHeld: () => Promise<unknown>
  /**
   * Left out where only the platform is asked; the test then puts the expected value in its place.
   */
  isStored?: () => boolean
}

/**
 * The entries hold functions because the table is built before `beforeEach` has set `io` and
 * `ownerId`.
 */
const settings: Record<string, Setting> = {
  password: {
    request: { method: 'POST', path: '/client/password/change/' },
    change: () =>
      io.changePasswordIO({
        old_password: 'Password123',
        new_password: password,
        confirm_password: password,
      }),
    isHeld: () => TokenService.isPassword(password),
  },
  'e-mail': {
    request: { method: 'PATCH', path: '/contacts/*/' },
    change: () => io.changeEmail({ id: ownerId, email }),
    isHeld: async () => (await ClientApi.fetch()).data?.email === email,
    isStored: () => getClient(state()).email === email,
  },
  'nominated account': {
    request: { method: 'POST', path: '/bank-accounts/2/nominate/' },
    change: () => io.setNominatedBankAccountIO(2),
    // Goes by place, not by id: account 2 has to come second in the platform's list.
    isHeld: async () => (await BankAccountsApi.getBankAccounts()).data?.[1]?.is_nominated,
    isStored: () => getNominatedAccount(state())?.id === 2,
  },
  'third party': {
    request: { method: 'PATCH', path: '/client/' },
    change: () => io.updateClientIO({ third_party_notification_email: email }),
    isHeld: async () => (await ClientApi.fetch()).data?.third_party_notification_email === email,
    isStored: () => getClient(state()).third_party_notification_email === email,
  },
  'choice of messages': {
    request: { method: 'PATCH', path: '/notifications/PROMO/' },
    change: () => io.updateNotificationIO({ type: 'PROMO', enabled: false }),
    isHeld: async () =>
      (await NotificationApi.fetchNotifications()).data?.some(
        ({ type, enabled }) => type === 'PROMO' && !enabled,
      ),
    isStored: () => !getNotifications(state()).PROMO,
  },
  'quick start': {
    request: { method: 'POST', path: '/portfolios/12/quick-start/' },
    change: () =>
      io.createPortfolioQuickStartIO({
        portfolioId: 12,
        quickstart: { amount: '60', frequency: 'WEEKLY', start_day_week: 3, day_of_month: null },
      }),
    isHeld: async () => (await PortfolioApi.fetchQuickStart(12)).data?.start_day_week === 3,
    isStored: () => getPortfolioQuickStart(state(), 12).start_day_week === 3,
  },
  'display of a portfolio': {
    request: { method: 'PATCH', path: '/portfolios/display-settings/' },
    change: () =>
      io.changePortfoliosDisplaySettingsIO({
        displaySettings: {
          portfolios: { 23: { is_hidden: false, position: null } },
          regulatory_types: { GIA: { position: 2 } },
        },
      }),
    isHeld: async () =>
      (await PortfolioApi.fetchPortfolios()).data?.some(({ id, display }) => id === 23 && !display.is_hidden),
  },
}

const page = { text: '<html>Log in to the Wi-Fi</html>' }

/**
 * Each row has a name, the spoiled answer and whether the change is made all the same. With
 * `carryOut` the platform makes it though the answer tells of a failure: status 0 alone leaves the
 * old value, status 0 with `carryOut` the new one.
 */
const troubles = [
  ['a refusal', { status: 400, body: {} }, false],
  ['too many tries', { status: 429, body: { error: 'too_many_requests' } }, false],
  ['a proxy’s refusal', { status: 403, ...page }, false],
  ['a server’s error', { status: 500, body: {} }, false],
  ['no connection', { status: 0 }, false],
  ['a page for an answer', { status: 200, ...page }, false],
  ['a server’s error, made', { status: 502, body: {}, carryOut: true }, true],
  ['a lost answer, made', { status: 0, carryOut: true }, true],
  ['a late answer', { delay: 100 }, true],
  ['a page for an answer, made', { status: 200, ...page, carryOut: true }, true],
] as const

// Seven changes times ten troubles make 70 tests.
describe.each(Object.entries(settings))('a new %s', (_, { request, change, isHeld, isStored }) => {
  test.each(troubles)('is told as it ended after %s', async (_, answer, isMade) => {
    await app.addRule({ ...request, ...answer })
    // `finishRequests` runs whether the change resolves or rejects, and `act` waits for it, before
    // anything is compared.
    await act(() => change().finally(finishRequests))
    // All three must agree with `isMade`. After a 502 that was carried out, no error may show and
    // the new value must be held; after a plain 500 it is the other way round.
    expect({
      isCalledFailed: showError.mock.calls.length > 0,
      isStored: isStored?.() ?? isMade,
      isHeld: await isHeld(),
    }).toEqual({ isCalledFailed: !isMade, isStored: isMade, isHeld: isMade })
  })
})

test('withdrawals go to the account that was nominated though the list is from before', async () => {
  const { data } = await BankAccountsApi.getBankAccounts()
  // The list fetched before the change is served again, so a reload after the nomination brings
  // the old state.
  await app.addRule({ method: 'GET', path: '/bank-accounts/', status: 200, body: data })
  await act(() => io.setNominatedBankAccountIO(2))
  expect(getNominatedAccount(state())?.id).toBe(2)
})

describe('with one nomination a month', () => {
  const getSent = async () => (await app.takeRequests()).filter(({ path }) => path.endsWith('/nominate/'))

  beforeEach(() => act(() => app.store.dispatch(fetchFeaturesIO())))

  test('none is sent behind one that is on its way', async () => {
    // Both calls start before either is awaited, 2 first, so `second` is the result for account 1.
    const [, second] = await act(() => Promise.all([2, 1].map(io.setNominatedBankAccountIO)))
    expect(second?.error?.code).toBe('earlier_change')
    expect(await getSent()).toHaveLength(1)
  })

  // Once for another account and once for the same one again: neither may lead to a second
  // request.
  test.each([1, 2])('account %i isn’t sent after one that has got through unseen', async (id) => {
    await app.addRule({ path: '/bank-accounts/2/nominate/', status: 0, carryOut: true })
    // With the list out of reach too, the app can't find out that the nomination got through.
    await app.addRule({ method: 'GET', path: '/bank-accounts/', status: 0 })
    await act(() => io.setNominatedBankAccountIO(2))
    await act(() => io.setNominatedBankAccountIO(id))
    expect(await getSent()).toHaveLength(1)
    expect(getNominatedAccount(state())?.id).toBe(2)
  })
})

test('a promo code that is refused because the try before got through is applied', async () => {
  await app.addRule({ path: '/promocodes/apply/', status: 0, carryOut: true })
  // The status can't be fetched either, so the first try has to end with an error; the second must
  // end without one.
  await app.addRule({ path: '/promocodes/status/', status: 0 })
  const apply = () => act(() => io.applyPromocodeStatusIO({ promocode: 'FIFTY' }))
  expect((await apply()).error).toBeDefined()
  expect((await apply()).error).toBeUndefined()
})

test('a mail that isn’t sent again so soon says so', async () => {
  await app.addRule({ path: '/client/verification_email/', status: 429, body: { error: 'resend_timeout' } })
  await act(() => io.resendEmailIO({ email }))
  // Compares the whole list of calls, so a second message would fail the test as well.
  expect(showError.mock.calls).toEqual([['Try later']])
})
