/*
 * Draws the modal with no host around it, so the content itself is the root that gets checked.
 */
import { render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { FullScreenModal } from './FullScreenModal'

test('what covers the app is unseen when it is first drawn, and comes up from there', () => {
  render(
    <FullScreenModal>
      <Text>Cover</Text>
    </FullScreenModal>,
  )
  expect(screen.root).toHaveStyle({ opacity: 0 })
})
