import { choosePasscode, launch, passTour, platform, press, see, type } from './steps'

test('a visitor opens an account', async () => {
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
  expect(await platform.requests({ method: 'POST', path: '/client/' })).toHaveLength(1)
})
