import { setUpDirectDebit } from './moneySteps'
import { phone, platform, press, pressInOptions, see, signIn, type } from './steps'

// The client leaves the Wi-Fi in the second after a press: the change has arrived, and its answer never comes.

const moveCash = async () => {
  await press('portfolio-3', 'Move cash out', 'Pension picks')
  await type('Amount', '50.10')
  await press('Confirm', 'I confirm I have read and understood the above warning', 'Confirm')
  await see('Cash has been moved')
}

const planSavings = async () => {
  await press('portfolio-32')
  await setUpDirectDebit()
}

const openISA = async () => {
  await press('Create Portfolio or Transfer', 'Create portfolio', 'Tax-free', 'Do it yourself')
  await see(/^Add securities\s+to continue$/)
}

const withdraw = async () => {
  await press('portfolio-15')
  await pressInOptions('Withdraw cash')
  await type('Amount', '100.50')
  await press('Withdraw')
  await see('Flexible ISA withdrawal')
  await press('Withdraw')
  await see('Withdrawal request created')
}

test.each([
  ['anna', 'moves cash into a pension', '/transactions/move_cash/', moveCash],
  ['ben', 'sets up a savings plan', '/direct-debit/subscriptions/', planSavings],
  ['anna', 'opens an ISA', '/portfolios/', openISA],
  ['anna', 'withdraws from an ISA', '/withdrawals/goal/15/', withdraw],
])('%s %s, once and as told, though the answer is lost', async (name, _, path, change) => {
  await signIn(name)
  phone.lostAnswers.add(`POST ${path}`)
  await change()
  expect(phone.lostAnswers.size).toBe(0)
  expect(await platform.requests({ method: 'POST', path })).toHaveLength(1)
})
