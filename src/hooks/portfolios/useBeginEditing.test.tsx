import { act, renderHook } from '@testing-library/react-native'
import { NotificationService, navigationRef } from '@/services'
import { getCurrentFlow, NavigationActions } from '@/store'
import { setUpApp, withStore } from '@/testing'
import { useBeginEditing } from './useBeginEditing'

const app = setUpApp()
beforeEach(() => app.reset())

const draw = () => renderHook(() => useBeginEditing(12), { wrapper: withStore(app.store) }).result.current

test('weights are not edited until the ETFs have loaded, without which none would show', async () => {
  await app.logIn()
  await app.addRule({ path: '/securities/', status: 500, body: {}, times: 2 })
  const begin = draw()
  for (const flowName of ['', 'portfolio-edit-diy-weights']) {
    await act(() => begin('portfolio-edit-diy-weights'))
    expect(getCurrentFlow(app.store.getState())).toBe(flowName)
  }
})

test.each([
  ['the platform fails', 500],
  ['there is no connection', 0],
])('who can’t edit them because %s is told so, also with stored holdings', async (_, status) => {
  await app.logIn()
  const begin = draw()
  await act(() => begin('portfolio-edit-diy-universe'))
  app.store.dispatch(NavigationActions.resetFlow())
  const showLoadError = jest.spyOn(NotificationService, 'showLoadError').mockClear()
  await app.addRule({ path: '/portfolios/12/securities/', status, times: 9 })
  await act(() => begin('portfolio-edit-diy-universe'))
  expect(getCurrentFlow(app.store.getState())).toBe('')
  expect(showLoadError.mock.calls).toEqual([['Something went wrong']])
})

test('who has gone to another screen while they loaded is left there', async () => {
  await app.logIn()
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true)
  const shown = jest.spyOn(navigationRef, 'getCurrentRoute').mockReturnValue({ key: 'portfolio' } as never)
  const begin = draw()
  const path = '/portfolios/12/securities/'
  await app.hold(path)
  await act(async () => {
    const end = begin('portfolio-edit-diy-universe')
    await app.untilAsked(path)
    shown.mockReturnValue({ key: 'dashboard' } as never)
    await app.release()
    await end
  })
  expect(getCurrentFlow(app.store.getState())).toBe('')
})
