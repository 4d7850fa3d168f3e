import type { Question } from '@/api'
import type { RootState } from '@/store'
import { getClient, getClientAnswersByPortfolio, getDevFeature, getOwner, isClientBusiness } from '@/store'

export const ageCode = 'years_old'
export const turnoverCode = 'annual_turnover'

/** The first pass of a new portfolio, or a later one. */
export type Pass = 'first' | 'retake'

/** The age on file, or what was typed when the question was last asked. */
export const getKnownValue = (
  state: RootState,
  portfolioId: number,
  { id, code }: Pick<Question, 'id' | 'code'>,
) => {
  const age = code === ageCode && getOwner(state)?.age
  if (age) return String(age)
  const answers = getClientAnswersByPortfolio(state, portfolioId)
  return answers.find(({ question_id }) => question_id === id)?.value ?? undefined
}

/**
 * Whether a question gets a page. The old questionnaire asks the age beside the amount, and takes age and turnover as
 * known from then on, unless they have been lost with the other answers.
 */
export const isAsked = (
  state: RootState,
  portfolioId: number,
  pass: Pass,
  question: Pick<Question, 'id' | 'code'>,
) => {
  const { code } = question
  if (getDevFeature(state, 'new-questionnaire')) return true
  if (pass === 'first') return code !== ageCode || isClientBusiness(getClient(state))
  return (
    (code !== ageCode && code !== turnoverCode) || getKnownValue(state, portfolioId, question) === undefined
  )
}
