import type { BrowserContext } from '@playwright/test'
import { passcode, typePasscode } from '../../../e2e/client'
import { slowDown, storeAccount } from '../pages'
import { heading, median, ms, print } from '../print'
import type { Figure } from '../runFigures'

const rounds = 7

// Timed inside the page, from the moment at which the finger leaves the key to the end of the first frame in which
// a press would reach a portfolio's card. As a text: the page doesn't know the helpers of compiled functions.
const watch = `void (unlocking = new Promise((resolve) =>
  addEventListener('pointerup', ({ timeStamp }) => {
    const isOnTop = (card) => {
      const { x, y, width } = card.getBoundingClientRect()
      return card.contains(document.elementFromPoint(x + width / 2, y + 10))
    }
    const look = () => {
      const cards = document.querySelectorAll('[data-testid="dashboard-screen"] [data-testid^="portfolio-"]')
      if ([...cards].some(isOnTop)) setTimeout(() => resolve(performance.now() - timeStamp))
      else if (performance.now() - timeStamp > 60000) resolve(null)
      else requestAnimationFrame(look)
    }
    requestAnimationFrame(look)
  }, { capture: true, once: true })))`

const measureOnce = async (phone: BrowserContext, url: string) => {
  const page = await phone.newPage()
  await slowDown(page)
  await page.goto(url, { waitUntil: 'commit' })
  await typePasscode(page, passcode.slice(0, -1))
  await page.evaluate(watch)
  await typePasscode(page, passcode.slice(-1))
  const milliseconds = await page.evaluate<number | null>('unlocking')
  if (milliseconds === null) throw new Error('No card of a portfolio came on top after the passcode')
  await page.close()
  return milliseconds
}

/** What a signed-in client still waits after the keypad, where the figure of the start ends. */
export const unlock: Figure = async ({ serve, newPhone }) => {
  const { url } = await serve()
  const phone = await newPhone()
  await storeAccount(phone, url)
  const times: number[] = []
  for (let round = 0; round < rounds; round++) times.push(await measureOnce(phone, url))
  heading("From the lock's end until the dashboard takes a press, processor slowed fourfold")
  print('Last digit of the passcode, after a cold start', ms(median(times)), 'up to 100 ms feels instant')
}
