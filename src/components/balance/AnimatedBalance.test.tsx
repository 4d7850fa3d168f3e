/*
 * Checks that a balance is drawn as the right text and that a screen reader meets it as one label.
 */
import { render, screen } from '@testing-library/react-native'
import { AnimatedBalance } from './AnimatedBalance'

type Drawn = null | string | { children: Drawn[] | null } | Drawn[]

/**
 * Joins the text of the whole tree in drawing order, since each digit is a node of its own. Null
 * adds nothing.
 */
const read = (drawn: Drawn): string => {
  if (typeof drawn === 'string') return drawn
  if (Array.isArray(drawn)) return drawn.map(read).join('')
  return (drawn?.children ?? []).map(read).join('')
}

// -0.001 rounds to zero, so it must lose its minus sign too.
test.each([
  [0, '£0'],
  [7, '£7.00'],
  [0.5, '£0.50'],
  [12.05, '£12.05'],
  [1234.56, '£1,234.56'],
  [1000000.1, '£1,000,000.10'],
  [0.995, '£1.00'],
  [-0.5, '-£0.50'],
  [-1234.5, '-£1,234.50'],
  ['99.999', '£100.00'],
  [-0.001, '£0'],
  [null, '£0'],
])('%j is drawn as %s', (balance, text) => {
  render(<AnimatedBalance balance={balance} />)
  expect(read(screen.toJSON() as Drawn)).toBe(text)
})

test('it is read out once, as one amount', () => {
  render(<AnimatedBalance balance={1234.56} />)
  expect(screen.getAllByRole('text')).toHaveLength(1)
  expect(screen.getByLabelText('£1,234.56')).toBeOnTheScreen()
})
