import { getPriceCaption } from './getPriceCaption'

// Tests run in a zone of their own; the caption is in the client's.
const local = (time: string) => {
  const date = new Date(time)
  const [hours, minutes] = [date.getHours(), date.getMinutes()].map((part) => `${part}`.padStart(2, '0'))
  return `${hours}:${minutes}, ${['2nd', '3rd', '4th'][date.getDate() - 2]} March`
}

const before = 'Previous business day’s close price'

test.each([
  [undefined, before],
  [null, before],
  ['2026-03-02T23:59:59Z', before],
  ['2026-03-03T14:05:00Z', `Price as at ${local('2026-03-03T14:05:00Z')}`],
])('a price of %s', (time, caption) => {
  expect(getPriceCaption(time, Date.parse('2026-03-03T15:00:00Z'))).toBe(caption)
})
