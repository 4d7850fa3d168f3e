import { act, renderHook } from '@testing-library/react-native'
import { navigationRef } from '@/services'
import { getCurrentFlow } from '@/store'
import { setUpApp, withScreen } from '@/testing'
import { useStepAction } from './useStepAction'

const app = setUpApp()

test('"Top up your ISA" looks for the client’s ISA before it offers a new one', async () => {
  await app.logIn()
  const { result } = renderHook(
    () => useStepAction({ storyId: 1, currentStepIndex: 0, action: 'topup-isa' }),
    { wrapper: withScreen(app.store) },
  )
  await act(async () => void (await result.current.handleStepAction()))
  expect(getCurrentFlow(app.store.getState())).toBeFalsy()
  expect(navigationRef.getRootState()?.routes.at(-1)).toMatchObject({
    name: 'Entities',
    params: { screen: 'PortfolioScreen', params: { portfolioId: 15 } },
  })
})
