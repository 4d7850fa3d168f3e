import { act, renderHook } from '@testing-library/react-native'
import type { NotificationPanel, PanelAction } from '@/api'
import { Alert, browser } from '@/device'
import { NotificationService } from '@/services'
import type { AuthFactor } from '@/store'
import {
  AuthActions,
  ClientActions,
  FeatureActions,
  getClientPanels,
  getNotifications,
  NavigationActions,
  PanelActions,
  PortfolioActions,
} from '@/store'
import { aClient, aPanel, aPortfolio, setUpApp, withStore } from '@/testing'
import { useNotificationIO } from './useNotificationIO'
import { useNotificationPanels } from './useNotificationPanels'
import { usePanelAction } from './usePanelAction'

const app = setUpApp()
beforeEach(() => app.reset())

const draw = <Value,>(useValue: () => Value) => renderHook(useValue, { wrapper: withStore(app.store) }).result

const opens = (link: string, params: PanelAction['params'] = {}): PanelAction => ({
  type: 'LINK',
  link,
  params,
})

test.each<[string, PanelAction | null, string[]]>([
  ['WARNING', opens('x'), ['cardPanels attentionWhite']],
  ['WARNING', null, ['infoPanels attentionOrange']],
  ['NOTICE', null, ['infoPanels attentionGreen']],
  ['AWAITING', null, ['infoPanels clock']],
  ['SURVEY', opens('x'), []],
])('a panel of type %s with the action %j stands in %j', (type, action, expected) => {
  app.store.dispatch(
    PanelActions.setPanels({ panels: [aPanel({ type: type as NotificationPanel['type'], action })] }),
  )
  const groups = Object.entries(draw(() => useNotificationPanels({ scope: 'CLIENT' })).current)
  expect(groups.flatMap(([name, panels]) => panels.map(({ icon }) => `${name} ${icon?.name}`))).toEqual(
    expected,
  )
})

test.each<[AuthFactor[] | undefined, 'ENABLED' | 'DISABLED', number]>([
  [['PUSH'], 'ENABLED', 1],
  [[], 'ENABLED', 1],
  [['PUSH', 'RECOVERY_CODE'], 'ENABLED', 0],
  [undefined, 'ENABLED', 0],
  [[], 'DISABLED', 0],
])('the factors %j with two-factor %s bring %i advice of a new phrase', (authFactors, tfa, count) => {
  app.store.dispatch(FeatureActions.setFeatures({ features: { '2fa-v3': true } }))
  app.store.dispatch(ClientActions.setClient({ client: aClient({ tfa }) }))
  app.store.dispatch(AuthActions.setAuthFactors({ authFactors }))
  expect(draw(() => useNotificationPanels({ scope: 'CLIENT' })).current.recoveryCodePanels).toHaveLength(
    count,
  )
  const ofPortfolio = draw(() => useNotificationPanels({ scope: 'PORTFOLIO', portfolioId: 12 }))
  expect(ofPortfolio.current.recoveryCodePanels).toEqual([])
})

test.each<[PanelAction, unknown[]]>([
  [opens('yearly-review', { portfolio_id: '18' }), [{ parameters: { portfolioId: 18 } }]],
  [opens('yearly-review', { portfolio_id: '20' }), ['Please update your Brimvale app']],
  [opens('dashboard.portfolio.add-funds', { id: 20 }), ['Please update your Brimvale app']],
  [
    opens('dashboard.portfolio.add-funds.bank-transfer', { id: '3', credit: 500.5, transaction_id: '9' }),
    [{ parameters: { portfolioId: 3, credit: '500.5', transactionId: 9 } }],
  ],
  [opens('dashboard.setup-account'), ['Please return to our website to complete your registration.']],
  [opens('dashboard.stories'), []],
  [opens('constructor'), ['Please update your Brimvale app']],
  [{ type: 'URL', link: 'https://example.com/', params: {} }, ['https://example.com/']],
  [{ type: 'URL', link: '', params: {} }, []],
])('for a business, %j sets off %j', (action, expected) => {
  const ofLaterKind = aPortfolio({ id: 20, manage_type: 'LATER' as 'DIY' })
  app.store.dispatch(FeatureActions.setFeatures({ features: {} }))
  app.store.dispatch(PortfolioActions.setPortfolios({ portfolios: [aPortfolio({ id: 18 }), ofLaterKind] }))
  app.store.dispatch(ClientActions.setClient({ client: aClient({ type: 'SME' }) }))
  const spies = [
    jest.spyOn(NavigationActions, 'setFlow'),
    jest.spyOn(NotificationService, 'showInfo').mockImplementation(),
    jest.spyOn(Alert, 'alert').mockImplementation(),
    jest.spyOn(browser, 'open').mockResolvedValue(true),
  ]
  const run = draw(usePanelAction).current
  act(() => run(action))
  const effects = spies.flatMap((spy) => spy.mock.calls.map(([first]): unknown => first))
  for (const spy of spies) spy.mockRestore()
  expect(effects).toMatchObject(expected)
})

test('a notice that asks for the registration of an approved client is older than that, and goes when pressed', () => {
  const showInfo = jest.spyOn(NotificationService, 'showInfo').mockImplementation()
  const action = opens('dashboard.setup-account')
  app.store.dispatch(PanelActions.setPanels({ panels: [aPanel({ code: 'setup-account', action })] }))
  app.store.dispatch(ClientActions.setClient({ client: aClient({ state: 'APPROVED' }) }))
  const panels = draw(() => useNotificationPanels({ scope: 'CLIENT' }))
  act(() => panels.current.cardPanels[0]!.onPress())
  expect(showInfo.mock.calls).toEqual([['Registration complete']])
  expect(panels.current.cardPanels).toEqual([])
  showInfo.mockRestore()
})

test('a list that was asked for before a panel was closed does not bring it back', async () => {
  await app.logIn()
  const io = draw(useNotificationIO).current
  const path = '/notifications/panels/'
  await act(() => io.fetchPanelsIO())
  await app.takeRequests()
  await app.hold(path, { query: { scope: 'CLIENT' } })
  await act(async () => {
    const late = io.fetchPanelsIO({ scope: 'CLIENT' })
    await app.untilAsked(path)
    await io.closeNotificationPanelIO({ code: 'stories' })
    await app.release()
    await late
  })
  const codes = getClientPanels(app.store.getState()).map(({ code }) => code)
  expect(codes).toContain('add-funds')
  expect(codes).not.toContain('stories')
})

test('a switch stays as it was put when settings arrive that were asked for before', async () => {
  await app.logIn()
  const io = draw(useNotificationIO).current
  await app.takeRequests()
  await app.hold('/notifications/')
  await act(async () => {
    const late = io.fetchNotificationsIO()
    await app.untilAsked('/notifications/')
    await io.updateNotificationIO({ type: 'PROMO', enabled: false })
    await app.release()
    await late
  })
  expect(getNotifications(app.store.getState()).PROMO).toBe(false)
})
