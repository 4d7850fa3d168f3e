/*
 * Checks that a failed load blocks trading without opening a sheet, and that the next attempt
 * decides by the holdings themselves.
 */
import { act, renderHook } from '@testing-library/react-native'
import { SystemSheetService } from '@/services'
import { aPortfolio, setUpApp, withStore } from '@/testing'
import { useHoldingsCheck } from './useHoldingsCheck'

const app = setUpApp()
const present = jest.spyOn(SystemSheetService, 'present').mockImplementation()

test.each([
  ['some', 12, true, []],
  ['none', 23, false, ['RestrictionsSheet']],
])('holdings that have failed to load are asked for again, and are %s', async (_, id, canTrade, sheets) => {
  await app.reset()
  await app.logIn()
  const check = renderHook(() => useHoldingsCheck(aPortfolio({ id })), { wrapper: withStore(app.store) })
    .result.current
  await app.addRule({ path: '/portfolios/*/securities/', status: 500, body: {}, times: 2 })
  // The check is awaited before the calls are read, as the array is evaluated from left to right.
  // The same function then runs again and gives the real answer.
  expect([Boolean(await act(check)), present.mock.calls]).toEqual([false, []])
  expect([await act(check), present.mock.calls.map(([name]) => name)]).toEqual([canTrade, sheets])
})
