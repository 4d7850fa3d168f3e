import { platform, press, pressInOptions, see, signIn, type } from './steps'

test('a client withdraws from an ISA', async () => {
  await signIn()
  await press('portfolio-15')
  await pressInOptions('Withdraw cash')
  await type('Amount', '100.50')
  await press('Withdraw')
  await see('Flexible ISA withdrawal')
  await press('Withdraw')
  await see('Withdrawal request created')
  const sent = await platform.requests({ path: '/withdrawals/goal/15/' })
  expect(sent.map(({ body }) => body)).toEqual([{ debit: '100.50' }])
})
