import { useEffect } from 'react'
import type { Priority } from './announce'
import { announce } from './announce'

/** Has a phone's screen reader say a text when it comes, and whenever it changes. A browser goes by the view's role. */
export const useAnnouncement = (text?: string, priority?: Priority) => {
  useEffect(() => {
    // A blank only keeps a line's room.
    if (text?.trim()) announce(text, priority)
  }, [text, priority])
}
