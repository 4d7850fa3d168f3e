import { z } from 'zod'
import { Id } from '../../src/api/records/common'
import { ClientAnswer, Question, RecommendedPreset } from '../../src/api/records/portfolio'
import { questionnaireOf } from '../catalogue/questions'
import type { Call } from '../http'
import { invalid, notFound, readBody, route } from '../http'
import { changePreset } from '../money/changePreset'
import { portfolioOf } from '../money/lookup'
import type { Account, World } from '../world'
import { recommendPreset } from './recommendation'

const listQuestions = ({ world, query }: Call) => {
  const questionnaireId = questionnaireOf(query.get('client_type'), query.get('regulatory_type'))
  if (!questionnaireId) throw invalid('regulatory_type')
  return world.catalogue.questions.filter(({ questionnaire_id }) => questionnaire_id === questionnaireId)
}

/** The age is sent as a number. */
const Value = z
  .union([z.string(), z.number().transform(String)])
  .nullish()
  .transform((value) => value ?? null)

const Choice = z.object({ answer_ids: z.array(Id).nullish(), value: Value })
const Answer = Choice.extend({ question_id: Id })

const checkAnswer = (
  { catalogue }: World,
  { question_id, answer_ids, value }: z.infer<typeof Answer>,
): Pick<ClientAnswer, 'question_id' | 'answer_ids' | 'value'> => {
  const question = catalogue.questions.find(({ id }) => id === question_id)
  if (!question) throw invalid('question_id')
  const chosen = answer_ids ?? []
  if (chosen.some((id) => !question.answers.some((answer) => answer.id === id))) throw invalid('answer_ids')
  return { question_id, answer_ids: chosen, value }
}

const readGoal = ({ account }: Call, id: unknown) => portfolioOf(account, id).settings.id

const answersOf = ({ profile }: Account, goalId: Id) =>
  profile.answers.filter(({ goal_id }) => goal_id === goalId)

const listAnswers = (call: Call) => answersOf(call.account, readGoal(call, call.query.get('goal_id')))

const addAnswer = (call: Call): ClientAnswer => {
  const { goal_id, ...wanted } = readBody(call, Answer.extend({ goal_id: Id }))
  const answer = {
    id: call.world.nextId(),
    goal_id: readGoal(call, goal_id),
    ...checkAnswer(call.world, wanted),
  }
  call.account.profile.answers.push(answer)
  return answer
}

const changeAnswer = (call: Call): ClientAnswer => {
  const answer = call.account.profile.answers.find(({ id }) => id === Number(call.params.id))
  if (!answer) throw notFound()
  const { question_id } = answer
  return Object.assign(answer, checkAnswer(call.world, { question_id, ...readBody(call, Choice) }))
}

const removeAnswers = (call: Call) => {
  const goalId = readGoal(call, call.query.get('goal_id'))
  const { profile } = call.account
  profile.answers = profile.answers.filter(({ goal_id }) => goal_id !== goalId)
}

/** Adds them to those that are there. */
const addAnswers = (call: Call) => {
  const { world, account } = call
  const { goal_id, answers } = readBody(call, z.object({ goal_id: Id, answers: z.array(Answer) }))
  const portfolio = portfolioOf(account, goal_id)
  const checked = answers.map((answer) => checkAnswer(world, answer))
  account.profile.answers.push(...checked.map((answer) => ({ id: world.nextId(), goal_id, ...answer })))
  const preset = recommendPreset(answersOf(account, goal_id))
  portfolio.settings.data_confirmed = world.now()
  portfolio.settings.preset_recommended = preset
  // Answers that fit no preset leave the money where it is.
  if (preset) changePreset(world, portfolio, preset)
}

const recommendForAnswers = (call: Call) => {
  const { answers } = readBody(call, z.object({ answers: z.array(Answer) }))
  const preset = recommendPreset(answers.map((answer) => checkAnswer(call.world, answer)))
  return preset === null ? {} : { preset_recommended_id: preset }
}

const recommendForPortfolio = (call: Call) => {
  const portfolio = portfolioOf(call.account, call.params.id)
  const { settings } = portfolio
  const preset = recommendPreset(answersOf(call.account, settings.id))
  settings.preset_recommended = preset
  if (settings.state === 'NEW') settings.preset = preset
  return preset === null ? {} : { preset_recommended: preset }
}

const ANSWERS = '/questionnaire/client_answers/'

export const questionnaireRoutes = [
  route('GET', '/questionnaire/questions/', listQuestions, { answer: z.array(Question) }),
  route('GET', ANSWERS, listAnswers, { answer: z.array(ClientAnswer) }),
  route('POST', ANSWERS, addAnswer, { answer: ClientAnswer }),
  route('PATCH', `${ANSWERS}:id/`, changeAnswer, { answer: ClientAnswer }),
  route('DELETE', ANSWERS, removeAnswers),
  route('POST', '/questionnaire/client_answers_batch/', addAnswers),
  route('POST', '/questionnaire/recommended_preset/', recommendForAnswers, {
    answer: RecommendedPreset.partial(),
  }),
  route('GET', '/portfolios/recommended/:id/:years/', recommendForPortfolio, {
    answer: z.object({ preset_recommended: Id.optional() }),
  }),
]
