import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { ContactApi } from '@/api'
import { navigationRef } from '@/services'
import { ContactActions, getOwner } from '@/store'
import { setUpApp, withScreen } from '@/testing'
import { AddressScreenContent } from './AddressScreenContent'

// The mock of the sheets draws all of them, and this one would start searches of its own.
jest.mock('@/sheets/countries/CountriesSheet', () => ({ CountriesSheet: () => null }))

const app = setUpApp()

test('follows the stored address until the first edit, and then saves what the screen shows', async () => {
  await app.logIn()
  const [owner] = (await ContactApi.getContacts()).data ?? []
  const reload = (city: string, months_at_address: number) => {
    const addresses = [{ ...owner!.addresses[0]!, city, months_at_address }]
    act(() => void app.store.dispatch(ContactActions.setContacts({ contacts: [{ ...owner!, addresses }] })))
  }
  const shown = () => ['City', 'Years', 'Months'].map((label) => screen.getByLabelText(label).props.value)

  render(<AddressScreenContent />, { wrapper: withScreen(app.store) })
  expect(screen.getByRole('button', { name: 'Save' })).toBeDisabled()
  reload('Leeds', 26)
  expect(shown()).toEqual(['Leeds', '2', '2'])
  fireEvent.changeText(screen.getByLabelText('Address 1st line'), '2 New Road')
  reload('York', 60)
  expect(shown()).toEqual(['Leeds', '2', '2'])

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
