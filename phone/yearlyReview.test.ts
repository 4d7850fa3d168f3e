import type { FlowName } from '@/services'
import type { FlowParameters } from '@/store'
import { back, platform, press, see, seeNo, signIn, type, until, watchEvents } from './steps'

const batch = '/questionnaire/client_answers_batch/'
const previous = /^Below are your previous answers/
const review = 'Please confirm that all answers are correct'

const begin = (flowName: FlowName, parameters: FlowParameters = { portfolioId: 18 }) => {
  const { StoreService }: typeof import('@/services') = require('@/services')
  const { NavigationActions }: typeof import('@/store') = require('@/store')
  StoreService.getStore()!.dispatch(NavigationActions.setFlow({ flowName, parameters }))
}

const failOnce = (method: string, path: string) =>
  platform.control('rules', { method, path, status: 400, body: {} })

const getBatches = async () =>
  (await platform.requests({ method: 'POST', path: batch })).map(({ body }) =>
    (body as { answers: { answer_ids: number[]; value: string | null }[] }).answers.map(
      ({ answer_ids, value }) => value ?? answer_ids[0],
    ),
  )

const typeAnswer = async (question: string, value: string) => {
  await see(question)
  await type(question, value)
  await press('Continue')
}

/** A business isn't asked for its income. */
const answerFromSavings = async (reaction: string, period = 'Over 5 years') => {
  await typeAnswer('How much can you save each month?', '300')
  await press(period, 'Funds', 'Continue', reaction)
  await see(review)
}

const answerFromIncome = async (reaction: string, period?: string) => {
  await typeAnswer('What is your yearly income before tax?', '50000')
  await answerFromSavings(reaction, period)
}

/** The portfolio's page, open at its plan. */
const expectEnd = () => see('One-off payment')

test('new answers survive a failed recommendation and a failed save, and are the stored ones afterwards', async () => {
  await signIn()
  await see('Create Portfolio or Transfer')
  begin('portfolio-yearly-review')
  await press('Confirm information', 'Something has changed', 'Continue')
  await typeAnswer('How old are you?', '38')
  await answerFromIncome('Sell everything')

  const recommendation = { method: 'POST', path: '/questionnaire/recommended_preset/' }
  await failOnce(recommendation.method, recommendation.path)
  await press('Continue')
  await see('Something went wrong')
  await see(review)
  await press('Continue')
  await see('Current: Growth 7')
  await see('New: Growth 3')

  await failOnce('POST', batch)
  await press('Continue')
  await until('the first batch', async () => (await getBatches()).length === 1)
  await press('Continue')
  await expectEnd()
  const answers = ['38', '50000', '300', 2043, 2052, 2061]
  expect(await getBatches()).toEqual([answers, answers])

  // For a quarter of an hour the answers aren't loaded again: these are the ones that the app has stored.
  begin('portfolio-retake-questionnaire')
  await see('Sell everything')
  await press('Answers are still correct')
  await see('Thank you for completing your Brimvale MOT')
  await seeNo('Cancel')
  await failOnce('POST', batch)
  await press('Continue', 'Cancel')
  await expectEnd()
  expect((await getBatches())[2]).toEqual(answers)
})

test('answers that fail to load force no retake, and the old questionnaire sends the stored age', async () => {
  await platform.control('platform', { flags: { 'new-questionnaire': false } }, 'PATCH')
  await platform.control('clients/anna@example.com', { owner: { age: 0 } }, 'PATCH')
  await signIn()
  await see('Create Portfolio or Transfer')
  await failOnce('GET', '/questionnaire/client_answers/')
  begin('portfolio-retake-questionnaire')
  await see('Try again')
  await seeNo('Retake questionnaire')
  await press('Try again')
  await see(previous)
  await press('Something has changed')
  await answerFromIncome('Do nothing')
  await press('Continue')
  await see('Your optimal portfolio has not changed')
  await press('Continue')
  await expectEnd()
  expect(await getBatches()).toEqual([[expect.stringMatching(/^[1-9]\d$/), '50000', '300', 2043, 2052, 2063]])
})

test('changes to the personal details go to support, and the review goes on', async () => {
  await signIn()
  await see('Create Portfolio or Transfer')
  begin('portfolio-yearly-review')
  await press('Change information')
  await type('Changes', 'I have married')
  await press('Save and continue')
  await see(previous)
  const [sent] = await platform.requests({ method: 'POST', path: '/client/message/' })
  expect(sent?.body).toEqual({
    message: 'I have married',
    name: expect.stringMatching(/^Anna /),
    email: 'anna@example.com',
  })
})

test('a second retake that fits no preset does not show the result of the first', async () => {
  await platform.control('platform', { flags: { 'new-questionnaire': false } }, 'PATCH')
  await signIn()
  await see('Create Portfolio or Transfer')
  begin('portfolio-retake-questionnaire')
  await press('Something has changed')
  await answerFromIncome('Buy more')
  await press('Continue', 'Retake risk questionnaire')
  await answerFromIncome('Buy more', 'Less than a year')
  await press('Continue')
  await see('We were not able to match you to a portfolio')
})

test('the old questionnaire does not ask a business for its turnover again, and keeps the stored one', async () => {
  await platform.control('platform', { flags: { 'new-questionnaire': false } }, 'PATCH')
  await signIn('olive')
  await see('Create portfolio')
  begin('portfolio-retake-questionnaire', { portfolioId: 63 })
  await press('Something has changed')
  await answerFromSavings('Buy more')
  await press('Continue')
  await see('New: Growth 9')
  await press('Continue')
  await expectEnd()
  expect(await getBatches()).toEqual([[expect.stringMatching(/^[1-9]\d+$/), '300', 4043, 4052, 4064]])
})

test('who gives up after a failed save is asked anew, also for what was known', async () => {
  await platform.control('platform', { flags: { 'new-questionnaire': false } }, 'PATCH')
  await signIn('olive')
  await see('Create portfolio')
  begin('portfolio-retake-questionnaire', { portfolioId: 63 })
  await press('Answers are still correct')
  await failOnce('POST', batch)
  await press('Continue', 'Cancel')
  await expectEnd()

  begin('portfolio-retake-questionnaire', { portfolioId: 63 })
  await see('Our risk questionnaire has been updated')
  await seeNo('Answers are still correct')
  await press('Retake questionnaire')
  await typeAnswer('What is your company’s annual turnover?', '900000')
  await answerFromSavings('Buy more')
  await press('Continue')
  await see('New: Growth 9')
  await press('Continue')
  await expectEnd()
  expect((await getBatches())[1]).toEqual(['900000', '300', 4043, 4052, 4064])
})

test('the old questionnaire of a new portfolio asks an unknown age beside the amount', async () => {
  await platform.control('platform', { flags: { 'new-questionnaire': false } }, 'PATCH')
  await platform.control('clients/anna@example.com', { owner: { age: 0 } }, 'PATCH')
  await signIn()
  await see('Create Portfolio or Transfer')
  begin('portfolio-create', { manageType: 'MANAGED' })
  await press('ISA')
  await type('I would like to invest', '500')
  await typeAnswer('How old are you?', '17')
  await see('You must be at least 18 years old')
  await typeAnswer('How old are you?', '18')
  await answerFromIncome('Sell some')
  await press('Continue')
  await see('This is your selected portfolio')
  const sent = await platform.requests({ method: 'POST', path: '/questionnaire/client_answers/' })
  expect(sent).toHaveLength(6)
  expect(sent[0]?.body).toMatchObject({ question_id: 201, value: '18' })
})

test('a portfolio that fails to load after accepted answers doesn’t make them look lost', async () => {
  await signIn()
  await see('Create Portfolio or Transfer')
  begin('portfolio-retake-questionnaire')
  await press('Answers are still correct')
  const isDown = { method: 'GET', path: '/portfolios/18/', status: 500, body: {}, times: 99 }
  await platform.control('rules', isDown)
  await press('Continue')
  await see(/^Your answers are saved/)
  await platform.control('rules', undefined, 'DELETE')
  await press('Try again')
  await expectEnd()
})

test('a retake from the settings ends on the portfolio, with the dashboard behind it', async () => {
  await signIn()
  await press('Profile', 'Settings', 'Managed portfolios', 'managed-18')
  await see('How long do you want to invest?')
  const getEvents = watchEvents()
  await press('Retake questionnaire', 'Something has changed', 'Continue')
  await typeAnswer('How old are you?', '38')
  await answerFromIncome('Do nothing')
  await press('Continue')
  await see('Your optimal portfolio has not changed')
  await press('Continue')
  await expectEnd()
  expect(await getBatches()).toHaveLength(1)
  const about = { regulatory_type: 'ISA', version: 'default' }
  const answers = { ...about, step_description: 'previous_questions_two_options_below' }
  const result = { ...about, step_description: 'which_instruments_invested_in_before_result' }
  expect(getEvents('retake_questionnaire_page_visit')).toEqual([answers, result])
  expect(getEvents('retake_questionnaire_page_click')).toEqual([
    { ...answers, text: 'Something has changed' },
  ])
  await back()
  await see('Create Portfolio or Transfer')
})
