import type { BrowserContext } from '@playwright/test'
import { passcode, typePasscode } from '../../../e2e/client'
import { loadForNode } from '../loadForNode'
import { slowDown, storeAccount } from '../pages'
import { heading, median, ms, print } from '../print'
import type { Figure } from '../runFigures'

type PinMatching = typeof import('../../../src/app/passcode/usePinMatching')

const rounds = 7

/**
 * Timed inside the page. The lock ends when the timer is due that shows the passcode's result; the wait ends with
 * the first frame in which the portfolios are drawn and a press would reach a button of the dashboard. As a text: the
 * page doesn't know the helpers of compiled functions.
 */
const watch = (resultTime: number) => `void (unlocking = new Promise((resolve) => {
  const later = setTimeout
  const giveUpAt = performance.now() + 60000
  let lockEnd
  setTimeout = (run, delay, ...rest) => {
    if (delay === ${resultTime}) lockEnd ??= performance.now() + delay
    return later(run, delay, ...rest)
  }
  const isOnTop = (button) => {
    const { x, y, width } = button.getBoundingClientRect()
    return button.contains(document.elementFromPoint(x + width / 2, y + 10))
  }
  const findAll = (selector) => [...document.querySelectorAll('[data-testid="dashboard-screen"] ' + selector)]
  // Notices can push all cards below the screen's edge.
  const takesPress = () => findAll('[data-testid^="portfolio-"]').length && findAll('[role="button"]').some(isOnTop)
  const look = () => {
    if (performance.now() > lockEnd && takesPress()) later(() => resolve(performance.now() - lockEnd))
    else if (performance.now() > giveUpAt) resolve(null)
    else requestAnimationFrame(look)
  }
  look()
}))`

const measureOnce = async (phone: BrowserContext, url: string, resultTime: number) => {
  const page = await phone.newPage()
  await slowDown(page)
  await page.goto(url, { waitUntil: 'commit' })
  await typePasscode(page, passcode.slice(0, -1))
  await page.evaluate(watch(resultTime))
  await typePasscode(page, passcode.slice(-1))
  const milliseconds = await page.evaluate<number | null>('unlocking')
  if (milliseconds === null)
    throw new Error("The lock didn't end, or the dashboard didn't come on top after it")
  await page.close()
  return milliseconds
}

/** What a signed-in client still waits after the keypad, where the figure of the start ends. */
export const unlock: Figure = async ({ serve, newPhone }) => {
  const { resultTime } = await loadForNode<PinMatching>('src/app/passcode/usePinMatching.ts')
  const { url } = await serve()
  const phone = await newPhone()
  await storeAccount(phone, url)
  const times: number[] = []
  for (let round = 0; round < rounds; round++) times.push(await measureOnce(phone, url, resultTime))
  heading("From the lock's end until the dashboard takes a press, processor slowed fourfold")
  print(
    'After a cold start, full account',
    ms(median(times)),
    `before it, the lock shows the passcode's result for ${ms(resultTime)}`,
  )
}
