import { Platform } from 'react-native'

const takesText = (target: EventTarget | null) =>
  target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement

const holdFocus = {
  onMouseDown: (event: Pick<Event, 'target' | 'preventDefault'>) => {
    if (!takesText(event.target)) event.preventDefault()
  },
}

/**
 * Properties of a pressable beside a text input. In a browser a press elsewhere takes the focus from the
 * input before it counts; on phones the input keeps it anyway.
 */
export const keepFocus = Platform.OS === 'web' ? holdFocus : {}
