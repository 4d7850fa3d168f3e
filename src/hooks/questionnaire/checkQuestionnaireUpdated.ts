import type { ClientAnswer } from '@/api'

/** Whether the answers that the platform holds no longer fit the questionnaire. Ask only once they are loaded. */
export const checkQuestionnaireUpdated = (answers: Pick<ClientAnswer, 'answer_ids' | 'value'>[]) =>
  answers.length === 0 ||
  answers.some(({ answer_ids, value }) => !answer_ids?.length && (value === null || value === undefined))
