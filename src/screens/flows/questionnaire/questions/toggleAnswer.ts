import type { Question } from '@/api'

/** The ticks after a tap, in the order in which they were made. An exclusive answer stands alone. */
export const toggleAnswer = ({ answers }: Pick<Question, 'answers'>, ticked: number[], tapped: number) => {
  const isExclusive = (answerId: number) =>
    answers.find(({ id }) => id === answerId)?.extra_data?.exclusive === true
  if (ticked.includes(tapped)) return ticked.filter((id) => id !== tapped)
  return isExclusive(tapped) ? [tapped] : [...ticked.filter((id) => !isExclusive(id)), tapped]
}
