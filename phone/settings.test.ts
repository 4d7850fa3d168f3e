/*
 * Takes a client through the settings for bank accounts, hidden portfolios, notifications and
 * Savings Plans. `see` and `seeNo` check what the screen shows, `platform.requests` what has
 * reached the platform. Where an answer has to go wrong, `platform.control` sets that up before
 * the step that meets it.
 */
import { findAll } from './harness/screen'
import { back, platform, press, see, seeNo, signIn, type, until } from './steps'

const banks = 'Linked banks & Savings Plans'

test('a client nominates another bank account and shows a hidden portfolio again', async () => {
  await signIn()
  await press('Profile', 'Settings', banks, 'linked-account-2', 'Confirm')
  await until(
    'the nomination',
    async () => (await platform.requests({ path: '/bank-accounts/2/nominate/' })).length === 1,
  )
  await seeNo('Confirm the change of nominated account')
  // Account 2 was nominated a moment ago, so another one is met by a notice that counts 0 days.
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

test('the sheet names the account, and refuses another after a nomination that has got through unseen', async () => {
  await platform.control('clients/anna@example.com', { bank_accounts: { 3: { state: 'APPROVED' } } }, 'PATCH')
  await signIn()
  await press('Profile', 'Settings', banks, 'linked-account-2')
  await until('its number on card and sheet', () => findAll('Account number 23456789').length === 2)
  // Status 0 together with `carryOut`: the nomination is made on the platform, but its answer is
  // lost.
  await platform.control('rules', { path: '/bank-accounts/2/nominate/', status: 0, carryOut: true })
  // The reload of the accounts fails as well, so the app can't learn from it that account 2 was
  // nominated.
  await platform.control('rules', { method: 'GET', path: '/bank-accounts/', status: 0 })
  await press('Confirm')
  await see('Something went wrong')
  await seeNo('Confirm the change of nominated account')
  // The sheet still offers "Confirm", as the app knows of no nomination. The notice comes only
  // after that press, and no request for account 3 may go out.
  await press('linked-account-3', 'Confirm')
  await see(/^It's been 0 days since/)
  expect(await platform.requests({ path: '/bank-accounts/3/nominate/' })).toEqual([])
})

test('plans are changed and stopped from their list, which follows', async () => {
  // A change to a plan ends on the page of its portfolio, from where one step back leads to the
  // list.
  const leavePortfolio = async () => {
    await see('Options')
    await back()
    await see('Your bank accounts')
  }
  await signIn()
  await press('Profile', 'Settings', banks, 'plan-16')
  await type('Monthly investment', '150')
  await press('confirm-field', 'Continue', 'Confirm details', 'OK')
  await leavePortfolio()
  await see('£150 on 1st of each month')
  await press('plan-16', 'Stop monthly payment', 'Stop payment')
  await leavePortfolio()
  await press('plan-12', 'Stop Savings Plan')
  await see('Are you sure you want to stop the Savings Plan?')
  await press('Stop Savings Plan')
  await leavePortfolio()
  // With plans 16 and 12 both stopped none is left, so the heading goes too.
  await seeNo('Savings Plans')
})
