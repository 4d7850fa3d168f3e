import { setTimeout as wait } from 'node:timers/promises'
import type { Page } from '@playwright/test'
import { openSignedIn, slowDown } from '../pages'
import { heading, median, ms, print } from '../print'
import type { Figure } from '../runFigures'

const portfolios = { 'Self-managed, 21 ETFs': 14, Managed: 16, 'Ready-made': 20 }

/** From the finger leaving the card until its page is laid out with this in it. As a text, for the page. */
const timeUntil = (selector: string) => `new Promise((resolve) => {
  addEventListener('pointerup', (event) => (pressed = event.timeStamp), { capture: true, once: true })
  const observer = new MutationObserver(() => {
    if (!document.querySelector('[data-testid="portfolio-screen"] ${selector}')) return
    observer.disconnect()
    document.body.offsetHeight
    resolve(performance.now() - pressed)
  })
  observer.observe(document.body, { childList: true, subtree: true })
})`

/** A phone's screen ends in the chart or its switch. The ETFs lie below, and are drawn afterwards. */
const timeOpening = `opening = Promise.all([
  ${timeUntil('[aria-label="Net contributions"]')},
  ${timeUntil('[data-testid="security-1"]')},
]); undefined`

const measureOpening = async (page: Page, portfolioId: number) => {
  await page.evaluate(timeOpening)
  await page.getByTestId(`portfolio-${portfolioId}`).click()
  const [shown, whole] = await page.evaluate<[number, number]>('opening')
  // What the page loads behind itself is not to fall into the next measure.
  await wait(1500)
  await page.keyboard.press('Escape')
  await page.getByTestId('portfolio-screen').waitFor({ state: 'detached' })
  return { shown, whole }
}

export const portfolioPage: Figure = async ({ serve, newPhone }) => {
  const { url } = await serve()
  const page = await openSignedIn(await newPhone(), url)
  await page.waitForLoadState('networkidle')
  await slowDown(page)
  heading("From a portfolio's card to its page, processor slowed fourfold")
  for (const [kind, portfolioId] of Object.entries(portfolios)) {
    const first = await measureOpening(page, portfolioId)
    const later: (typeof first)[] = []
    while (later.length < 3) later.push(await measureOpening(page, portfolioId))
    print(kind, ms(median(later.map(({ shown }) => shown))), `the first time ${ms(first.shown)}`)
    print(
      '  with its ETFs below the screen',
      ms(median(later.map(({ whole }) => whole))),
      `the first time ${ms(first.whole)}`,
    )
  }
}
