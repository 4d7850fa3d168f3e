import { renderHook, waitFor } from '@testing-library/react-native'
import { learn } from '@/store'
import { setUpApp, withStore } from '@/testing'
import { useKnown } from './useKnown'

const app = setUpApp()

test('a page that turns to another portfolio while its holdings load asks for those of the other', async () => {
  await app.logIn()
  await app.addRule({ path: '/portfolios/12/securities/', delay: 200 })
  const { result, rerender } = renderHook((of: { portfolioId: number }) => useKnown(['holdings'], of), {
    wrapper: withStore(app.store),
    initialProps: { portfolioId: 12 },
  })
  rerender({ portfolioId: 13 })
  await waitFor(() => expect(result.current.status).toBe('known'))
})

test('nothing that a client has needed is asked for again once they have signed out', async () => {
  await app.reset()
  await app.logIn()
  await app.takeRequests()
  await app.hold('/portfolios/12/securities/')
  const learning = app.store.dispatch(learn(['holdings'], { portfolioId: 12 }))
  await app.untilAsked('/portfolios/12/securities/')
  await app.signOut()
  await app.release()
  await app.logIn('ben')
  expect(await learning).toBe(false)
  const asked = (await app.takeRequests()).filter(({ method }) => method === 'GET')
  expect(asked).toHaveLength(1)
})
