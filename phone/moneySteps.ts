import { back, phone, platform, press, pressInOptions, see, type, until } from './steps'

// What a client does with money in more than one journey.

/** Waits until the bank's page has opened, and approves there. Gives the link with which the bank leads back. */
export const approveAtBank = async (page: 'data' | 'payment' | 'mandate') => {
  await until("the bank's page", () => phone.opened.find((address) => address.includes(`/bank/${page}/`)))
  const { return_uri } = await platform.control<{ return_uri: string }>('bank', { approve: true })
  return return_uri
}

/** Sets up £100 a month, from the portfolio's page and back to it. */
export const setUpDirectDebit = async () => {
  await pressInOptions('Set up a Savings Plan', 'Continue')
  await type('Monthly investment', '100')
  await type('Monthly payment day', '1')
  await press('confirm-field', 'Continue', 'Confirm details')
  await see(/is being processed/)
  await back()
  await press('OK')
}

/** Moves £50.10 into a pension, from the dashboard. */
export const moveCash = async () => {
  await press('portfolio-3', 'Move cash out', 'Pension picks')
  await type('Amount', '50.10')
  await press('Confirm', 'I confirm I have read and understood the above warning', 'Confirm')
  await see('Cash has been moved')
}

/** Withdraws £100.50 from an ISA, from the dashboard. */
export const withdraw = async () => {
  await press('portfolio-15')
  await pressInOptions('Withdraw cash')
  await type('Amount', '100.50')
  await press('Withdraw')
  await see('Flexible ISA withdrawal')
  await press('Withdraw')
  await see('Withdrawal request created')
}

export const typeAnswer = async (question: string, value: string) => {
  await see(question)
  await type(question, value)
  await press('Continue')
}

/** From the dashboard to the summary of the answers for a new managed ISA of £500. */
export const answerQuestions = async (term: string) => {
  await press('Create Portfolio or Transfer', 'Create portfolio')
  await see('Tax-free')
  await press('Tax-free', 'Managed for you')
  await see('Which portfolio is right for you?')
  await press('Continue')
  await typeAnswer('I would like to invest', '500')
  await typeAnswer('How old are you?', '38')
  await typeAnswer('What is your yearly income before tax?', '42000')
  await typeAnswer('How much can you save each month?', '250')
  await press(term, 'Funds', 'Continue', 'Sell some')
  await see('Please confirm that all answers are correct')
}

/** From the dashboard to the plan of a new managed ISA: £500, and "Growth 5" is recommended. */
export const reachPlan = async () => {
  await answerQuestions('Over 5 years')
  await press('Continue')
  await see('This is your selected portfolio')
}
