/*
 * Checks how found addresses become the client's address fields, and that the sheet offers only
 * those of the latest postcode. The conversion is called directly. For the sheet, `beforeEach`
 * makes a fresh store and replaces the look-up by a promise whose resolver lands in `answers`, so
 * the test decides when and in which order the postcodes are answered.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import type { ApiResponse, FoundAddress } from '@/api'
import { PostcodesApi } from '@/api'
import type { AddressFields } from '@/services'
import { NotificationService } from '@/services'
import type { AppStore } from '@/store'
import { createStore } from '@/store'
import { AddressListSheet } from './AddressListSheet'
import { toClientAddress } from './toClientAddress'

type Answer = ApiResponse<FoundAddress[]>

const countries = [{ country_id: 2635167, country: 'United Kingdom' }]
const flat: FoundAddress = {
  line_1: 'Flat 2',
  line_2: '1 High Street',
  line_3: 'Northgate',
  post_town: 'STOKE-ON-TRENT',
  country: 'Wales',
}

// `toMatchObject` compares only the fields that a row names. With "Northgate" in `line_3` the
// first two lines are joined into `street`; once it is empty, "1 High Street" moves to `street2`.
// "Wales" is looked up as the United Kingdom, while "Mars" and an empty country give 0.
test.each([
  [flat, { street: 'Flat 2 1 High Street', street2: 'Northgate', city: 'Stoke On Trent', country: 2635167 }],
  [
    { ...flat, line_3: '' },
    { street: 'Flat 2', street2: '1 High Street' },
  ],
  [
    { ...flat, post_town: "KING'S LYNN", country: 'Mars' },
    { city: 'Kings Lynn', country: 0 },
  ],
  [
    { ...flat, post_town: 'ST. ALBANS', country: '' },
    { city: 'St Albans', country: 0 },
  ],
])('%j becomes %j', (found, address) => {
  expect(toClientAddress(found, 'ST1 1AA', countries)).toMatchObject(address)
})

const answers: Record<string, (answer: Partial<Answer>) => Promise<void>> = {}
let store: AppStore
const chosen: AddressFields[] = []

const Sheet = ({ postcode }: { postcode: string }) => (
  <Provider store={store}>
    <AddressListSheet postcode={postcode} onSelectAddress={(address) => chosen.push(address)} />
  </Provider>
)

beforeEach(async () => {
  store = (await createStore({ readAll: async () => ({}), write: async () => {} })).store
  jest.spyOn(PostcodesApi, 'searchByPostcode').mockImplementation(
    (postcode) =>
      new Promise((resolve) => {
        answers[postcode] = (answer) => act(async () => resolve(answer as Answer))
      }),
  )
})

test('only the addresses of the latest postcode are offered, and a failed look-up is told', async () => {
  const showError = jest.spyOn(NotificationService, 'showError')
  const { rerender } = render(<Sheet postcode="ST1 1AA" />)
  rerender(<Sheet postcode="ST1 1AB" />)
  await answers['ST1 1AB']?.({ ok: true, data: [flat] })
  // The older postcode answers last. Its effect has been cleaned up by then, so "Flat 9" must not
  // replace the list on show.
  await answers['ST1 1AA']?.({ ok: true, data: [{ ...flat, line_1: 'Flat 9' }] })
  expect(screen.queryByText(/Flat 9/)).toBeNull()
  fireEvent.press(screen.getByText('Flat 2 1 High Street, Northgate, Stoke On Trent, ST1 1AB'))
  expect(chosen).toMatchObject([{ street2: 'Northgate', postcode: 'ST1 1AB' }])

  rerender(<Sheet postcode="XX1" />)
  await answers.XX1?.({ ok: false, status: 401 })
  expect(screen.queryByText(/Flat/)).toBeNull()
  // One message in all: neither the dropped answer nor the good one raised any.
  expect(showError.mock.calls).toEqual([['Something went wrong']])
  expect(screen.getByRole('button', { name: 'Cancel' })).toBeEnabled()
})
