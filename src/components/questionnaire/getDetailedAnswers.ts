import type { ClientAnswer, Question } from '@/api'
import { ageCode, turnoverCode } from '@/hooks'
import { formatMoney } from '@/services'

type Answer = Pick<ClientAnswer, 'answer_ids' | 'value'>

const moneyCodes = [turnoverCode, 'total_pre_tax_income_id', 'monthly_savings_capacity_id']

/** In the order of the question's answers, not of the ids. */
export const getAnswerTitles = ({ answers }: Question, ids: number[]) =>
  answers.filter(({ id }) => ids.includes(id)).map(({ title }) => title)

const getTexts = (question: Question, { answer_ids, value }: Answer) => {
  if (question.type !== 'TEXT') return getAnswerTitles(question, answer_ids ?? [])
  return [moneyCodes.includes(question.code) ? formatMoney(value) : (value ?? '')]
}

/** Each question but the age, with what was answered in words. */
export const getDetailedAnswers = (questions: Question[], answers: ClientAnswer[]) =>
  (answers.length === 0 ? [] : questions)
    .filter(({ code }) => code !== ageCode)
    .map((question) => {
      const answer = answers.find(({ question_id }) => question_id === question.id)
      return {
        question_id: question.id,
        question: question.title,
        answers: answer ? getTexts(question, answer) : [],
      }
    })
