import { act, render, screen } from '@testing-library/react-native'
import { Dimensions, Text } from 'react-native'
import { createStore } from '@/store'
import { withStore } from '@/testing'
import { FactChip } from './FactChip'

// A phone's layout engine wraps some of the chips that are just as wide as their facts.
test('the facts of a chip stand on one line, unless the client has set large letters', async () => {
  const { store } = await createStore()
  render(
    <FactChip onPress={() => {}}>
      <Text>£250.00 Cash</Text>
    </FactChip>,
    { wrapper: withStore(store) },
  )
  const setLetters = (fontScale: number) =>
    act(() => Dimensions.set({ window: { ...Dimensions.get('window'), fontScale } }))
  setLetters(1)
  expect(screen.getByRole('button')).not.toHaveStyle({ flexWrap: 'wrap' })
  setLetters(1.5)
  expect(screen.getByRole('button')).toHaveStyle({ flexWrap: 'wrap' })
})
