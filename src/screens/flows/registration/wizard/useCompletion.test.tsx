/*
 * Hands the registration in while the platform still answers with the client and the notices from
 * before, and checks that the store holds on to the newer truth.
 */
import { act, renderHook } from '@testing-library/react-native'
import { ClientApi, NotificationApi } from '@/api'
import { ClientActions, getClient, getClientPanels, isClientApproved, PanelActions } from '@/store'
import { setUpApp, watchRequests, withScreen } from '@/testing'
import { useCompletion } from './useCompletion'

const app = setUpApp()
const finishRequests = watchRequests()

test('a client who has registered is approved, and not asked to, though all that is reloaded is from before', async () => {
  const { dispatch, getState } = app.store
  await app.logIn('milo')
  const { data: client } = await ClientApi.fetch()
  const { data: panels } = await NotificationApi.fetchNotificationPanels({})
  dispatch(ClientActions.setClient({ client: client! }))
  dispatch(PanelActions.setPanels({ panels }))
  const look = () => [
    isClientApproved(getClient(getState())),
    getClientPanels(getState()).map(({ code }) => code),
  ]
  expect(look()).toEqual([false, ['setup-account']])

  // The client and panels fetched above are served again. Without the second removal, after the
  // panels have loaded, they would bring 'setup-account' back.
  await app.addRule({ method: 'GET', path: '/client/', status: 200, body: client, times: 9 })
  await app.addRule({ method: 'GET', path: '/notifications/panels/', status: 200, body: panels, times: 9 })
  const { result } = renderHook(useCompletion, { wrapper: withScreen(app.store) })
  await act(() => result.current.complete().finally(finishRequests))
  // Compared with the same look before the completion, so both values must have changed.
  expect(look()).toEqual([true, []])
})
