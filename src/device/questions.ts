import type { AlertButton } from './Alert'

export interface Question {
  id: number
  title: string
  message?: string
  buttons: AlertButton[]
  /** Drawn above the lock when a lock screen asks, else below it. */
  isFromLock: boolean
}

let open: readonly Question[] = []
let lastId = 0
const listeners = new Set<() => void>()

const change = (next: readonly Question[]) => {
  open = next
  for (const listener of listeners) listener()
}

/** The questions that wait for an answer, oldest first; phones ask with their own alerts, so it stays empty. */
export const questions = {
  /** The list is a new one after each change, as `useSyncExternalStore` wants it. */
  getAll: () => open,
  subscribe: (listener: () => void) => {
    listeners.add(listener)
    return () => {
      listeners.delete(listener)
    }
  },
  ask: (question: Omit<Question, 'id'>) => {
    lastId += 1
    change([...open, { ...question, id: lastId }])
  },
  /** Closes the question, then does what its button says. */
  answer: (id: number, button?: AlertButton) => {
    if (!open.some((question) => question.id === id)) return
    change(open.filter((question) => question.id !== id))
    button?.onPress?.()
  },
}
