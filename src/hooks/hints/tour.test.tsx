/*
 * Checks the choice of dashboard tips against a table of held portfolios, then runs the tip hook
 * with fake timers and real navigation. For the second part `draw` makes a store with the feature
 * on and no hint seen, and mounts the hook. Its `stay` changes the screen where needed, lets time
 * pass and tells whether the tip shows. The tests share the registered item and the spy `mark`,
 * which `draw` resets.
 */
import { act, renderHook } from '@testing-library/react-native'
import type { Client, Portfolio } from '@/api'
import { HintApi } from '@/api'
import { goBack, NotificationService, push, TourService } from '@/services'
import {
  ClientActions,
  createStore,
  FeatureActions,
  forgetAllAnswers,
  HintActions,
  isShownHint,
  PortfolioActions,
} from '@/store'
import { aClient, aPortfolio, withScreen } from '@/testing'
import { getDashboardTour } from './dashboardTour'
import { useHint } from './useHint'

/** "ISA" is a portfolio of ETFs, "ISA-cash" the cash pot. */
const toPortfolio = (name: string, id: number) =>
  aPortfolio({
    id,
    regulatory_type: name.split('-')[0] as Portfolio['regulatory_type'],
    manage_type: name.endsWith('cash') ? 'CASH' : 'DIY',
  })

// The last column lists the expected rows in their order, joined by spaces, or undefined for no
// tour. 'GIA-cash GIA ISA-cash' holds two general portfolios beside an ISA, so the ISA pot comes
// first and the general one second.
test.each<[Client['type'], string, string | undefined]>([
  ['INDIVIDUAL', 'GIA-cash', 'add-GIA-portfolio add-GIA-cash open-ISA-declaration open-SIPP-declaration'],
  ['INDIVIDUAL', 'GIA-cash SIPP-cash', 'add-GIA-portfolio add-GIA-cash open-ISA-declaration'],
  ['SME', 'GIA-cash', 'add-GIA-portfolio add-GIA-cash'],
  ['INDIVIDUAL', 'GIA-cash GIA ISA-cash', 'add-ISA-cash add-GIA-cash'],
  ['INDIVIDUAL', 'GIA-cash ISA-cash ISA', 'add-ISA-cash'],
  ['INDIVIDUAL', 'GIA-cash GIA', 'add-GIA-cash'],
  ['INDIVIDUAL', 'ISA-cash ISA', undefined],
  ['INDIVIDUAL', 'GIA', undefined],
  // A row is missing.
  ['INDIVIDUAL', 'GIA-cash GIA ISA', undefined],
  ['INDIVIDUAL', 'GIA GIA', undefined],
  ['INDIVIDUAL', 'SIPP-cash', undefined],
])('%s with %s is shown %s', async (type, held, rows) => {
  const { store } = await createStore()
  store.dispatch(ClientActions.setClient({ client: aClient({ type }) }))
  // `map` passes the index as second argument, so the portfolios get the ids 0, 1, 2 and so on.
  store.dispatch(PortfolioActions.setPortfolios({ portfolios: held.split(' ').map(toPortfolio) }))
  expect(
    getDashboardTour(store.getState())
      ?.map(({ itemId }) => itemId)
      .join(' '),
  ).toBe(rows)
})

describe('a tip', () => {
  const answer = (ok: boolean) =>
    ({ ok, status: ok ? 200 : 500, data: {}, headers: {}, config: { headers: {} } }) as never
  const mark = jest.spyOn(HintApi, 'updateHint')
  // The reload after a mark fails throughout, so a hint can become seen only through the change
  // that is stored when the mark is accepted.
  jest.spyOn(HintApi, 'fetchHints').mockResolvedValue(answer(false))
  const item = {}
  TourService.register('row', item)

  const draw = async (isAccepted: boolean) => {
    const { store } = await createStore()
    store.dispatch(FeatureActions.setFeatures({ features: { 'mobile-tooltips': true } }))
    store.dispatch(HintActions.setHints({ hints: {} }))
    mark.mockReset().mockResolvedValue(answer(isAccepted))
    // Must come before the hook is mounted, or its delay would run on the real clock.
    jest.useFakeTimers()
    renderHook(() => useHint({ hintKey: 'dashboard', itemId: 'row' }), {
      wrapper: withScreen(store),
    })
    let isCovered = false
    /** Answers whether the tip shows after that time. */
    const stay = async (isFocused: boolean, milliseconds: number) => {
      // True only when the screen has to change. At the start it isn't covered, so `stay(true, …)`
      // moves nothing and `stay(false, …)` pushes a screen over it.
      if (isFocused === isCovered) act(isFocused ? goBack : () => push('Entities', 'TransactionsScreen'))
      isCovered = !isFocused
      // The async form also lets promises settle in between, such as the answer to the mark.
      await act(() => jest.advanceTimersByTimeAsync(milliseconds))
      return TourService.isShown(item)
    }
    return { store, stay }
  }
  afterEach(() => jest.useRealTimers())

  test('waits 600 ms on its screen, ends with it, and is seen though the reload fails', async () => {
    const { store, stay } = await draw(true)
    expect(await stay(true, 599)).toBe(false)
    expect(await stay(false, 1000)).toBe(false)
    expect(mark).not.toHaveBeenCalled()
    // Leaving cleared the timer after 599 ms, so the return needs the full 600 ms and not the 1 ms
    // that was left.
    expect(await stay(true, 600)).toBe(true)
    expect(isShownHint(store.getState(), 'dashboard')).toBe(true)
    expect(await stay(false, 0)).toBe(false)
    // The hint is marked as seen by now, so even a longer stay brings nothing.
    expect(await stay(true, 1000)).toBe(false)
    expect(TourService.isRunning()).toBe(false)
  })

  test('waits until the platform has told what the client has seen', async () => {
    const { store, stay } = await draw(true)
    act(() => {
      // Read before everything is forgotten and then put back, so that the hints are all the tip
      // still waits for.
      const { features } = store.getState()
      store.dispatch(forgetAllAnswers())
      store.dispatch(FeatureActions.setFeatures({ features: features.items }))
    })
    expect(await stay(true, 5000)).toBe(false)
    act(() => void store.dispatch(HintActions.setHints({ hints: { dashboard: false } })))
    expect(await stay(true, 600)).toBe(true)
  })

  test('whose mark is refused comes again at the next visit, and nobody hears of it', async () => {
    const showError = jest.spyOn(NotificationService, 'showError')
    const { stay } = await draw(false)
    expect(await stay(true, 5000)).toBe(true)
    expect(await stay(false, 0)).toBe(false)
    // The refused mark left the hint due, and leaving the screen reset the note that the tips had
    // started.
    expect(await stay(true, 600)).toBe(true)
    // One mark for each visit: the 5000 ms of the first didn't lead to a second try.
    expect(mark).toHaveBeenCalledTimes(2)
    expect(showError).not.toHaveBeenCalled()
  })
})
