import { api } from '../client/api'
import type { Client } from '../records/client'
import type { Id, Wrapper } from '../records/common'
import type { ClientAnswer, Question, RecommendedPreset } from '../records/portfolio'
import type { PortfolioType } from './portfolioForms'

interface AnswersForPreset {
  client_type: Client['type']
  regulatory_type: Wrapper
  preset_type: PortfolioType['presetType']
  answers: Partial<ClientAnswer>[]
}

/** The risk questionnaire. Answers belong to a portfolio, here called `goal_id`. */
export const QuestionnaireApi = {
  fetchQuestions: ({ regulatoryType, presetType }: PortfolioType, clientType: Client['type']) =>
    api.list.get<Question[]>('/questionnaire/questions/', {
      client_type: clientType,
      regulatory_type: regulatoryType,
      preset_type: presetType,
    }),
  fetchPortfolioAnswers: (id: Id) =>
    api.list.get<ClientAnswer[]>(`/questionnaire/client_answers/?goal_id=${id}`),
  /** Changes the answer that has an id, adds one that has none. */
  setClientAnswer: (answer: ClientAnswer) => {
    const { id, answer_ids, value, goal_id } = answer
    if (!id) return api.record.post<ClientAnswer>('/questionnaire/client_answers/', answer)
    return api.record.patch<ClientAnswer>(`/questionnaire/client_answers/${id}/`, {
      answer_ids,
      value,
      goal_id,
    })
  },
  /** New answers wait for it, and for a second try: both together take no longer than another request. */
  deleteClientAnswers: (id: Id) =>
    api.delete(`/questionnaire/client_answers/?goal_id=${id}`, { timeout: 15_000 }),
  /** Stores nothing. */
  recommendedPreset: (fields: AnswersForPreset) =>
    api.maybeEmpty.post<RecommendedPreset>('/questionnaire/recommended_preset/', fields),
  /** Adds them to those that are there. */
  clientAnswersBatch: (fields: { goal_id: Id; answers: Partial<ClientAnswer>[] }) =>
    api.post('/questionnaire/client_answers_batch/', fields),
}
