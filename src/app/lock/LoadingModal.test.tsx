import { render, screen } from '@testing-library/react-native'
import { LoadingOverlay } from '@/components'
import { LoadingModal } from './LoadingModal'

test.each([
  ['the first load', <LoadingModal key="first" onLogOut={() => {}} />],
  ['a cover without a text', <LoadingOverlay key="cover" visible />],
])('a screen reader finds what goes on during %s', (_, cover) => {
  render(cover)
  // By its role only what an iPhone can read is found.
  expect(screen.getByRole('progressbar', { name: 'Loading' })).toBeOnTheScreen()
})
