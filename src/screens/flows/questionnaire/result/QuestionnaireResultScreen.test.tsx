import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { PortfolioApi } from '@/api'
import { NotificationService } from '@/services'
import {
  getClientAnswersByPortfolio,
  getCurrentAnswers,
  getPortfolio,
  isKnown,
  learn,
  PortfolioActions,
  QuestionnaireActions,
} from '@/store'
import { aPreset, setUpApp } from '@/testing'
import { renderScreen } from '@/testing/renderScreen'

const answer = { id: null, goal_id: 18, question_id: 206, answer_ids: [2061], value: null }
const path = '/questionnaire/client_answers_batch/'

const showError = jest.spyOn(NotificationService, 'showError')

const app = setUpApp()
beforeEach(async () => {
  showError.mockClear()
  await app.reset()
  await app.logIn()
  const { dispatch } = app.store
  dispatch(
    PortfolioActions.setPresets({ presets: [3, 7].map((id) => aPreset({ id, title: `Growth ${id}` })) }),
  )
  dispatch(PortfolioActions.setPortfolios({ portfolios: [(await PortfolioApi.fetchPortfolio(18)).data!] }))
  dispatch(QuestionnaireActions.setClientAnswer({ clientAnswer: answer }))
})

const draw = (presetRecommendedId?: number | null) =>
  renderScreen(app.store, 'QuestionnaireResultScreen', { portfolioId: 18, presetRecommendedId })
const getButtons = () => screen.getAllByRole('button').map(({ props }) => props.accessibilityLabel)

test.each([
  [3, 'Your portfolio may no longer be suitable for you', ['Retake risk questionnaire', 'Continue']],
  [7, 'Your optimal portfolio has not changed', ['Continue']],
  [null, 'We were not able to match you to a portfolio', ['Retake risk questionnaire', 'Contact support']],
  [0, 'We were not able to match you to a portfolio', ['Retake risk questionnaire', 'Contact support']],
])('recommended %s: %s', async (recommended, title, buttons) => {
  await draw(recommended)
  expect(screen.getByText(title)).toBeTruthy()
  expect(getButtons()).toEqual(['Cancel', ...buttons])
})

test('answers that could not be saved go out again, and only then the journey goes on', async () => {
  const getBatches = async () => (await app.readRequests()).filter((request) => request.path === path)
  await app.addRule({ path, status: 500, body: {} })
  const reports = await draw(3)
  expect(screen.getByLabelText('Current: Growth 7')).toBeTruthy()
  expect(screen.getByLabelText('New: Growth 3')).toBeTruthy()

  fireEvent.press(screen.getByText('Continue'))
  await waitFor(async () => expect(await getBatches()).toHaveLength(1))
  const again = await screen.findByText('Continue')
  expect(reports).toEqual([])

  fireEvent.press(again)
  await waitFor(() => expect(reports).toEqual(['next']))
  const batch = { goal_id: 18, answers: [answer] }
  expect((await getBatches()).map(({ body }) => body)).toEqual([batch, batch])
})

test('answers that have arrived count as saved, though the reply is lost', async () => {
  await app.addRule({ path, status: 0, carryOut: true })
  const reports = await draw(3)
  fireEvent.press(screen.getByText('Continue'))
  await waitFor(() => expect(reports).toEqual(['next']))
  expect(getClientAnswersByPortfolio(app.store.getState(), 18)).toMatchObject([{ answer_ids: [2061] }])
})

test('answers that never arrived don’t count as saved, though the portfolio was confirmed since it was stored', async () => {
  const [stored] = app.store.getState().portfolio.items
  const portfolio = { ...stored!, data_confirmed: '2024-01-15T09:00:00Z' }
  app.store.dispatch(PortfolioActions.setPortfolios({ portfolios: [portfolio] }))
  await app.addRule({ path, status: 0 })
  const reports = await draw(3)
  fireEvent.press(screen.getByText('Continue'))
  await waitFor(() => expect(showError).toHaveBeenCalled())
  expect(reports).toEqual([])
  expect(getCurrentAnswers(app.store.getState())).toEqual({ 206: answer })
})

test('what the portfolio said before the answers were accepted no longer counts as known', async () => {
  const isLatest = () => isKnown(app.store.getState(), ['latestPortfolio'], { portfolioId: 18 })
  expect(isLatest()).toBe(true)
  const period = { ...answer, question_id: 204, answer_ids: [2043] }
  app.store.dispatch(QuestionnaireActions.setClientAnswer({ clientAnswer: period }))
  await app.addRule({ method: 'GET', path: '/portfolios/18/', status: 500, body: {} })
  const reports = await draw(3)
  fireEvent.press(screen.getByText('Continue'))
  await waitFor(() => expect(reports).toEqual(['next']))
  expect(isLatest()).toBe(false)
  await act(() => app.store.dispatch(learn(['latestPortfolio'], { portfolioId: 18 })))
  expect(isLatest()).toBe(true)
  expect(getPortfolio(app.store.getState(), 18)).toMatchObject({ preset: 3 })
})

test('another retake starts without answers', async () => {
  const reports = await draw(null)
  fireEvent.press(screen.getByText('Retake risk questionnaire'))
  await waitFor(() => expect(reports).toEqual(['details']))
  expect(getCurrentAnswers(app.store.getState())).toEqual({})
})
