/*
 * Checks which step the yearly review and the questionnaire retake begin with, and where confirmed
 * answers lead. The flows are questioned directly through answerStart and answerReport, with a
 * state built by stateAfter from store actions, so no screen is drawn. The resulting step is
 * compared by structure with one built from the same step helpers.
 */
import type { UnknownAction } from '@reduxjs/toolkit'
import type { ClientAnswer, Portfolio, Question } from '@/api'
import { ClientActions, FeatureActions, PortfolioActions, QuestionnaireActions, stateAfter } from '@/store'
import { aClient, aPortfolio } from '@/testing'
import type { Flow } from '../engine/createFlow'
import { answerReport, answerStart } from '../engine/createFlow'
import type { Step } from '../engine/steps'
import { dispatch, inOrder, open, showAbovePortfolio } from '../engine/steps'
import { retakeQuestionnaireFlow } from './retakeQuestionnaireFlow'
import { yearlyReviewFlow } from './yearlyReviewFlow'

const portfolioId = 18
const parameters = { portfolioId }
/**
 * One row uses this: with the same questions and empty answers as the "no answers" row, the flags
 * turn the expected screen from RetakeQuestionnaireScreen into InitQuestionnaireScreen.
 */
const newQuestionnaire = FeatureActions.setFeatures({
  features: { 'master-feature': true, 'new-questionnaire': true },
})
/**
 * The manage and preset types must stay the same as in the portfolioType below, under which the
 * questions are stored.
 */
const managed = aPortfolio({ id: portfolioId, manage_type: 'MANAGED', preset_type: 'GROWTH' })
const questionnaire = [
  PortfolioActions.setPortfolios({ portfolios: [managed] }),
  QuestionnaireActions.setQuestions({
    portfolioType: { manageType: 'MANAGED', regulatoryType: 'GIA', presetType: 'GROWTH' },
    questions: [{ id: 1 }] as Question[],
  }),
]
/**
 * The index of an answer becomes its id and question_id, and the given fields override the
 * defaults. Called without arguments it stores an empty list, which means answers loaded but none
 * given, unlike leaving the action out.
 */
const stored = (...answers: Partial<ClientAnswer>[]) =>
  QuestionnaireActions.setPortfolioAnswers({
    portfolioId,
    clientAnswers: answers.map((answer, id) => ({
      id,
      question_id: id,
      goal_id: portfolioId,
      answer_ids: [],
      value: null,
      ...answer,
    })),
  })
const answers = open('PortfolioAnswersScreen', parameters)
const questions = open('RetakeQuestionnaireScreen', parameters)

// A single empty answer is enough to ask the questions again: stored({ answer_ids: [1] }, {})
// leaves answer 1 with no answer_ids and a null value. The value '0' counts as given, so that row
// shows the answers.
test.each<[string, Flow, UnknownAction[], Step]>([
  ['a review', yearlyReviewFlow, [], open('ViewPersonalInformationScreen')],
  [
    'a review before the registration',
    yearlyReviewFlow,
    [ClientActions.setClient({ client: aClient({ state: 'NOT_COMPLETED' }) })],
    answers,
  ],
  ['a retake, answers not loaded', retakeQuestionnaireFlow, questionnaire, answers],
  ['a retake, questions not loaded', retakeQuestionnaireFlow, [stored()], answers],
  [
    'a retake, whole answers',
    retakeQuestionnaireFlow,
    [...questionnaire, stored({ answer_ids: [1] }, { value: '0' })],
    answers,
  ],
  ['a retake, no answers', retakeQuestionnaireFlow, [...questionnaire, stored()], questions],
  [
    'a retake, one answer empty',
    retakeQuestionnaireFlow,
    [...questionnaire, stored({ answer_ids: [1] }, {})],
    questions,
  ],
  [
    'a new retake',
    retakeQuestionnaireFlow,
    [...questionnaire, stored(), newQuestionnaire],
    open('InitQuestionnaireScreen'),
  ],
])('%s starts without the answers of another pass', (_, flow, actions, step) => {
  // The deletion has to come before the screen opens; otherwise the screen would meet what an
  // earlier pass left behind.
  expect(answerStart(flow, { parameters, state: stateAfter(...actions), event: '' })).toEqual(
    inOrder(dispatch(QuestionnaireActions.deleteClientAnswers()), step),
  )
})

// Preset 7 against a recommended 7, or no preset at all, goes on to the corrections. Preset 8
// against 7 shows the result with the recommended one.
test.each<[Partial<Portfolio>, Step]>([
  [{ preset: 7, preset_recommended: 7 }, open('CorrectAnswersScreen', parameters)],
  [{ preset: null, preset_recommended: 7 }, open('CorrectAnswersScreen', parameters)],
  [
    { preset: 8, preset_recommended: 7 },
    showAbovePortfolio(portfolioId, 'QuestionnaireResultScreen', { portfolioId, presetRecommendedId: 7 }),
  ],
])('confirmed answers of a portfolio with %j', (fields, step) => {
  const portfolios = [aPortfolio({ id: portfolioId, ...fields })]
  const state = stateAfter(PortfolioActions.setPortfolios({ portfolios }))
  expect(
    answerReport(yearlyReviewFlow, 'PortfolioAnswersScreen', { parameters, state, event: 'confirm' }),
  ).toEqual(step)
})
