import { platform, press, see, signIn, slide, type } from './steps'

const typeAnswer = async (question: string, value: string) => {
  await see(question)
  await type(question, value)
  await press('Continue')
}

test('a client opens a managed ISA, one step bolder than recommended', async () => {
  await signIn()
  await press('Create Portfolio or Transfer', 'Create portfolio')
  await see('Tax-free')
  await press('Tax-free', 'Managed for you')
  await see('Which portfolio is right for you?')
  await press('Continue')
  await typeAnswer('I would like to invest', '500')
  await typeAnswer('How old are you?', '38')
  await typeAnswer('What is your yearly income before tax?', '42000')
  await typeAnswer('How much can you save each month?', '250')
  await press('Over 5 years', 'Funds', 'Continue', 'Sell some')
  await see('Please confirm that all answers are correct')
  await press('Continue')

  await see('This is your selected portfolio')
  await slide(5, 'Risk')
  await press('Continue')
  await see('Key Features document (Growth 6)')
  await press('Continue', /^I understand the risk/, 'Confirm')
  await see('Your portfolio has been created')
  await press('Continue')
  await see('Growth 6')
  const [, plan, completion] = await platform.requests({ method: 'PATCH' })
  expect([plan?.body, completion?.body]).toMatchObject([{ preset: 6 }, { completed: true }])
})
