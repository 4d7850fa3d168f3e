/*
 * Checks that a new name counts as saved when the platform carried out the change but its answer
 * was lost. The test logs in, loads the portfolios, types a name and submits it, then looks at the
 * stored title and at the errors shown.
 */
import { act, renderHook } from '@testing-library/react-native'
import { useController } from 'react-hook-form'
import type { Portfolio } from '@/api'
import { NotificationService } from '@/services'
import { getPortfolio, getPortfolioTitle, loadPortfolios } from '@/store'
import { setUpApp, watchRequests, withStore } from '@/testing'
import { useChangePortfolioTitle } from './useChangePortfolioTitle'

const app = setUpApp()
const finishRequests = watchRequests()

/**
 * Stands in for the sheet: it runs the option at once and registers the title field, so that a
 * name can be typed without rendering any input.
 */
const useForm = (portfolio: Portfolio) => {
  const { control, handleChange } = useChangePortfolioTitle(portfolio, undefined, (choose) => choose())
  return { handleChange, typeTitle: useController({ control, name: 'title' }).field.onChange }
}

test('a name that was taken isn’t called refused because its answer is lost', async () => {
  const showError = jest.spyOn(NotificationService, 'showError')
  await app.logIn()
  await app.store.dispatch(loadPortfolios())
  const portfolio = getPortfolio(app.store.getState(), 12)!
  const { result } = renderHook(() => useForm(portfolio), { wrapper: withStore(app.store) })
  // Status 0 plays the lost answer, while carryOut still has the change made.
  await app.addRule({ method: 'PATCH', path: '/portfolios/12/', status: 0, carryOut: true })
  await act(async () => result.current.typeTitle('Sunny day'))
  await act(() => result.current.handleChange().finally(finishRequests))
  expect(getPortfolioTitle(app.store.getState(), 12)).toBe('Sunny day')
  expect(showError).not.toHaveBeenCalled()
})
