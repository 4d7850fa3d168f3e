/*
 * Tests the last step of the questionnaire in two parts: the preparation that fetches the
 * recommendation, and the page where the plan is set and saved. Both run against a real store and
 * a test server whose rules decide each answer. Results are read from the store, the screen, the
 * flow reports and the recorded requests. Each test starts from the same logged-in app with one
 * portfolio, and changes just what it needs.
 */
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native'
import { useAppSelector, usePortfolioIO } from '@/hooks'
import { NotificationService } from '@/services'
import { DictionaryActions, getPortfolio, PortfolioActions } from '@/store'
import { aPortfolio, setUpApp, watchReports, watchRequests, withScreen, withStore } from '@/testing'
import { ReviewPortfolio } from './ReviewPortfolio'
import { useQuestionnaireReview } from './useQuestionnaireReview'

const id = 16
/**
 * A new portfolio whose preset is already the recommended one, with 500 to invest and no monthly
 * deposit or target. Tests spread it and change single fields, so these values show up again in
 * their expectations.
 */
const record = aPortfolio({
  id,
  state: 'NEW',
  manage_type: 'MANAGED',
  first_topup: null,
  current_balance: '0',
  capital_balance: '0',
  initial_deposit: '500.00',
  monthly_deposit: null,
  target: null,
  preset: 5,
  preset_recommended: 5,
  term: 10,
})
/**
 * The 10 is the record's `term`; the two must change together, or the rules would no longer match
 * the request.
 */
const recommendation = `/portfolios/recommended/${id}/10/`
const onSubmit = jest.fn()
const showError = jest.spyOn(NotificationService, 'showError')

const app = setUpApp()
const finishRequests = watchRequests()
// The order counts: the app is reset and logged in before the store is filled. The minimum of 100
// is what the "Must be at least £100" tests rest on, and the presets are fetched through the real
// hook so that the page can name them.
beforeEach(async () => {
  for (const mock of [onSubmit, showError]) mock.mockClear()
  await app.reset()
  await app.logIn()
  app.store.dispatch(DictionaryActions.setDictionary({ options: { initial_deposit_min: 100 } as never }))
  app.store.dispatch(PortfolioActions.setPortfolios({ portfolios: [record] }))
  const { current } = renderHook(usePortfolioIO, { wrapper: withStore(app.store) }).result
  await act(() => current.fetchPresetsIO())
})

describe('the preparation', () => {
  // Runs the preparation to its end and gathers what a caller could notice: the result, whether
  // the screen is still covered, and the flow reports. `fetching` is read after the run, so
  // `isCovered` tells what is left behind.
  const prepare = async () => {
    const { result } = renderHook(useQuestionnaireReview, { wrapper: withScreen(app.store) })
    const reports = watchReports(app.store)
    const isReady = await act(() => result.current.reviewPortfolio(record).finally(finishRequests))
    return { isReady, isCovered: result.current.fetching, reports }
  }

  // The state decides whether the recommendation is also taken over: the new portfolio moves from
  // 5 to 9, the approved one keeps 5. Both remember 9 as recommended.
  test.each([
    ['NEW', 9],
    ['APPROVED', 5],
  ] as const)('a portfolio that is %s has preset %d once 9 is recommended', async (state, preset) => {
    await app.addRule({ path: `/portfolios/${id}/`, status: 200, body: { ...record, state } })
    await app.addRule({ path: recommendation, status: 200, body: { preset_recommended: 9 } })
    // Still covered after success, so the page of answers doesn't flash before the plan appears.
    expect(await prepare()).toEqual({ isReady: true, isCovered: true, reports: [] })
    expect(getPortfolio(app.store.getState(), id)).toMatchObject({ preset, preset_recommended: 9 })
  })

  // Here the server did answer, but with nothing to build a plan on, so the journey ends with a
  // failure report.
  test('an answer without a preset fails the questionnaire', async () => {
    await app.addRule({ path: recommendation, status: 200, body: { preset_recommended: null } })
    expect(await prepare()).toEqual({ isReady: false, isCovered: false, reports: ['FAILED'] })
  })

  // Either request can go unanswered. Unlike the case above, the client sees one error and no
  // failure is reported, so they can try again.
  test.each([`/portfolios/${id}/`, recommendation])('no answer from %s fails nobody', async (path) => {
    await app.addRule({ path, status: 0 })
    expect(await prepare()).toEqual({ isReady: false, isCovered: false, reports: [] })
    expect(showError.mock.calls).toEqual([['Something went wrong']])
  })
})

/**
 * Reads the portfolio from the store, as a change dispatched there must reach the page in the
 * first test below.
 */
const Page = ({ isActive = true }) => {
  const portfolio = useAppSelector((state) => getPortfolio(state, id))
  return portfolio && <ReviewPortfolio {...{ portfolio, isActive, onSubmit }} />
}

describe('the page', () => {
  // Waits for 'Expected', which shows that the projection is drawn, and then for the remaining
  // requests.
  const draw = async () => {
    render(<Page />, { wrapper: withScreen(app.store) })
    await screen.findByText('Expected')
    await act(finishRequests)
  }
  // A typed plan asks for its projection a moment later.
  afterEach(() => act(finishRequests))
  const type = (label: string, text: string) =>
    act(async () => fireEvent.changeText(screen.getByLabelText(label), text))
  // Keeps just the bodies of PATCH requests, which are the saved plans; an empty list means that
  // nothing was saved.
  const getPlans = async () =>
    (await app.readRequests()).filter(({ method }) => method === 'PATCH').map(({ body }) => body)
  const continueButton = () => screen.getByRole('button', { name: 'Continue' })

  // Goes through a return to the questions: the client types 70 a month, leaves the page, and a
  // new plan with 900 and preset 9 arrives before it is active again.
  test('after other answers their plan is shown and saved, not the one of the first drawing', async () => {
    await draw()
    await type('Monthly investment', '70')
    // The same mounted page becomes inactive, so the form and its typed value would survive if
    // nothing reset them.
    await act(async () => screen.rerender(<Page isActive={false} />))
    const portfolio = { ...record, initial_deposit: '900.00', preset: 9, preset_recommended: 9 }
    await act(async () => app.store.dispatch(PortfolioActions.setPortfolio({ portfolio })))
    await act(async () => screen.rerender(<Page />))
    // The new preset and amount must both be drawn; '900.00' from the store is shown as 900.
    expect(screen.getByText('Growth 9')).toBeTruthy()
    expect(screen.getByDisplayValue('900')).toBeTruthy()

    // The null `monthly_deposit` in the saved plan proves that the typed 70 was dropped along with
    // the old plan.
    fireEvent.press(continueButton())
    await waitFor(() => expect(onSubmit).toHaveBeenCalledTimes(1))
    // The new plan's projection may come meanwhile.
    expect(await act(getPlans)).toEqual([
      {
        initial_deposit: '900.00',
        one_off_payment: null,
        monthly_deposit: null,
        preset: 9,
        term: 10,
        target: null,
      },
    ])
  })

  // A failed save must leave "Continue" usable. No rule is added before the second press, so the
  // test counts on the 500 answering just the first one.
  test('a refused plan keeps the client on it', async () => {
    await app.addRule({ method: 'PATCH', path: `/portfolios/${id}/`, status: 500, body: {} })
    await draw()
    fireEvent.press(continueButton())
    await waitFor(() => expect(showError).toHaveBeenCalled())
    await waitFor(() => expect(continueButton()).toBeEnabled())
    expect(onSubmit).not.toHaveBeenCalled()

    fireEvent.press(continueButton())
    await waitFor(() => expect(onSubmit).toHaveBeenCalledTimes(1))
  })

  // 99 is one below the minimum of 100. The blur is needed here to bring up the field's error.
  test('too small an investment gets no projection, and “Continue” on the other tab leads back to it', async () => {
    await draw()
    await type('Initial investment', '99')
    await act(async () => fireEvent(screen.getByLabelText('Initial investment'), 'blur'))
    expect(screen.getByText('Must be at least £100')).toBeTruthy()
    expect(screen.getByText('Please, enter your initial investment')).toBeTruthy()

    // On the performance tab the error is in sight, so the button is disabled. On the other tab it
    // is enabled, since a press there has a use: it brings the client back to the field, and no
    // plan is sent.
    expect(continueButton()).toBeDisabled()

    fireEvent.press(screen.getByText('Allocation'))
    expect(screen.queryByText('Must be at least £100')).toBeNull()
    fireEvent.press(continueButton())
    expect(await screen.findByText('Must be at least £100')).toBeTruthy()
    expect(await act(getPlans)).toEqual([])
  })

  // Renders by itself instead of calling `draw`, which would wait in vain for the chart's
  // 'Expected'. The retry must bring the bands and remove the button.
  test('a projection that can’t be loaded is not taken for a missing investment, and comes at the next try', async () => {
    await app.addRule({ path: '/projections/growth/', status: 500, body: {} })
    render(<Page />, { wrapper: withScreen(app.store) })
    fireEvent.press(await screen.findByText('Try again'))
    expect(await screen.findByText('Exceptional')).toBeTruthy()
    expect(screen.queryByText('Try again')).toBeNull()
  })

  // Also avoids `draw`, as no chart ever comes. Checking the requests catches a projection that is
  // fetched but not shown.
  test('the default pension has no chart, and asks for no projection', async () => {
    const portfolio = { ...record, is_default_preset_used: true }
    app.store.dispatch(PortfolioActions.setPortfolios({ portfolios: [portfolio] }))
    render(<Page />, { wrapper: withScreen(app.store) })
    await act(finishRequests)
    expect((await app.readRequests()).map(({ path }) => path)).not.toContain('/projections/growth/')
  })

  // The target of 600 is valid against the initial 500 and is drawn as £600. Raising the
  // investment to 601 passes it; the error must come without a blur, and the label must go.
  test('an investment that passes the target says so at once, and takes the target off the chart', async () => {
    await draw()
    fireEvent.press(screen.getByText('Set your target'))
    await type('Target', '600')
    expect(screen.getByText('£600')).toBeTruthy()
    await type('Initial investment', '601')
    expect(screen.getByText('Target must be more than the initial investment')).toBeTruthy()
    expect(screen.queryByText('£600')).toBeNull()
  })
})
