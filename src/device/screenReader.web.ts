import type { screenReader as phone } from './screenReader'

export const screenReader: typeof phone = {
  moveTo: (text) => {
    const element = text as unknown as Partial<HTMLElement>
    // Lets it take the focus, without becoming a stop of the tab key.
    element.setAttribute?.('tabindex', '-1')
    element.focus?.({ preventScroll: true })
  },
}
