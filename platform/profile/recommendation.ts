import type { Id } from '../../src/api/records/common'
import type { ClientAnswer } from '../../src/api/records/portfolio'

/** Places of the questions that decide. */
const PERIOD = 4
const REACTION = 6

/** From the reaction to a loss, the calmest first. */
const PRESETS = [3, 5, 7, 9]

/** The preset that the answers lead to. A second answer to a question doesn't count. */
export const recommendPreset = (answers: Pick<ClientAnswer, 'question_id' | 'answer_ids'>[]): Id | null => {
  const choice = (place: number) => {
    const answer = answers.find(({ question_id }) => question_id % 100 === place)
    return answer?.answer_ids[0] ? answer.answer_ids[0] % 10 : null
  }
  const period = choice(PERIOD)
  const reaction = choice(REACTION)
  if (!period || period === 1 || !reaction) return null
  return PRESETS[reaction - 1] ?? null
}
