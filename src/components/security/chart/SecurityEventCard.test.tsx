import { render, screen } from '@testing-library/react-native'
import { aTradeEvent } from '@/testing'
import { SecurityEventCard } from './SecurityEventCard'

const { data } = aTradeEvent()
const trade = (type: 'BUY' | 'SELL', value: string) =>
  aTradeEvent({ type, data: { ...data, price: '81.4', quantity: '3.0405', value } })

test.each([
  [[trade('BUY', '250')], ['Bought', 'Price', '£81.40', 'Shares', '3.0405', 'Value', '£250.00']],
  [[trade('SELL', '0.10')], ['Sold', 'Price', '£81.40', 'Shares', '3.0405', 'Value', '£0.10']],
  [
    [trade('SELL', '5'), trade('BUY', '0.10'), trade('BUY', '0.20')],
    ['22 Jan 2024', 'Bought', '-£0.30', 'Sold', '+£5'],
  ],
])('one trade is told in full, several are summed up: %#', (events, texts) => {
  render(<SecurityEventCard events={events} securityId={1} side="left" style={{ left: 200 }} />)
  expect(screen.getAllByText(/./).map(({ props }) => props.children)).toEqual(texts)
})
