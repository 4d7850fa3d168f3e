import { choosePasscode, findNative, launch, platform, press, report, see, type } from './steps'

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

test('a recovery phrase signs in with the blanks that a keyboard or a note adds', async () => {
  await platform.control('clients/tara@example.com', { second_auth_factors: ['RECOVERY_CODE'] }, 'PATCH')
  await launch()
  await press('Customer login')
  await type('Your email', 'tara@example.com')
  await type('Password', 'Password123')
  await press('login-button')
  const text = ' Quiet river stone\nmaple  under cloud '
  await type('Recovery phrase', text)
  report(await findNative('TextInput', 'Recovery phrase'), 'onSubmitEditing', { text })
  await choosePasscode()
  await see('Save your recovery phrase')
})
