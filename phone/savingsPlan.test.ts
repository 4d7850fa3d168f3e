/*
 * Sets up regular payments in two ways: a weekly plan that needs the bank's approval, and a
 * monthly direct debit that is done within the app.
 */
import { approveAtBank, setUpDirectDebit } from './moneySteps'
import { platform, press, pressInOptions, restart, see, signIn, type, typePasscode } from './steps'

test('a client sets up a savings plan, and the bank’s link starts the app anew', async () => {
  await signIn()
  await press('portfolio-14')
  await pressInOptions('Set up a Savings Plan', 'Continue')
  await press('Select frequency', 'Weekly', 'Start day', 'Monday')
  await type('Amount', '300')
  await press('confirm-field', 'Continue')
  await restart(await approveAtBank('mandate'))
  await typePasscode()
  await see('Savings Plan is set up')
  await press('Continue')
  // The option was called 'Set up a Savings Plan' before; its new name shows that the portfolio
  // knows of the plan.
  await pressInOptions('Savings Plan', 'Show mandate details')
  await see('Max weekly amount')
})

test('a client sets up a direct debit', async () => {
  await signIn('ben')
  await press('portfolio-32')
  await setUpDirectDebit()
  await see('Options')
  expect(await platform.requests({ method: 'POST', path: '/direct-debit/subscriptions/' })).toHaveLength(1)
})
