import { act, renderHook } from '@testing-library/react-native'
import { ClientApi } from '@/api'
import { ClientActions, getClient } from '@/store'
import { setUpApp, withStore } from '@/testing'
import { useFinancialInformation } from './useFinancialInformation'

const app = setUpApp()

test('an origin of wealth that no longer applies is cleared', async () => {
  await app.reset()
  await app.logIn('anna')
  const { data } = await ClientApi.update({ wealth_source: 'SALARY', other_wealth_source: 'My aunt' })
  app.store.dispatch(ClientActions.setClient({ client: data! }))
  const props = { onSubmit: jest.fn(), onValidationStatusChange: jest.fn(), onEdit: jest.fn() }
  const { result } = renderHook(() => useFinancialInformation(props), { wrapper: withStore(app.store) })
  await act(() => result.current.handleContinue())
  expect(props.onSubmit).toHaveBeenCalled()
  expect(getClient(app.store.getState())).toMatchObject({
    wealth_source: 'SALARY',
    other_wealth_source: null,
  })
})
