import { act, renderHook } from '@testing-library/react-native'
import { PortfolioApi, QuestionnaireApi } from '@/api'
import { NotificationService } from '@/services'
import { getCurrentAnswers, QuestionnaireActions } from '@/store'
import { setUpApp, watchRequests, withStore } from '@/testing'
import { useQuestionnaire } from './useQuestionnaire'

const portfolioId = 18
const stored = '/questionnaire/client_answers/'
const batch = '/questionnaire/client_answers_batch/'

const showError = jest.spyOn(NotificationService, 'showError')

const app = setUpApp()
const finishRequests = watchRequests()
beforeEach(async () => {
  showError.mockClear()
  await app.reset()
  await app.logIn()
})

const answer = (answerId: number) => ({
  id: null,
  goal_id: portfolioId,
  question_id: Math.floor(answerId / 10),
  answer_ids: [answerId],
  value: null,
})
const cautious = [answer(2043), answer(2061)]
const bold = [answer(2043), answer(2064)]

const open = () => renderHook(useQuestionnaire, { wrapper: withStore(app.store) }).result.current
const save = () => {
  const { setPortfolioAnswers } = open()
  return act(() => setPortfolioAnswers({ portfolioId, answers: cautious }).finally(finishRequests))
}

/** The choices that the platform holds, and the risk level that they have led to. */
const readPlatform = async () => {
  const { data: answers } = await QuestionnaireApi.fetchPortfolioAnswers(portfolioId)
  const { data: portfolio } = await PortfolioApi.fetchPortfolio(portfolioId)
  return [...answers!.flatMap(({ answer_ids }) => answer_ids), `preset ${portfolio!.preset}`]
}

test.each([
  ['both requests are answered', []],
  ['the deletion is lost', [{ method: 'DELETE', path: stored, status: 0 }]],
  ['the deletion’s answer is lost', [{ method: 'DELETE', path: stored, status: 0, carryOut: true }]],
  ['the deletion is refused', [{ method: 'DELETE', path: stored, status: 404, body: {} }]],
  ['the answer to the new ones is lost', [{ path: batch, status: 0, carryOut: true }]],
])('new answers replace the stored ones, without a word, when %s', async (_, rules) => {
  for (const rule of rules) await app.addRule(rule)
  expect((await save()).error).toBeUndefined()
  expect(await readPlatform()).toEqual([2043, 2061, 'preset 3'])
  expect(showError).not.toHaveBeenCalled()
})

test.each([0, 500, 400])('answers that fail with %i are sent again by the next press', async (status) => {
  app.store.dispatch(QuestionnaireActions.setClientAnswer({ clientAnswer: cautious[0]! }))
  await app.addRule({ path: batch, status, body: {} })
  expect((await save()).error).toBeDefined()
  expect(showError).toHaveBeenCalledTimes(1)
  expect(getCurrentAnswers(app.store.getState())).toEqual({ 204: cautious[0] })
  expect((await save()).error).toBeUndefined()
  expect(await readPlatform()).toEqual([2043, 2061, 'preset 3'])
})

test('answers given while others are on their way aren’t forgotten, nor mixed with them', async () => {
  const [earlier, later] = [open(), open()]
  const clientAnswer = bold[1]!
  await act(async () => {
    const first = earlier.setPortfolioAnswers({ portfolioId, answers: cautious })
    app.store.dispatch(QuestionnaireActions.setClientAnswer({ clientAnswer }))
    const second = later.setPortfolioAnswers({ portfolioId, answers: bold })
    await first
    expect(getCurrentAnswers(app.store.getState())).toEqual({ 206: clientAnswer })
    await second.finally(finishRequests)
  })
  expect(await readPlatform()).toEqual([2043, 2064, 'preset 9'])
})
