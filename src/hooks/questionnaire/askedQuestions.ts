import type { Question } from '@/api'
import type { RootState } from '@/store'
import { getClient, getDevFeature, isClientBusiness } from '@/store'

export const ageCode = 'years_old'
export const turnoverCode = 'annual_turnover'

/** The first pass of a new portfolio, or a later one. */
export type Pass = 'first' | 'retake'

/**
 * Whether a question gets a page. The old questionnaire asks the age beside the amount, and takes age and turnover
 * as known from then on.
 */
export const isAsked = (state: RootState, pass: Pass, { code }: Pick<Question, 'code'>) => {
  if (getDevFeature(state, 'new-questionnaire')) return true
  if (pass === 'retake') return code !== ageCode && code !== turnoverCode
  return code !== ageCode || isClientBusiness(getClient(state))
}
