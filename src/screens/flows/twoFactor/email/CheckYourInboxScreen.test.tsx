/*
 * Renders the inbox screen in a real navigator, since it acts on focus, and checks which address
 * its text names.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render, screen } from '@testing-library/react-native'
import { ClientActions, ContactActions } from '@/store'
import { aClient, aContact, setUpApp, watchRequests, withStore } from '@/testing'
import { CheckYourInboxScreen } from './CheckYourInboxScreen'

const app = setUpApp()
const finishRequests = watchRequests()
const Stack = createNativeStackNavigator()

// In the second row the owner's contact and the client have different addresses, and the contact's
// must win. Without contacts the client's is used.
test.each([
  ['the client’s', [], 'ben@example.com'],
  ['the contact’s', [aContact({ role: 'OWNER', email: 'new@example.com' })], 'new@example.com'],
])('the text names %s address', async (_, contacts, email) => {
  await app.reset()
  await app.logIn('ben')
  app.store.dispatch(ClientActions.setClient({ client: aClient({ email: 'ben@example.com' }) }))
  app.store.dispatch(ContactActions.setContacts({ contacts }))
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="CheckYourInboxScreen" component={CheckYourInboxScreen} />
      </Stack.Navigator>
    </NavigationContainer>,
    { wrapper: withStore(app.store) },
  )
  // The pattern fits only the text for a sent e-mail, so a failure text would fail the test too.
  expect(await screen.findByText(new RegExp(`^We've sent an email to ${email} with`))).toBeTruthy()
  await act(finishRequests)
})
