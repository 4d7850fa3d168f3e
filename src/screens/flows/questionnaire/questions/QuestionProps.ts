import type { ClientAnswer, Question } from '@/api'

/** What the client has picked or typed. */
export type Choice = Pick<ClientAnswer, 'answer_ids' | 'value'>

export interface QuestionProps {
  question: Question
  /** The earlier answer in this pass. */
  held?: Choice
  onAnswer: (choice: Choice) => unknown
}
