import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { ContactApi } from '@/api'
import { navigationRef } from '@/services'
import { ContactActions, getOwner } from '@/store'
import { setUpApp, withScreen } from '@/testing'
import { AddressScreenContent } from './AddressScreenContent'

// The mock of the sheets draws all of them, and this one would start searches of its own.
jest.mock('@/sheets/countries/CountriesSheet', () => ({ CountriesSheet: () => null }))

const app = setUpApp()

const shown = (...labels: string[]) => labels.map((label) => screen.getByLabelText(label).props.value)
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text)

test('follows the stored address until the first edit, and then saves what the screen shows', async () => {
  await app.logIn()
  const [owner] = (await ContactApi.getContacts()).data ?? []
  const reload = (city: string, months_at_address: number) => {
    const addresses = [{ ...owner!.addresses[0]!, city, months_at_address }]
    act(() => void app.store.dispatch(ContactActions.setContacts({ contacts: [{ ...owner!, addresses }] })))
  }
  const fields = ['City', 'Years', 'Months']

  render(<AddressScreenContent />, { wrapper: withScreen(app.store) })
  expect(screen.getByRole('button', { name: 'Save' })).toBeDisabled()
  reload('Leeds', 26)
  expect(shown(...fields)).toEqual(['Leeds', '2', '2'])
  type('Address 1st line', '2 New Road')
  reload('York', 60)
  expect(shown(...fields)).toEqual(['Leeds', '2', '2'])

  await app.takeRequests()
  await app.addRule({ method: 'GET', path: '/contacts/', status: 500, body: {} })
  fireEvent.press(screen.getByRole('button', { name: 'Save' }))
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('Entities'))
  const saved = { street: '2 New Road', city: 'Leeds', months_at_address: 26 }
  const [sent] = await app.takeRequests()
  expect(sent?.body).toMatchObject(saved)
  expect(sent?.body).not.toHaveProperty('id')
  expect(getOwner(app.store.getState())?.addresses).toMatchObject([saved, { is_current: false }])
})

test.each<[string, [field: string, text: string][], string[]]>([
  ['a corrected street keeps it', [['Address 1st line', '2 New Road']], ['5', '0']],
  ['the same postcode in other letters keeps it', [['Postcode', ' sw1p3jx']], ['5', '0']],
  ['less than a month takes its place', [['Years', '0']], ['0', '0']],
  ['another postcode ends it', [['Postcode', 'LS1 1AA']], ['', '']],
  [
    'the old postcode brings it back',
    [
      ['Postcode', 'SW1P 3J'],
      ['Postcode', 'SW1P 3JX'],
    ],
    ['5', '0'],
  ],
  [
    'a new time outlives the new postcode',
    [
      ['Months', '3'],
      ['Years', '0'],
      ['Postcode', 'LS1 1AA'],
    ],
    ['0', '3'],
  ],
  [
    'a new time adds nothing of the old one',
    [
      ['Postcode', 'LS1 1AA'],
      ['Months', '3'],
    ],
    ['', '3'],
  ],
])('of the time at the old home, %s', async (_, edits, expected) => {
  await app.reset()
  await app.logIn()
  app.store.dispatch(ContactActions.setContacts({ contacts: (await ContactApi.getContacts()).data ?? [] }))
  render(<AddressScreenContent />, { wrapper: withScreen(app.store) })
  for (const [label, text] of edits) type(label, text)
  expect(shown('Years', 'Months')).toEqual(expected)
  expect(screen.queryByText('At least 1')).toBeNull()
  await app.takeRequests()
  fireEvent.press(screen.getByRole('button', { name: 'Save' }))
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('Entities'))
  const months_at_address = 12 * Number(expected[0]) + Number(expected[1])
  expect((await app.takeRequests())[0]?.body).toMatchObject({ months_at_address })
})
