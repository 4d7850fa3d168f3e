/*
 * Runs the hook on a created store and a faked navigation ref, and watches what a move leaves
 * behind in the flow, the activity time, the log and the sheets. `draw` has to come first, since
 * it replaces the `store` that the assertions read. `stand` or `standOn` then sets where the
 * navigator claims to be, and the hook looks there only when one of its returned handlers is
 * called.
 */
import { renderHook } from '@testing-library/react-native'
import { log } from '@/device'
import { navigationRef } from '@/services'
import { closeAllSheets } from '@/sheets'
import type { AppStore, FlowParameters } from '@/store'
import { AppActions, createStore, getParameters, NavigationActions } from '@/store'
import { withStore } from '@/testing'
import { useNavigationPersistence } from './useNavigationPersistence'

// The real module stays reachable through the prototype; only `closeAllSheets` is shadowed, so
// that its calls can be counted.
jest.mock('@/sheets', () =>
  Object.create(jest.requireActual('@/sheets'), { closeAllSheets: { value: jest.fn() } }),
)

const noDisk = { readAll: async () => ({}), write: async () => {} }

let store: AppStore

const draw = async () => {
  store = (await createStore(noDisk)).store
  return renderHook(() => useNavigationPersistence({ onChangeScreen: () => {} }), {
    wrapper: withStore(store),
  }).result.current
}

/**
 * The name doubles as the key, so screens of different names also differ in key.
 */
const stand = (screen: string, ...roots: string[]) => standOn({ key: screen, name: screen }, ...roots)

const standOn = (route: { key: string; name: string }, ...roots: string[]) => {
  jest.spyOn(navigationRef, 'getCurrentRoute').mockReturnValue(route as never)
  jest
    .spyOn(navigationRef, 'getRootState')
    .mockReturnValue({ routes: roots.map((name) => ({ name })) } as never)
}

const parameters: FlowParameters = { portfolioId: 12, searchQuery: 'gold', searchFilters: { esg: [true] } }
const search = { searchQuery: 'gold', searchFilters: { esg: [true] } }

test.each<[string, string, string[], string, FlowParameters]>([
  ['within a journey', 'ReviewOrderScreen', ['Main', 'Tunnels'], 'portfolio-create-order', parameters],
  ['during the login', 'LoginScreen', ['Auth'], 'portfolio-create-order', parameters],
  ['out of the journey', 'PortfolioScreen', ['Main', 'Entities'], '', {}],
  ['to the ETFs, whose search stays', 'ETFRangeScreen', ['Main'], '', search],
])('a move %s', async (_name, screen, roots, flow, left) => {
  const { handleChangeState } = await draw()
  store.dispatch(
    NavigationActions.setFlow({
      flowName: 'portfolio-create-order',
      parameters,
      screen: 'BuySellScreen',
      event: 'next',
    }),
  )
  stand(screen, ...roots)
  handleChangeState()
  // `screen` and `event` end up empty in all four cases, even where the flow keeps its name.
  expect(store.getState().navigation.flow).toMatchObject({ name: flow, screen: '', event: '' })
  expect(getParameters(store.getState())).toEqual(left)
})

test('each screen is told once, and a move in the background is no activity', async () => {
  const { handleReady, handleChangeState } = await draw()
  // Emptied so that the count at the end starts from nothing.
  log.entries.length = 0
  stand('DashboardScreen', 'Main')
  handleReady()
  store.dispatch(AppActions.setBackground(true))
  handleChangeState()
  expect(store.getState().app.lastActivityTime).toBeUndefined()
  store.dispatch(AppActions.setBackground(false))
  handleChangeState()
  expect(store.getState().app.lastActivityTime).toEqual(expect.any(Number))
  expect(log.entries.filter(({ kind }) => kind === 'customerIO')).toHaveLength(1)
})

test('sheets close when another page comes, also one of the same name', async () => {
  const { handleChangeState } = await draw()
  // The first key differs from having no last route, and closes once. The repeated key closes
  // nothing. 'of 15' closes again, though the name is unchanged.
  const closings = ['of 14', 'of 14', 'of 15'].map((key) => {
    jest.mocked(closeAllSheets).mockClear()
    standOn({ key, name: 'PortfolioScreen' }, 'Main', 'Entities')
    handleChangeState()
    return jest.mocked(closeAllSheets).mock.calls.length
  })
  expect(closings).toEqual([1, 0, 1])
})
