/*
 * Renders amounts and checks the text as a whole, sign and pence included, and that a missing
 * amount draws nothing.
 */
import { render, screen } from '@testing-library/react-native'
import { PoundsWithPence } from './PoundsWithPence'

// Hidden pence are cut off, not rounded: 1234.99 reads £1,234.
it.each([
  [{ amount: '1234.5' }, '£1,234.50'],
  [{ amount: 1234 }, '£1,234.00'],
  [{ amount: '0.00', withPlus: true }, '£0'],
  [{ amount: '-5.25', withPlus: true }, '-£5.25'],
  [{ amount: '5.25', withPlus: true }, '+£5.25'],
  [{ amount: '1234.99', showPence: false }, '£1,234'],
])('%j reads %s', (props, text) => {
  render(<PoundsWithPence {...props} />)
  expect(screen.getByText(text)).toBeTruthy()
})

it.each([undefined, null, '', Number.NaN])('draws nothing for %s', (amount) => {
  render(<PoundsWithPence amount={amount} />)
  expect(screen.toJSON()).toBeNull()
})
