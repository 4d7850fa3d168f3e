import { choosePasscode, launch, press, see, type } from './steps'

test('a client with a second factor signs in with a code by SMS', async () => {
  await launch()
  await press('Customer login')
  await type('Your email', 'tara@example.com')
  await type('Password', 'Password123')
  await press('login-button', 'Didn’t receive the notification?', 'Send confirmation code')
  await type('Confirmation code', '123456')
  await choosePasscode()
  await see('portfolio-72')
})
