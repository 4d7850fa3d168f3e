import { withdraw } from './moneySteps'
import { platform, signIn } from './steps'

test('a client withdraws from an ISA', async () => {
  await signIn()
  await withdraw()
  const sent = await platform.requests({ path: '/withdrawals/goal/15/' })
  expect(sent.map(({ body }) => body)).toEqual([{ debit: 100.5 }])
})
