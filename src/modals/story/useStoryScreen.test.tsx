import { act, renderHook } from '@testing-library/react-native'
import { createStore, StoryActions } from '@/store'
import { withStore } from '@/testing'
import { useStoryScreen } from './useStoryScreen'

const mockNavigation = { goBack: jest.fn(), isFocused: false }
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => mockNavigation,
  useIsFocused: () => mockNavigation.isFocused,
}))

test('a story that goes while another screen lies above it closes the viewer, and not that screen', async () => {
  const { store } = await createStore()
  const keepOnly = (id: number) =>
    store.dispatch(
      StoryActions.setStories({ scope: 'dashboard', stories: [{ id, text: '', group: '', steps: [] }] }),
    )
  keepOnly(3)
  const { rerender } = renderHook(() => useStoryScreen({ storyId: 3, scope: 'dashboard', query: {} }), {
    wrapper: withStore(store),
  })
  act(() => void keepOnly(4))
  expect(mockNavigation.goBack).not.toHaveBeenCalled()
  mockNavigation.isFocused = true
  rerender({})
  expect(mockNavigation.goBack).toHaveBeenCalledTimes(1)
})
