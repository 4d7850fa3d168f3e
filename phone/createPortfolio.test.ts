import { answerQuestions, reachPlan, typeAnswer } from './moneySteps'
import { platform, press, see, signIn, slide, watchEvents } from './steps'

test('a client opens a managed ISA, one step bolder than recommended', async () => {
  await signIn()
  await reachPlan()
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

test('a client whom no portfolio suits is told so, and so are the analytics', async () => {
  await signIn()
  await answerQuestions('Less than a year')
  const getEvents = watchEvents()
  await press('Continue')
  await see('We are sorry!')
  await press('Dashboard')
  await see('Create Portfolio or Transfer')

  const page = {
    step: 6,
    step_description: 'sorry_cannot_invest',
    regulatory_type: 'ISA',
    version: 'default',
  }
  expect(getEvents('questionnaire_page_visit')).toEqual([page])
  expect(getEvents('questionnaire_completed')).toEqual([{ ...page, text: 'Dashboard' }])
})

test('a business answers questions of its own, and each page is told to the analytics', async () => {
  await signIn('olive')
  await press('Create portfolio', 'Managed for you')
  await see('Which portfolio is right for you?')
  const getEvents = watchEvents()

  await press('Continue')
  await typeAnswer('How much would your company like to invest?', '5000')
  await typeAnswer('What is your company’s annual turnover?', '250000')
  await typeAnswer('How much can you save each month?', '900')
  await press('Over 5 years', 'Bonds', 'Shares', 'Continue', 'Do nothing')
  await see('£250,000')
  await press('Continue')
  await see(/risk level of your company's portfolio/)
  await press('Continue')
  await see('Key Features document (Growth 7)')
  await press('Continue')
  await see('Your portfolio has been created')

  const about = { regulatory_type: 'GIA', version: 'default' }
  const pages = [
    ['initial_question', '5000'],
    ['annual_turnover', '250000'],
    ['monthly_savings_capacity_id', '900'],
    ['investment_period', 'Over 5 years'],
    ['experience', 'Shares; Bonds'],
    ['loss_reaction', 'Do nothing'],
    [],
  ].map(([step_description, text], step) => ({ ...about, step, step_description, text }))
  const plan = { ...about, step: 7, step_description: 'you_selected_portfolio_preset', preset_recommended: 6 }
  expect(getEvents('questionnaire_step_completed')).toEqual(pages)
  expect(getEvents('questionnaire_page_visit')).toEqual([...pages.map(({ text: _, ...page }) => page), plan])
  expect(getEvents('questionnaire_completed')).toEqual([{ ...plan, text: 'Save and continue' }])
  expect(getEvents('portfolio_created')).toEqual([
    { manage_type: 'MANAGED', regulatory_type: 'GIA', preset_type: 'GROWTH', preset_selected: 6 },
  ])
})
