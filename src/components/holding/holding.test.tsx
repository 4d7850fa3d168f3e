/*
 * Renders the holding card, the ETF card and the section headline with tables of weights, and
 * checks the exact text that each combination gives.
 */
import { render, screen } from '@testing-library/react-native'
import { PercentageBar } from '../../ui/PercentageBar'
import { HoldingCard } from './HoldingCard'
import { HoldingSecurityCard } from './HoldingSecurityCard'
import { SectionHeadline } from './SectionHeadline'

// The last column is the bar's value, which isn't rounded: 0.04 reads as less than 0.1% but still
// reaches the bar as 0.04.
test.each([
  [{}, '—', 0],
  [{ actual: 0 }, '0%', 0],
  [{ target: 12.5 }, '12.5%', 12.5],
  [{ actual: 0.04, target: 5 }, '<\u202f0.1%/5%', 0.04],
  [{ actual: 0.04, target: 5, review: true }, '<\u202f0.1% → 5%', 5],
  [{ target: 5, review: true }, '5%', 5],
])('a holding of %j reads "%s"', (weights, text, share) => {
  const { UNSAFE_getByType } = render(<HoldingCard name="Apple" {...weights} />)
  expect(screen.getByText(text)).toBeTruthy()
  expect(UNSAFE_getByType(PercentageBar).props.value).toBe(share)
})

// A lone 0 reads as a dash here, while beside a target it reads 0%.
test.each([
  [{ actual: 0 }, '—'],
  [{ actual: 0, target: 5 }, '0%/5%'],
  [{ actual: 3, target: 5, review: true }, '3% → 5%'],
])('an ETF of %j reads "%s"', (weights, text) => {
  render(<HoldingSecurityCard title="World Equity" {...weights} />)
  expect(screen.getByText(text)).toBeTruthy()
})

// The header's texts are joined without a space, hence "40.3%/ 40%£1,234.50".
test.each([
  [{}, 'Bonds —'],
  [{ actual: null, target: 5 }, 'Bonds 0%'],
  [{ actual: '0.04', showTarget: true }, 'Bonds <\u202f0.1%/ —'],
  [{ actual: '40.26', target: 40, showTarget: true, amount: 1234.5 }, 'Bonds 40.3%/ 40%£1,234.50'],
])('a section of %j reads "%s"', (figures, text) => {
  render(<SectionHeadline title="Bonds" {...figures} />)
  expect(screen.getByRole('header')).toHaveTextContent(text)
})
