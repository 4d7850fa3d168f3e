import { moveCash, setUpDirectDebit, withdraw } from './moneySteps'
import { phone, platform, press, see, signIn } from './steps'

// The client leaves the Wi-Fi in the second after a press: the change has arrived, and its answer never comes.

const planSavings = async () => {
  await press('portfolio-32')
  await setUpDirectDebit()
}

const openISA = async () => {
  await press('Create Portfolio or Transfer', 'Create portfolio', 'Tax-free', 'Do it yourself')
  await see(/^Add securities\s+to continue$/)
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
