import type { Id } from '../../src/api/records/common'
import type { ClientAnswer } from '../../src/api/records/portfolio'
import { BUSINESS } from '../catalogue/questions'

interface Recommended {
  clientId: Id
  portfolioId: Id
  questionnaireId: Id
  /** Place of the answer to the question about a loss: it decides the preset. */
  reaction: number
}

const RECOMMENDED: Recommended[] = [
  { clientId: 1, portfolioId: 16, questionnaireId: 1, reaction: 2 },
  { clientId: 1, portfolioId: 17, questionnaireId: 1, reaction: 1 },
  { clientId: 1, portfolioId: 18, questionnaireId: 2, reaction: 3 },
  { clientId: 4, portfolioId: 52, questionnaireId: 1, reaction: 2 },
  { clientId: 5, portfolioId: 63, questionnaireId: 4, reaction: 2 },
]

/** The answers behind the presets that the seeds recommend. */
export const seedAnswers = (clientId: Id, age = 0): ClientAnswer[] =>
  RECOMMENDED.filter((each) => each.clientId === clientId).flatMap(
    ({ portfolioId, questionnaireId, reaction }) => {
      const isBusiness = questionnaireId === BUSINESS
      const texts = [isBusiness ? '250000' : String(age), isBusiness ? null : '42000', '250']
      const choices = [null, null, null, 3, 1, reaction]
      return choices.flatMap((choice, index): ClientAnswer[] => {
        const place = index + 1
        const value = texts[index] ?? null
        if (!choice && !value) return []
        const questionId = 100 * questionnaireId + place
        return [
          {
            id: 10 * portfolioId + place,
            question_id: questionId,
            goal_id: portfolioId,
            answer_ids: choice ? [10 * questionId + choice] : [],
            value,
          },
        ]
      })
    },
  )
