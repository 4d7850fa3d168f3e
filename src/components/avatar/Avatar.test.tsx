/*
 * Renders the avatar of an owner without a picture and checks the initials and their style.
 */
import { render, screen } from '@testing-library/react-native'
import { ContactActions, createStore } from '@/store'
import { aContact, withStore } from '@/testing'
import { Avatar } from './Avatar'

// Initials are expected as typed, "jd", since the capitals come from the text style. The second
// case has an empty first name.
test.each([
  [{ first_name: 'jane', last_name: 'doe' }, 'jd'],
  [{ first_name: '', last_name: 'Ødegaard' }, 'Ø'],
])('without a picture, %j is shown by initials', async (names, initials) => {
  const { store } = await createStore()
  store.dispatch(ContactActions.setContacts({ contacts: [aContact({ role: 'OWNER', ...names })] }))
  render(<Avatar />, { wrapper: withStore(store) })
  expect(screen.getByText(initials)).toHaveStyle({ textTransform: 'uppercase' })
})
