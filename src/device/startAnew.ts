let isOver = false

/** That the client leaves is still told: the app then stores what waits. */
const ignore = (event: Event) => {
  if (document.visibilityState === 'visible') event.stopImmediatePropagation()
}

/**
 * From now on nobody sees or presses the page. Nor does the app in it notice that its client comes back: it would begin
 * what the page's end breaks off, such as to renew a token that works only once.
 */
export const putAway = () => {
  document.body.inert = true
  document.body.style.opacity = '0'
  addEventListener('visibilitychange', ignore, { capture: true })
}

/**
 * Starts the app anew in this tab. The old page lives on for a moment: what it still does must not reach what is stored,
 * which another tab may have by now.
 */
export const startAnew = () => {
  isOver = true
  putAway()
  globalThis.location.reload()
}

export const isPageOver = () => isOver
