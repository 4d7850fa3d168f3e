import { act, renderHook } from '@testing-library/react-native'
import { getCurrentFlow } from '@/store'
import { setUpApp, withStore } from '@/testing'
import { useBeginEditing } from './useBeginEditing'

const app = setUpApp()

test('weights are not edited until the ETFs have loaded, without which none would show', async () => {
  await app.logIn()
  await app.addRule({ path: '/securities/', status: 500, body: {}, times: 2 })
  const begin = renderHook(() => useBeginEditing(12), { wrapper: withStore(app.store) }).result.current
  for (const flowName of ['', 'portfolio-edit-diy-weights']) {
    await act(() => begin('portfolio-edit-diy-weights'))
    expect(getCurrentFlow(app.store.getState())).toBe(flowName)
  }
})
