/*
 * Checks what the app tells Firebase: the page to which messages belong at each moment, and the
 * contents of a basket. The pages are read in turns, and each reading empties the list, so a test
 * must take them in the order in which they come.
 */
import { releaseKeys } from './fakes/phone'
import {
  answer,
  comeBack,
  leave,
  phone,
  press,
  restart,
  see,
  signIn,
  stayAway,
  type,
  typePasscode,
  until,
} from './steps'

beforeEach(() => {
  // Set before a test launches the app, so that it starts with these keys and the Firebase file in
  // place.
  phone.keys = releaseKeys
  phone.hasFirebaseFile = true
})

/** Waits until messages belong to that page, and gives the pages to which they have belonged since the last look. */
const takePages = async (last: string) => {
  await until(`messages for "${last}"`, () => phone.messagePages.at(-1) === last)
  return phone.messagePages.splice(0)
}

test('no message comes up over the lock, and none for the page below it', async () => {
  await signIn()
  expect(await takePages('DashboardScreen')).toEqual([
    'WelcomeScreen',
    'LoginScreen',
    'AppLock',
    'DashboardScreen',
  ])
  // On Android a message sends the app to the background, and would close itself.
  await leave()
  comeBack()
  await stayAway()
  // A single entry also shows that the short absence before this one has moved the messages
  // nowhere.
  expect(await takePages('AppLock')).toEqual(['AppLock'])
  await typePasscode()
  expect(await takePages('DashboardScreen')).toEqual(['DashboardScreen'])

  await restart('brimvale://dashboard/portfolio/12/')
  await see('Hello, Anna!')
  await typePasscode()
  // The dashboard greeted the client on the way, yet it must not appear here: messages go from the
  // lock straight to the linked page.
  expect(await takePages('PortfolioScreen')).toEqual(['AppLock', 'PortfolioScreen'])

  await stayAway()
  await press('Log out')
  await answer('Are you sure you would like to log out?', 'Log out')
  expect(await takePages('WelcomeScreen')).toEqual(['AppLock', 'WelcomeScreen'])
})

test("a basket reaches Firebase as a record for each of a portfolio's ETFs", async () => {
  await signIn()
  await press('etf-range')
  await type('Search', 'world')
  await press('universe-security-card-1', 'Add to portfolio', 'create-new-portfolio', 'Review')
  const { items } = await until('the basket', () => phone.events.find(({ name }) => name === 'view_cart'))
  expect(items).toEqual([
    {
      item_id: '1',
      item_name: 'World Equity',
      item_brand: 'Northlight',
      item_category: 'all-etfs',
      price: 1,
      quantity: 1,
    },
  ])
})
