/*
 * Puts questions and answers into the state through the actions and reads them back through the
 * selectors. Questions are stored by kind of portfolio and the platform's answers by portfolio id,
 * so a lookup of questions by id needs the portfolio itself in the state to work out its kind. The
 * answers of the pass being taken are kept apart from both.
 */
import type { ClientAnswer, Question } from '@/api'
import { aPortfolio } from '@/testing'
import { PortfolioActions } from '../portfolio/slice'
import { stateAfter } from '../stateAfter'
import { getClientAnswersByPortfolio, getCurrentAnswers, getQuestionnaire } from './selectors'
import type { QuestionnaireType } from './slice'
import { QuestionnaireActions } from './slice'

const { setQuestions, setPortfolioAnswers, setClientAnswer } = QuestionnaireActions

const aQuestion = (id: number, type: Question['type'] = 'SINGLE', questionnaire_id = 4): Question => ({
  id,
  questionnaire_id,
  code: `question-${id}`,
  title: 'How long will you invest?',
  description: { title: '', text: '' },
  svg: '',
  type,
  answers: [],
})

const anAnswer = (question_id: number, changes: Partial<ClientAnswer> = {}): ClientAnswer => ({
  id: 1,
  question_id,
  goal_id: 1,
  answer_ids: [9],
  value: null,
  ...changes,
})

const growthISA: QuestionnaireType = { manageType: 'MANAGED', regulatoryType: 'ISA', presetType: 'GROWTH' }
/**
 * Portfolio 12 is of the growthISA kind. Portfolio 13 differs only in its wrapper, which is enough
 * to make it another kind.
 */
const portfolios = PortfolioActions.setPortfolios({
  portfolios: [
    aPortfolio({ id: 12, manage_type: 'MANAGED', regulatory_type: 'ISA', preset_type: 'GROWTH' }),
    aPortfolio({ id: 13, manage_type: 'MANAGED', regulatory_type: 'GIA', preset_type: 'GROWTH' }),
  ],
})

test("a portfolio's questions are those loaded for its kind", () => {
  const questions = [aQuestion(1), aQuestion(2)]
  const state = stateAfter(portfolios, setQuestions({ portfolioType: growthISA, questions }))
  expect(getQuestionnaire(state, 12)).toEqual(questions)
  // Nothing is stored for the GIA kind, and 99 isn't among the portfolios, so its kind can't even
  // be worked out. Both give an empty list.
  expect(getQuestionnaire(state, 13)).toEqual([])
  expect(getQuestionnaire(state, 99)).toEqual([])
})

test('the newest questionnaire of a kind is asked, also when another kind shares it', () => {
  const [old, published] = [[aQuestion(1)], [aQuestion(2, 'SINGLE', 5)]]
  const growthGIA: QuestionnaireType = { ...growthISA, regulatoryType: 'GIA' }
  const state = stateAfter(
    portfolios,
    setQuestions({ portfolioType: growthISA, questions: old }),
    setQuestions({ portfolioType: growthISA, questions: published }),
    setQuestions({ portfolioType: growthGIA, questions: published }),
  )
  // For 12 the second action has replaced the old questions under the same key. For 13 the same
  // questions are stored once more under the key of its own kind.
  expect([12, 13].map((id) => getQuestionnaire(state, id))).toEqual([published, published])
})

test('new questions start a new pass', () => {
  const state = stateAfter(
    setClientAnswer({ clientAnswer: anAnswer(1) }),
    setQuestions({ portfolioType: growthISA, questions: [aQuestion(1)] }),
  )
  // The answer has to be given before the questions arrive, since it is setQuestions that empties
  // the current answers.
  expect(getCurrentAnswers(state)).toEqual({})
})

test('stored answers come in the order of the questions, each with its question', () => {
  const questions = [aQuestion(3, 'TEXT'), aQuestion(7)]
  const state = stateAfter(
    portfolios,
    setQuestions({ portfolioType: growthISA, questions }),
    setPortfolioAnswers({
      portfolioId: 12,
      clientAnswers: [
        anAnswer(8),
        anAnswer(7, { answer_ids: [1] }),
        anAnswer(3, { value: '40000' }),
        anAnswer(7, { answer_ids: [2] }),
      ],
    }),
  )
  // The answers are kept in a record by question id, and integer keys are listed in ascending
  // order, so 8, 7, 3, 7 comes out as 3, 7, 8. Of the two answers to question 7 the later one
  // stays. Question 3 is a TEXT one, so its answer_ids of [9] are emptied. No question 8 is
  // loaded, so that answer has none. Each goal_id of 1 gives way to the portfolio's 12.
  expect(getClientAnswersByPortfolio(state, 12)).toEqual([
    anAnswer(3, { value: '40000', answer_ids: [], goal_id: 12, question: questions[0] } as object),
    anAnswer(7, { answer_ids: [2], goal_id: 12, question: questions[1] } as object),
    anAnswer(8, { goal_id: 12 }),
  ])
  expect(getClientAnswersByPortfolio(state, 13)).toEqual([])
})
