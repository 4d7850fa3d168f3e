import type { PropsWithChildren } from 'react'
import { StrictMode } from 'react'
import type { AppStore } from '@/store'

/** For `renderHook(useX, { wrapper: withStore(app.store) })`. Strict: effects run twice, as in development. */
export const withStore = (store: AppStore) => {
  const { Provider } = jest.requireActual<typeof import('react-redux')>('react-redux')
  return ({ children }: PropsWithChildren) => (
    <StrictMode>
      <Provider store={store}>{children}</Provider>
    </StrictMode>
  )
}
