import { setTimeout as wait } from 'node:timers/promises'
import type { Page } from '@playwright/test'
import { openSignedIn, slowDown } from '../pages'
import { heading, median, ms, print } from '../print'
import type { Figure } from '../runFigures'

const portfolios = { 'Self-managed, 21 ETFs': 14, Managed: 16, 'Ready-made': 20 }

/** From the finger leaving the card until the page is laid out with its ETFs. As a text, for the page. */
const timeOpening = `opening = new Promise((resolve) => {
  addEventListener('pointerup', (event) => (pressed = event.timeStamp), { capture: true, once: true })
  const observer = new MutationObserver(() => {
    if (!document.querySelector('[data-testid="portfolio-screen"] [data-testid="security-1"]')) return
    observer.disconnect()
    document.body.offsetHeight
    resolve(performance.now() - pressed)
  })
  observer.observe(document.body, { childList: true, subtree: true })
}); undefined`

const measureOpening = async (page: Page, portfolioId: number) => {
  await page.evaluate(timeOpening)
  await page.getByTestId(`portfolio-${portfolioId}`).click()
  const milliseconds = await page.evaluate<number>('opening')
  // What the page loads behind itself is not to fall into the next measure.
  await wait(1500)
  await page.keyboard.press('Escape')
  await page.getByTestId('portfolio-screen').waitFor({ state: 'detached' })
  return milliseconds
}

export const portfolioPage: Figure = async ({ serve, newPhone }) => {
  const { url } = await serve()
  const page = await openSignedIn(await newPhone(), url)
  await page.waitForLoadState('networkidle')
  await slowDown(page)
  heading("From a portfolio's card to its page, processor slowed fourfold")
  for (const [kind, portfolioId] of Object.entries(portfolios)) {
    const first = await measureOpening(page, portfolioId)
    const later: number[] = []
    while (later.length < 3) later.push(await measureOpening(page, portfolioId))
    print(kind, ms(median(later)), `a frame lasts 16.7 ms; the first time ${ms(first)}`)
  }
}
