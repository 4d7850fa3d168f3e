/*
 * Tests the range, a collection's page and the inline layout against a real store, with only the
 * fetching of securities mocked. Each test starts from the same four ETFs, one of them hidden, and
 * renders through a small navigator whose ref is the one that the app's services use. Lists are
 * compared by the ids in the cards' test ids.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import type { ReactElement } from 'react'
import type { ApiResponse, Security } from '@/api'
import { SecuritiesApi } from '@/api'
import { navigationRef } from '@/services'
import type { AppStore, FlowParameters } from '@/store'
import {
  createStore,
  FeatureActions,
  getCurrentFlow,
  getDraftPortfolio,
  getParameters,
  NavigationActions,
  NetworkActions,
  PortfolioActions,
  SecurityActions,
} from '@/store'
import { aCollection, aCollectionGroup, aSecurity, withStore } from '@/testing'
import { SecurityCollectionScreenContent } from './collection/SecurityCollectionScreenContent'
import { CollectionGroupContainer } from './discovery/CollectionGroupContainer'
import { ETFRangeScreen } from './ETFRangeScreen'
import { SecurityUniverseScreenContent } from './universe/SecurityUniverseScreenContent'

/**
 * The ids are 1 to 4 in this order, and only Hidden, with id 4, is invisible. The cast restores
 * the fixed length that map loses, so that each name has a type without undefined.
 */
const [world, gold, water, hidden] = ['World', 'Gold', 'Water', 'Hidden'].map((title, index) =>
  aSecurity({
    id: index + 1,
    title,
    ticker: title.toUpperCase(),
    is_visible_in_universe: title !== 'Hidden',
  }),
) as [Security, Security, Security, Security]

/**
 * Its order differs from the range's and it holds the hidden ETF, so a test can tell both the
 * sorting and the filtering.
 */
const popular = aCollection({ id: 2, slug: 'popular-etfs', security_ids: [4, 2, 1] })
const Stack = createNativeStackNavigator()
const fetchSecurities = jest.spyOn(SecuritiesApi, 'fetchSecurities')
let store: AppStore

// The mock is reset so that calls and answers of an earlier test don't count in the next. Its
// default answer holds the hidden ETF first, which the lists then have to leave out. Gold is the
// one ETF in the draft, and the recently viewed ids are Hidden and Water.
beforeEach(async () => {
  fetchSecurities.mockReset().mockResolvedValue({ ok: true, data: [hidden, gold] } as ApiResponse<Security[]>)
  store = (await createStore()).store
  const collections = [aCollectionGroup({ layout: 'blocks', collections: [popular] })]
  store.dispatch(SecurityActions.setSecurities({ securities: [world, gold, water, hidden] }))
  store.dispatch(SecurityActions.setCollections({ collections }))
  store.dispatch(SecurityActions.setRecentlyViewed({ recentlyViewedIds: [4, 3] }))
  store.dispatch(FeatureActions.setFeatures({ features: {} }))
  store.dispatch(NetworkActions.setDataLoaded(true))
  const weights = { draft_weight: '100', target_weight: '0', current_weight: '0' }
  store.dispatch(
    PortfolioActions.setDraftSecurity({ draftSecurity: { security_id: 2, draft: true, ...weights } }),
  )
})

/**
 * Names in "above" are stacked on the Range route, which gives goBack somewhere to go. Range then
 * renders nothing, so that the content isn't mounted twice.
 */
const show = (content: ReactElement, ...above: string[]) =>
  render(
    <NavigationContainer
      ref={navigationRef}
      initialState={{ routes: ['Range', ...above].map((name) => ({ name })) }}
    >
      <Stack.Navigator>
        <Stack.Screen name="Range">{() => (above.length ? null : content)}</Stack.Screen>
        <Stack.Screen name="Collection">{() => content}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
    { wrapper: withStore(store) },
  )

/**
 * Reads only the last character of the test id, so the ids in these tests must have a single
 * digit.
 */
const listed = (kind: string) =>
  screen
    .queryAllByTestId(new RegExp(`^${kind}-security-card-`))
    .map(({ props }) => Number(props.testID.at(-1)))

const setParameters = (parameters: FlowParameters) =>
  act(() => store.dispatch(NavigationActions.setFlowParameters({ parameters })))

// From the ids 4, 2, 1 the popular list keeps 1 and 2, in the range's order. "2 ETFs" is the label
// of the collection's tile, and WATER comes from the recently viewed row. Without a search nothing
// is fetched.
test('the discovery neither shows nor counts a hidden ETF, and the tab marks no draft', () => {
  show(<ETFRangeScreen />)
  expect(listed('popular')).toEqual([1, 2])
  for (const text of ['Our ETF Range', 'Show all 3 ETFs', '2 ETFs', 'WATER'])
    expect(screen.getByText(text)).toBeTruthy()
  for (const text of ['HIDDEN', 'Added']) expect(screen.queryByText(text)).toBeNull()
  expect(fetchSecurities).not.toHaveBeenCalled()
})

// Two quick changes of the text lead to a single fetch. Its answer holds ids 4 and 2, of which the
// list shows just 2.
test('an ETF starts its journey with the search and an empty draft; only its cancel empties the search', async () => {
  show(<ETFRangeScreen />)
  const readField = () => screen.getByLabelText('Search').props.value
  for (const text of ['g', 'go']) fireEvent.changeText(screen.getByLabelText('Search'), text)
  await waitFor(() => expect(listed('universe')).toEqual([2]))
  expect(fetchSecurities).toHaveBeenCalledTimes(1)

  // Notes the size of the draft at each change of the store while a journey runs. A list of
  // exactly one 0 shows that the draft, which held Gold, is already empty when the journey first
  // appears.
  const draftsInJourney: number[] = []
  store.subscribe(() => {
    if (getCurrentFlow(store.getState())) draftsInJourney.push(getDraftPortfolio(store.getState()).length)
  })
  fireEvent.press(screen.getByTestId('universe-security-card-2'))
  await waitFor(() => expect(draftsInJourney).toEqual([0]))
  expect(getParameters(store.getState())).toMatchObject({
    securityId: 2,
    collectionId: null,
    searchQuery: 'go',
  })

  // The "Cancel" of another list in that journey, then a collection's search that is left behind.
  setParameters({ searchQuery: '', searchFilters: {} })
  // Once the journey is reset, the field still has its own text: neither the emptied parameters
  // nor the later "bond" have reached it.
  act(() => {
    store.dispatch(NavigationActions.resetFlow())
  })
  setParameters({ searchQuery: 'bond', searchFilters: { esg: [true] } })
  expect(readField()).toBe('go')

  // The same empty parameters after the journey do clear the field, and the results go with it.
  setParameters({ searchQuery: '', searchFilters: {} })
  expect([readField(), listed('universe')]).toEqual(['', []])
})

// The last column is how the first card's text begins. "GoldAdded" is the title followed by the
// draft's mark; after a failed search the list starts with World, the first of the range.
test.each([
  ['its results', true, 'GoldAdded'],
  ['everything when the search fails', false, 'World'],
])('a list that opens with a saved text shows %s, and marks those of the draft', async (_, ok, first) => {
  if (!ok) fetchSecurities.mockResolvedValue({ ok, config: {} } as ApiResponse<Security[]>)
  show(
    <SecurityUniverseScreenContent
      showDraftPortfolio
      initialSearchState={{ searchQuery: 'gold' }}
      onSecurityPress={jest.fn()}
      onCollectionPress={jest.fn()}
    />,
  )
  // Before the answer arrives the list must show neither cards nor the message that nothing was
  // found.
  expect(listed('universe')).toEqual([])
  expect(screen.queryByText(/No ETFs found/)).toBeNull()
  const [card] = await screen.findAllByTestId(/^universe-security-card-/)
  expect(card).toHaveTextContent(new RegExp(`^${first}`))
})

const collection = (
  <SecurityCollectionScreenContent
    collectionId={popular.id}
    onSecurityPress={jest.fn()}
    onCollectionPress={jest.fn()}
    onPressFullRange={jest.fn()}
  />
)

// The fresh store has the collections but no securities, and show picks it up because it reads the
// variable when called. Collections that name ids without known ETFs must not lead to a count of
// 0.
test('ETFs that have failed to load are not counted as none', async () => {
  const { collections } = store.getState().securities
  store = (await createStore()).store
  store.dispatch(SecurityActions.setCollections({ collections }))
  store.dispatch(NetworkActions.setDataLoaded(true))
  fetchSecurities.mockResolvedValue({ ok: false, config: {} } as ApiResponse<Security[]>)
  show(<ETFRangeScreen />)
  // The ready-made portfolios fail too.
  await waitFor(() => expect(screen.getAllByText('Try again')).toHaveLength(2))
  expect(screen.queryByText(/\b0 ETFs|No ETFs/)).toBeNull()
})

// Goes back through the navigation ref and not through the page's own button, so it is the page's
// beforeRemove listener that has to clear the id.
test('a journey doesn’t lead back to a collection that the client has left, by whichever button', () => {
  show(collection, 'Collection')
  setParameters({ collectionId: popular.id })
  act(() => navigationRef.goBack())
  expect(getParameters(store.getState()).collectionId).toBeUndefined()
})

// The first collection gives 3, as 4 is hidden; the second adds 1 and 2 in the range's order, and
// its 3 is a repeat. The first two are therefore 3 and 1, and 2 follows after the press.
test('an inline group lists each of its ETFs once, two at first', async () => {
  const collections = [aCollection({ security_ids: [3, 4] }), aCollection({ security_ids: [3, 2, 1] })]
  const group = aCollectionGroup({ layout: 'inline', collections })
  show(<CollectionGroupContainer collectionGroup={group} onPress={jest.fn()} />)
  expect(listed('universe')).toEqual([3, 1])
  fireEvent.press(screen.getByText('Show all'))
  await waitFor(() => expect(listed('universe')).toEqual([3, 1, 2]))
})
