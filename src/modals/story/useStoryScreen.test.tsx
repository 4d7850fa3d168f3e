/*
 * Runs the viewer's hook against a real store and navigation stack, and takes its story away while
 * a second screen covers it.
 */
import { act, renderHook } from '@testing-library/react-native'
import { goBack, navigationRef, push } from '@/services'
import { createStore, StoryActions } from '@/store'
import { withScreen } from '@/testing'
import { useStoryScreen } from './useStoryScreen'

const getStack = () => navigationRef.getRootState()?.routes.map(({ name }) => name)

test('a story that goes while another screen lies above it closes the viewer, and not that screen', async () => {
  const { store } = await createStore()
  const keepOnly = (id: number) =>
    store.dispatch(
      StoryActions.setStories({ scope: 'dashboard', stories: [{ id, text: '', group: '', steps: [] }] }),
    )
  keepOnly(3)
  renderHook(() => useStoryScreen({ storyId: 3, scope: 'dashboard', query: {} }), {
    wrapper: withScreen(store),
  })
  act(() => push('Entities', 'PortfolioScreen', { portfolioId: 12 }))
  act(() => void keepOnly(4))
  expect(getStack()).toEqual(['Main', 'Entities', 'Tunnels', 'Entities'])
  // One goBack removes two routes: the covering screen, then the viewer, whose waiting effect runs
  // as soon as it has the focus.
  act(goBack)
  expect(getStack()).toEqual(['Main', 'Entities'])
})
