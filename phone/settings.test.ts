import { back, platform, press, see, seeNo, signIn, until } from './steps'

test('a client nominates another bank account and shows a hidden portfolio again', async () => {
  await signIn()
  await press('Profile', 'Settings', 'Linked banks & Savings Plans', 'linked-account-2', 'Confirm')
  await until(
    'the nomination',
    async () => (await platform.requests({ path: '/bank-accounts/2/nominate/' })).length === 1,
  )
  await seeNo('Confirm the change of nominated account')
  await press('linked-account-1')
  await see(/^It's been 0 days since/)
  await press('Close')
  await seeNo(/^It's been 0 days since/)
  await back()

  await press('Hidden portfolios', 'Show Old ideas')
  await back()
  await seeNo('Hidden portfolios')
  await press('Notifications', 'Brimvale updates', 'Yes')
  await seeNo(/^Are you sure you want to turn off/)
  expect(await platform.requests({ path: '/notifications/PROMO/' })).toMatchObject([
    { body: { enabled: false } },
  ])
})
