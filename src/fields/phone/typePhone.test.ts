/*
 * Checks the typing rules without a screen, by running texts through typePhone, readTypedPhone and
 * toInternational, the same path that the field takes.
 */
import examples from 'libphonenumber-js/examples.mobile.json'
import { getCountries, getExampleNumber } from 'libphonenumber-js/min'
import { findDialCountry, toInternational } from './countries'
import { readTypedPhone, toDigits, typePhone } from './typePhone'

/**
 * Each key is added to the text that the key before it produced, as in the field.
 */
const type = (keys: string, iso2: string) =>
  [...keys].reduce((shown, key) => typePhone(shown, shown + key, iso2), '')
const paste = (text: string, iso2: string) => typePhone('', text, iso2)

it('keeps the example number of every country, however it is written and entered', () => {
  const countries = getCountries().filter((iso) => findDialCountry(iso.toLowerCase()))
  // Guards the test itself: with no countries left, the list of changed numbers would be empty and
  // pass.
  expect(countries.length).toBeGreaterThan(230)
  const changed = countries.flatMap((iso) => {
    const iso2 = iso.toLowerCase()
    const example = getExampleNumber(iso, examples)!
    const international = example.formatInternational()
    const ways = [
      example.nationalNumber,
      example.formatNational(),
      international,
      international.replace('+', '00'),
    ]
    return ways.flatMap((written) =>
      [type, paste].flatMap((enter) => {
        const held = toInternational(
          readTypedPhone(enter(written, iso2), iso2),
          findDialCountry(iso2)!.dialCode,
        )
        // A number that was kept adds nothing, so one run names every country, way of entry and
        // spelling that went wrong.
        return held === example.number ? [] : [`${iso}, ${enter.name} ${written}: ${held}`]
      }),
    )
  })
  expect(changed).toEqual([])
})

it.each([
  // National numbers that begin with the digits of their own dial code.
  ['in', '91234567891'],
  ['it', '39312345678'],
  ['ru', '79123456789'],
])('%s: no digit of %s goes while it is typed', (iso2, keys) => {
  // Without "+" or "00" no dial code is looked for, so the leading 91, 39 or 7 stays.
  expect(toDigits(type(keys, iso2))).toBe(keys)
})

it('refuses a key too many, but cuts nothing off a pasted text', () => {
  expect(type('20255501239', 'us')).toBe('(202)555-0123')
  // Thirteen digits come at once into an empty field. That isn't one more than before, so they
  // stay whole, though ungrouped.
  expect(paste('7700 900456 123', 'gb')).toBe('7700900456123')
})
