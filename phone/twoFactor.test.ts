import { back, openLink, phone, platform, press, see, signIn, type } from './steps'

test('a client switches two-factor authentication on, with a phrase and with the phone', async () => {
  const link = 'brimvale://two-factor-auth-setup/?token=setup-2'
  await signIn('ben')
  await press('Profile', 'Settings', 'Login Settings', '2-factor authentication')
  await see('Check your inbox')
  await openLink(link)
  await press('Recovery phrase')
  await see('amber birch cedar delta ember frost')
  await press('Copy phrase')
  await see('Recovery phrase copied')
  expect(phone.clipboard).toBe('amber birch cedar delta ember frost')
  await press(/^I've written down/, 'Finish')
  await see('You have activated 2-factor authentication')
  await back()
  await press('Continue')
  await see('On')

  await openLink(link)
  await press('Text message')
  await type('phone-field', '7700900457')
  await press('Send confirmation code')
  await type('code-field', '123456')
  await press('Continue')
  await see('+447700900457')
  expect(await platform.requests({ path: '/oauth/2fa/sms/auth/' })).toHaveLength(1)
})
