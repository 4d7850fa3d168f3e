import { back, phone, platform, press, restart, see, signIn, type, typePasscode, until } from './steps'

test('a client sets up a savings plan, and the bank’s link starts the app anew', async () => {
  await signIn()
  await press('portfolio-14', 'Options', 'Set up a Savings Plan', 'Continue')
  await press('Select frequency', 'Weekly', 'Start day', 'Monday')
  await type('Amount', '300')
  await press('confirm-field', 'Continue')
  await until('the bank’s page', () => phone.opened.length === 1)

  const { return_uri } = await platform.control<{ return_uri: string }>('bank', { approve: true })
  await restart(return_uri)
  await typePasscode()
  await see('Savings Plan is set up')
  await press('Continue', 'Options', 'Savings Plan', 'Show mandate details')
  await see('Max weekly amount')
})

test('a client sets up a direct debit', async () => {
  await signIn('ben')
  await press('portfolio-32', 'Options', 'Set up a Savings Plan', 'Continue')
  await type('Monthly investment', '100')
  await type('Monthly payment day', '1')
  await press('confirm-field', 'Continue', 'Confirm details')
  await see(/is being processed/)
  await back()
  await press('OK')
  await see('Options')
  expect(await platform.requests({ method: 'POST', path: '/direct-debit/subscriptions/' })).toHaveLength(1)
})
