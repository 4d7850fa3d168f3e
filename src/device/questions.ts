import type { AlertButton } from './Alert'
import { createValue } from './createValue'

export interface Question {
  id: number
  title: string
  message?: string
  buttons: AlertButton[]
  /** Drawn above the lock when a lock screen asks, else below it. */
  isFromLock: boolean
}

const open = createValue<readonly Question[]>([])
let lastId = 0

/** The questions that wait for an answer, oldest first; on phones, which show their own alerts, there are none. */
export const questions = {
  getAll: open.get,
  subscribe: open.subscribe,
  ask: (question: Omit<Question, 'id'>) => {
    lastId += 1
    open.set([...open.get(), { ...question, id: lastId }])
  },
  /** Takes all of them back, unanswered. */
  clear: () => open.set([]),
  /** Closes the question, then does what its button says. */
  answer: (id: number, button?: AlertButton) => {
    if (!open.get().some((question) => question.id === id)) return
    open.set(open.get().filter((question) => question.id !== id))
    button?.onPress?.()
  },
}
