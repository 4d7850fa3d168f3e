import type { View } from 'react-native'
import { focus } from './focus'

/** Where the client is in a browser's page: at what has the focus, or else at what they have pressed last. */

let lastPressed: EventTarget | null = null
let isByFinger = false

const isStop = (element: unknown): element is HTMLElement =>
  element instanceof HTMLElement && element.tabIndex >= 0

export const place = {
  /** Told of each press. */
  note: ({ target, pointerType }: PointerEvent) => {
    lastPressed = target
    isByFinger = pointerType !== 'mouse'
  },
  get: () => {
    // Safari gives a pressed button no focus.
    let element: unknown = isStop(document.activeElement) ? document.activeElement : lastPressed
    while (element instanceof Element && !isStop(element)) element = element.parentElement
    return isStop(element) ? element : null
  },
  /** Called when something that lay over the page goes, unless what has come instead has taken the focus. */
  goBackTo: (element: HTMLElement | null, leaving?: HTMLElement) => {
    const focused = document.activeElement
    if (focused !== document.body && !leaving?.contains(focused)) return
    // A phone's keyboard comes with the focus of a text field. From the box around that, Tab leads into it.
    const isBeside = isByFinger && element?.matches('input, textarea')
    focus.moveTo((isBeside ? element?.parentElement : element) as unknown as View)
  },
}
