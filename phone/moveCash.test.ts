/*
 * Follows transfers between a client's own portfolios, from the form over the pension warning to
 * the request that the platform receives.
 */
import { moveCash } from './moneySteps'
import { back, platform, press, see, signIn, type } from './steps'

test('a client moves cash into a pension', async () => {
  await signIn()
  await moveCash()
  await see('Add cash')
  const sent = await platform.requests({ path: '/transactions/move_cash/' })
  // The typed '50.10' has to arrive as the number 50.1, and just once: a second request would make
  // the list longer.
  expect(sent.map(({ body }) => body)).toEqual([{ transfer_from: 3, transfer_to: 24, amount: 50.1 }])
})

test('going back from the warning about pensions leads to the form', async () => {
  await signIn()
  await press('portfolio-3', 'Move cash out', 'Pension picks')
  await type('Amount', '50.10')
  await press('Confirm')
  await see(/^You are moving cash/)
  await back()
  await see('Amount')
})

test('a client follows the transfer of an ISA', async () => {
  await signIn()
  await press('portfolio-15', 'ISA Transfer')
  await see('Sent to provider: current step')
})
