/*
 * Drives the hook behind the report sheet without drawing the sheet. The first test sends a filled
 * form, checks which handler was called, and fills the form again after a reset. The second
 * reverses the list of portfolios and looks for the earlier choice among the new options. Both
 * share one app and reset it first.
 */
import { act, renderHook } from '@testing-library/react-native'
import { PortfolioActions, ReportActions } from '@/store'
import { aPortfolio, setUpApp, withStore } from '@/testing'
import { useCreateReport } from './useCreateReport'

const app = setUpApp()

test.each([
  [200, 'soon'],
  [200, 'late'],
  [500, 'soon'],
])(
  'what was answered with %d is not sent again while the sheet closes, and the next can be chosen though the list loads %s',
  async (status, list) => {
    await app.reset()
    await app.logIn()
    // With one format and no choice of portfolios, only the type and the date are asked, so `fill`
    // answers the whole form.
    const types = [
      { type: 'STATEMENT', name: 'Statement', formats: ['PDF' as const], is_one_portfolio_allowed: false },
    ]
    app.store.dispatch(ReportActions.setReportTypes({ types }))
    if (status !== 200) await app.addRule({ path: '/reports/request/', status })
    // The held request stays open through the second filling and is let go at the very end.
    if (list === 'late') await app.hold('/client/documents/')
    const handlers = { onSubmit: jest.fn(), onError: jest.fn() }
    const { result } = renderHook(() => useCreateReport(handlers), { wrapper: withStore(app.store) })

    const fill = async () => {
      act(() => result.current.handleChangeFormValue('type', 'STATEMENT'))
      await act(() => result.current.handleNext())
      act(() => result.current.handleChangeFormValue('dateKey', 'month'))
      expect(result.current.isValid).toBe(true)
    }
    await fill()
    await act(() => result.current.handleNext())
    expect([handlers.onSubmit.mock.calls.length, handlers.onError.mock.calls.length]).toEqual(
      status === 200 ? [1, 0] : [0, 1],
    )
    // Until the reset the form must not be ready to send, whichever status came back.
    expect(result.current.isValid).toBe(false)
    act(() => result.current.handleReset())
    await fill()
    await app.release()
  },
)

test('the chosen portfolios stay ticked when the list comes in another order', async () => {
  await app.reset()
  const portfolios = [1, 2].map((id) => aPortfolio({ id }))
  const list = (listed: typeof portfolios) =>
    act(() => void app.store.dispatch(PortfolioActions.setPortfolios({ portfolios: listed })))
  list(portfolios)
  const handlers = { onSubmit: jest.fn(), onError: jest.fn() }
  const { result } = renderHook(() => useCreateReport(handlers), { wrapper: withStore(app.store) })
  const getChoices = () => result.current.steps.portfolios.options.map(({ value }) => value)
  const [both] = getChoices()
  expect(both).toEqual([1, 2])
  list([...portfolios].reverse())
  // The comparison is by content and order, so an option of [2, 1] would not pass for [1, 2].
  expect(getChoices()).toContainEqual(both)
})
