/*
 * Walks a signed-in client from the ETF range into a new portfolio, once by search and once
 * through a collection. Both journeys press through the real screens in order, and the first also
 * checks what reached the platform.
 */
import { back, platform, press, see, seeNo, signIn, type } from './steps'

test('a client finds an ETF, looks inside it and opens a portfolio with it', async () => {
  await signIn()
  await press('etf-range')
  await type('Search', 'world')
  await press('universe-security-card-1')
  await see('£1,234m')
  await see('Show all 20')
  await press('Add to portfolio', 'create-new-portfolio')
  await see('1 security')
  await press('Review', 'Review and continue', 'Save and continue', 'General account')
  await see("You're ready to start investing!")
  await press('Continue')
  await see('Add securities')
  // The list is compared whole: the account type, then the completion, each in a request of its
  // own. A third PATCH would fail too.
  const patches = await platform.requests({ method: 'PATCH', path: '/portfolios/21/' })
  expect(patches.map(({ body }) => body)).toEqual([{ regulatory_type: 'GIA' }, { completed: true }])
})

test('an ETF that was picked in a collection stays picked when the client goes back from there', async () => {
  await signIn()
  await press('etf-range', 'income', 'UK Companies', 'Add to portfolio', 'create-new-portfolio')
  await see('1 security')
  await back()
  await seeNo('collection-page')
  await press('Review')
  await see('Review and continue')
})
