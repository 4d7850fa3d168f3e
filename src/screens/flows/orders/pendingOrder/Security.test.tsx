import { render, screen } from '@testing-library/react-native'
import { createStore } from '@/store'
import { aPendingOrder, aSecurity, withStore } from '@/testing'
import { Security } from './Security'

test.each([
  ['https://example.com/1.pdf', 1],
  ['#N/A', 0],
])('a document at %s makes %i links', async (uri, count) => {
  const { store } = await createStore()
  const security = aSecurity({ id: 1, documents: [{ title: 'Key information', uri, is_kiid: true }] })
  const [line] = aPendingOrder().securities
  render(<Security securities={[security]} orderSecurity={line!} />, { wrapper: withStore(store) })
  expect(screen.queryAllByText('Key investor information')).toHaveLength(count)
})
