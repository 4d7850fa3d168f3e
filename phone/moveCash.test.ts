import { platform, press, see, signIn, type } from './steps'

test('a client moves cash into a pension', async () => {
  await signIn()
  await press('portfolio-3', 'Move cash out', 'Pension picks')
  await type('Amount', '50.10')
  await press('Confirm', 'I confirm I have read and understood the above warning', 'Confirm')
  await see('Cash has been moved')
  await see('Add cash')
  const sent = await platform.requests({ path: '/transactions/move_cash/' })
  expect(sent.map(({ body }) => body)).toEqual([{ transfer_from: 3, transfer_to: 24, amount: 50.1 }])
})

test('a client follows the transfer of an ISA', async () => {
  await signIn()
  await press('portfolio-15', 'ISA Transfer')
  await see('Sent to provider: current step')
})
