/*
 * Checks how the running journey and its parameters change as actions follow one another: a new
 * start replaces them, a report or a search merges into them, and a reset drops them. The calls at
 * the end are checks for the compiler alone, on which names of journeys, screens and events fit
 * together.
 */
import { stateAfter } from '../stateAfter'
import { getParameters } from './selectors'
import { NavigationActions } from './slice'

const { resetFlow, setFlow, setFlowParameters, setFlowScreenEvent } = NavigationActions

const started = setFlow({
  flowName: 'portfolio-create-order',
  parameters: { portfolioId: 12, collectionId: 3 },
  screen: 'BuySellScreen',
  event: 'FAILED',
})

test('a new journey keeps nothing of the last one', () => {
  const state = stateAfter(started, setFlow({ flowName: 'client-new' }))
  // toEqual passes over a key that is undefined, as parameters is here after a start without any.
  expect(state.navigation.flow).toEqual({ name: 'client-new', screen: '', event: '' })
  expect(getParameters(state)).toEqual({})
})

test('a report adds its parameters; one that is null clears the choice', () => {
  const report = setFlowScreenEvent({
    screen: 'SupportScreen',
    event: 'next',
    parameters: { collectionId: null },
  })
  // The merge goes key by key: portfolioId stays 12, while collectionId goes from 3 to null and
  // isn't removed.
  expect(stateAfter(started, report).navigation.flow).toEqual({
    name: 'portfolio-create-order',
    screen: 'SupportScreen',
    event: 'next',
    parameters: { portfolioId: 12, collectionId: null },
  })
})

test('the search is kept without a journey, until the next reset', () => {
  const search = setFlowParameters({ parameters: { searchQuery: 'gold' } })
  expect(getParameters(stateAfter(resetFlow(), search))).toEqual({ searchQuery: 'gold' })
  // No journey was started, so the count of begun ones is still 0 and the whole slice can equal
  // its initial state.
  expect(stateAfter(search, resetFlow()).navigation).toEqual(stateAfter().navigation)
})

// The compiler runs these tests: it reports a call that has no error.
// @ts-expect-error: no such journey
setFlow({ flowName: 'portfolio-create-orders' })
// @ts-expect-error: no such screen
setFlow({ flowName: 'portfolio-create-order', screen: 'BuyScreen' })
// @ts-expect-error: an event of another screen
setFlow({ flowName: 'portfolio-create-order', screen: 'BuySellScreen', event: 'support' })
// @ts-expect-error: no such journey to follow
setFlow({ flowName: 'client-registration', parameters: { nextFlow: { flowName: 'portfolio-new' } } })
