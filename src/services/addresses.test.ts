/*
 * Checks the one-line form of an address and the search for a country by name.
 */
import { findCountry, getAddressString } from './addresses'

const countries = [
  { country_id: 2635167, country: 'United Kingdom' },
  { country_id: 6252001, country: 'United States' },
]
const home = { street: '1 High Street', street2: '', city: 'Leeds', postcode: 'LS1 1AA' }

// Country 7 isn't in the list, so its part is left out together with its comma; a missing address
// gives an empty line.
test.each([
  [{ ...home, country: 2635167 }, '1 High Street, Leeds, United Kingdom, LS1 1AA'],
  [{ ...home, country: 7 }, '1 High Street, Leeds, LS1 1AA'],
  [undefined, ''],
])('%j reads "%s"', (address, line) => {
  expect(getAddressString(address, countries)).toBe(line)
})

test('a country is found by its name in any letters, and none by no name', () => {
  expect(findCountry(countries, 'united kingdom')).toBe(countries[0])
  expect(findCountry(countries, '')).toBeUndefined()
})
