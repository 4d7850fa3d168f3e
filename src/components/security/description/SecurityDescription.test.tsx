/*
 * Checks when a description is cut, that it can be opened and closed again, and that nothing is
 * shown without a text.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { SecurityDescription } from './SecurityDescription'

/**
 * Exactly as many characters as asked for: for 300, the repeated phrase is cut to 299 and a full
 * stop added.
 */
const words = (length: number) =>
  'Shares of companies. '
    .repeat(length)
    .slice(0, length - 1)
    .concat('.')
test('a long description is cut with its emphasis whole, and can be read on', () => {
  render(<SecurityDescription description={`**${words(1000)}**`} />)
  const getPreview = () => screen.queryByText(/\.\.\.$/)
  expect(getPreview()).toBeVisible()
  expect(screen.queryByText(/\*/)).toBeNull()
  fireEvent.press(screen.getByText('Show all'))
  expect(getPreview()).toBeNull()
  fireEvent.press(screen.getByText('Hide'))
  expect(getPreview()).toBeVisible()
})

// 300 letters lie between the preview's 250 and the limit of 350. The second text has 210 visible
// letters, as its long address doesn't count.
test.each([
  ['little longer than a preview', words(300)],
  ['long only by its links', `[A fund](https://example.com/${'x'.repeat(300)}) of ${words(200)}`],
])('one that is %s is shown whole', (_, description) => {
  render(<SecurityDescription description={description} />)
  expect(screen.queryByText('Show all')).toBeNull()
})

test('one that arrives later is cut as well; without one there is no heading', () => {
  render(<SecurityDescription description="" />)
  expect(screen.queryByText('Details')).toBeNull()
  screen.rerender(<SecurityDescription description={words(1000)} />)
  expect(screen.getByText('Show all')).toBeVisible()
})
