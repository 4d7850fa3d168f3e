/*
 * Follows a client through the profile and to a gift, and compares what the screen says with what
 * left the app: the uploaded file, the copied link and the claim.
 */
import { back, openLink, phone, platform, press, see, seeNo, signIn } from './steps'

test('a client changes the picture and copies the link for friends', async () => {
  await signIn()
  await press('Profile', 'Personal info')
  await see('anna@example.com')
  await back()
  await press('Change your profile picture', 'Upload')
  await seeNo('AE')
  const [upload] = await platform.requests({ path: '/client/avatar/' })
  expect(upload?.body).toMatchObject({ avatar: { filename: 'avatar.jpg', type: 'image/jpeg' } })
  await press('Continue', 'Earn up to £50', 'Copy link')
  await see('Referral link copied')
  expect(phone.clipboard).toContain('http')
})

test('a client opens a bonus', async () => {
  await signIn('ben')
  await openLink('brimvale://claim-bonus')
  await press('Open the box!')
  await see('£50')
  await press('Continue')
  await seeNo('£50')
  // The bonus must be claimed by one request, however many screens the journey has shown.
  expect(await platform.requests({ path: '/bonuses/claim/' })).toHaveLength(1)
})
