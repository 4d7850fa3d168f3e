import { render } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import { useEffect } from 'react'
import { AppActions, AuthActions, createStore, NetworkActions } from '@/store'
import { withStore } from '@/testing'
import { AppLockContainer } from './AppLockContainer'

const drawn: string[] = []

/**
 * Jest lets a mock factory refer to an outer variable only if its name begins with “mock”, so the
 * prefix has to stay.
 */
const mockDraw = (name: string) => {
  useEffect(() => {
    drawn.push(name)
  }, [])
  return null
}
jest.mock('./LockLayer', () => ({ LockLayer: () => mockDraw('lock') }))
// The browser's `TouchArea` listens to a real element, and there is none in this test.
jest.mock('@/device/TouchArea', () => ({ TouchArea: ({ children }: PropsWithChildren) => children }))

const App = () => mockDraw('app')

test.each([
  ['locked', ['lock', 'app']],
  ['open', ['app']],
])('%s at the start: %j', async (state, order) => {
  const { store } = await createStore({ readAll: async () => ({}), write: async () => {} })
  store.dispatch(AuthActions.loginSuccess({ scope: 'fully_authorised' }))
  store.dispatch(NetworkActions.setDataLoaded(true))
  if (state === 'locked') store.dispatch(AppActions.lock())
  // The list is shared by both cases, so what the one before has drawn must go.
  drawn.length = 0
  render(
    <AppLockContainer>
      <App />
    </AppLockContainer>,
    { wrapper: withStore(store) },
  )
  // React runs effects twice in development.
  expect([...new Set(drawn)]).toEqual(order)
})
