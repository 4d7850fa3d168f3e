import { wait } from '@/services'

const answers = new Set<Promise<unknown>>()

/**
 * What must not be broken off: a press may need several answers before its change can leave, and a token works only
 * once.
 */
export const underWay = {
  add: <Answer>(answer: Promise<Answer>) => {
    answers.add(answer)
    const end = () => answers.delete(answer)
    answer.then(end, end)
    return answer
  },
  /** Settles once nothing is under way, and those who have waited for it have heard how it has ended. */
  end: async () => {
    while (answers.size) {
      await Promise.allSettled(answers)
      await wait(0)
    }
  },
}
