import { toPounds } from './toPounds'

test.each([
  ['1000.10', '1000.1'],
  ['0.07', '0.07'],
  ['1234.5678', '1234.5678'],
  ['99999999.99', '99999999.99'],
  ['0', '0'],
  [150.1, '150.1'],
])('%p is sent as %s', (amount, sent) => expect(JSON.stringify(toPounds(amount))).toBe(sent))

test.each(['', '1,000', '12345678901234567.01', '0.12345678901234567891'])('"%s" isn’t sent', (amount) =>
  expect(() => toPounds(amount)).toThrow(),
)
