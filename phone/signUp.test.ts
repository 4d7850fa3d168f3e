/*
 * Opens an account from the first screen to the dashboard, then checks that three outside services
 * were each told of it once.
 */
import { releaseKeys } from './fakes/phone'
import { choosePasscode, launch, passTour, phone, platform, press, see, type, until } from './steps'

test('a visitor opens an account, and each outside service hears of it once it has started', async () => {
  // Has to be set before the launch: a service without its key isn't loaded.
  phone.keys = releaseKeys
  phone.hasFirebaseFile = true
  await launch()
  await press('Get started')
  await see('Individual')
  await press('Get started')
  await type('Email', 'zoe@example.com')
  await press('Continue')
  await type('password-field', 'Newcomer123')
  await press("I agree to Brimvale's", 'Save and Continue')
  await choosePasscode()
  await see('Yes, please send me notifications')
  await press('Skip')
  await passTour()
  await see('dashboard')
  // Gives one entry for each event, so a service that was told twice appears twice and fails the
  // comparison below.
  const listTold = () => phone.events.flatMap(({ name, service }) => (name === 'sign_up' ? service : []))
  await until('all to be told', () => listTold().length === 3)
  expect(listTold().sort()).toEqual(['appsFlyer', 'facebook', 'firebase'])
  expect(await platform.requests({ method: 'POST', path: '/client/' })).toHaveLength(1)
})
