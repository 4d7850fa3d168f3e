import { arrivals } from './arrivals'
import { findTab } from './openTab'
import { isPageOver, putAway, startAnew } from './startAnew'
import type { tabs as phone } from './tabs'

// All tabs share what is stored, so only one has the app: the one in which it started last. It holds a lock of the
// browser's for as long as its page lives. Each other waits, with nothing in it, until its client turns to it.

/** What a tab that starts tells the others. */
interface Start {
  url: string
  /** Above 0 it wants the app. */
  attention: number
}

const lockName = 'app'
/** What the tab that has the app answers, once it leaves. */
const isLeaving = 'leaving'
/** Milliseconds that it then has to end what is under way: on a slow connection a press waits for several answers. */
const finishTime = 10_000
/** Milliseconds after which a tab that doesn't answer, since the browser has stopped it, loses the app. */
const patience = 5000

/** 0: the tab lies behind another one. 1: it is in sight. 2: the client works in its window. */
const getAttention = () => {
  if (document.visibilityState === 'hidden') return 0
  return document.hasFocus() ? 2 : 1
}

/** Survives the page. Of two windows side by side, the one that has lost the app must not take it back by itself. */
const attentionAtLoss = {
  take: () => {
    const value = Number(sessionStorage.getItem('attention'))
    sessionStorage.removeItem('attention')
    return value
  },
  /** The least since the loss: who has been away meanwhile comes back to the app. */
  keep: () => {
    const least = Math.min(getAttention(), Number(sessionStorage.getItem('attention') ?? 2))
    sessionStorage.setItem('attention', String(least))
  },
}

/** Settles when the client turns to this tab: they come to see it, come into its window, or press something. */
const untilTurnedTo = () =>
  new Promise<void>((resolve) => {
    const notice = document.getElementById('elsewhere')
    let before = attentionAtLoss.take()
    // A screen reader's press is a click alone.
    const presses = ['pointerdown', 'keydown', 'click']
    const signs = ['visibilitychange', 'focus', 'blur', ...presses]
    const look = ({ type = '' }: { type?: string }) => {
      const attention = getAttention()
      const isTurnedTo = attention > before || presses.includes(type)
      before = attention
      notice?.toggleAttribute('hidden', isTurnedTo || !attention)
      if (!isTurnedTo) return
      for (const sign of signs) removeEventListener(sign, look, { capture: true })
      resolve()
    }
    for (const sign of signs) addEventListener(sign, look, { capture: true })
    look({})
  })

/** Settles once this page has the lock. It keeps that until it ends, or another tab has lost its patience. */
const lock = (options: LockOptions) =>
  new Promise<void>((resolve, reject) => {
    let isOurs = false
    const hold = () => {
      isOurs = true
      resolve()
      // A browser may keep the whole page for its "back" button, and its locks with it.
      return new Promise((release) => addEventListener('pagehide', release))
    }
    navigator.locks.request(lockName, options, hold).catch((error) => (isOurs ? startAnew() : reject(error)))
  })

/**
 * Waits until the tab that has the app has left it. False if the client has left this tab meanwhile: it must take nothing
 * from the one that they are in now.
 */
const takeOver = async (others: BroadcastChannel, tell: () => void) => {
  const waiting = new AbortController()
  const waitFor = (time: number) => setTimeout(() => waiting.abort(), time)
  let timer = waitFor(patience)
  let isLeft = false
  others.onmessage = ({ data }: MessageEvent<Start | typeof isLeaving>) => {
    if (data === isLeaving) {
      clearTimeout(timer)
      timer = waitFor(patience)
    } else if (data.attention > getAttention()) {
      // The client has turned to another tab that waits.
      isLeft = true
      waiting.abort()
    }
  }
  tell()
  // Said again, since the tab that has the app may only just have got it, and must answer for as long as it takes to leave.
  const telling = setInterval(tell, 1000)
  const isFree = await lock({ signal: waiting.signal }).then(
    () => true,
    () => false,
  )
  clearInterval(telling)
  clearTimeout(timer)
  others.onmessage = null
  if (isFree) return true
  if (isLeft || !getAttention()) {
    attentionAtLoss.keep()
    return false
  }
  await lock({ steal: true })
  return true
}

/** The tab whose link was followed last. Its end takes a moment, in which it may ask once more. */
let followed: Window | undefined

/** A bank leads back into the tab that was opened for it. The app goes on here, where the client has left it. */
const goOnHere = (url: string) => {
  const tab = findTab(url)
  if (!tab || (tab !== followed && !arrivals.tell(url))) return false
  followed = tab
  tab.close()
  return true
}

/** Ends what is under way, and leaves the app to the next tab. */
const leave = async (others: BroadcastChannel, finish: () => Promise<unknown>) => {
  const tell = () => others.postMessage(isLeaving)
  tell()
  // Each time that it is asked: a tab that waits would lose its patience, and break off what is under way. Also if its
  // client doesn't see that tab just now: they may be back a moment later.
  others.onmessage = ({ data }) => data !== isLeaving && tell()
  attentionAtLoss.keep()
  putAway()
  // Firefox hides this tab only after it has shown the next one. So does the page's end, which tells nothing.
  addEventListener('visibilitychange', () => isPageOver() || attentionAtLoss.keep(), { capture: true })
  // After a glance at the next one this tab may end before it is hidden.
  addEventListener('blur', attentionAtLoss.keep)
  await Promise.race([finish(), new Promise((resolve) => setTimeout(resolve, finishTime))])
  others.onmessage = null
  startAnew()
}

export const tabs: typeof phone = {
  takeApp: async (finish) => {
    // Without a secure connection there are no locks, nor could the app keep a secret.
    if (!globalThis.document || !navigator.locks) return
    const others = new BroadcastChannel('tabs')
    const tell = () =>
      others.postMessage({ url: globalThis.location.href, attention: getAttention() } satisfies Start)

    // Whoever leaves the bank's tab at once finds the app further on all the same.
    if (!getAttention()) tell()
    let isOurs = false
    while (!isOurs) {
      await untilTurnedTo()
      isOurs = await takeOver(others, tell)
    }

    others.onmessage = ({ data }: MessageEvent<Start | typeof isLeaving>) => {
      if (data === isLeaving || goOnHere(data.url) || !data.attention) return
      leave(others, finish)
    }
  },
}
