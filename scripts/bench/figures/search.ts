/*
 * Times typing into the ETF search and then scrolling its results in one signed-in page. The
 * processor is slowed only once the list is open and has had two seconds to settle, so signing in
 * and loading stay out of both numbers.
 */
import { setTimeout as wait } from 'node:timers/promises'
import type { Page } from '@playwright/test'
import { measureWork, openSignedIn, scrollFor, slowDown } from '../pages'
import { heading, ms, print } from '../print'
import type { Figure } from '../runFigures'
import { printKeys, timeKeys } from '../typing'

/** Every beginning of it finds all thousand. */
const word = 'generated'

const measureTyping = async (page: Page) => {
  await page.evaluate(timeKeys)
  // Some keys come before a pause has sent the text, the others while its answer is being drawn.
  for (const pause of [120, 400, 120]) {
    await page.keyboard.type(word, { delay: pause })
    await page.getByTestId('clear-search').click()
    await wait(1000)
  }
  return page.evaluate<number[]>('keys')
}

export const search: Figure = async ({ serve, newPhone }) => {
  const { url } = await serve()
  const page = await openSignedIn(await newPhone(), url)
  await page.getByTestId('etf-range').click()
  // The pattern wants four digits without a comma, 1000 to 1999, so the click waits until the
  // button counts that many.
  await page.getByRole('button', { name: /^Show all 1\d{3} ETFs$/ }).click()
  await page.getByTestId('universe-security-card-1').waitFor()
  await wait(2000)

  const devtools = await slowDown(page)
  const keys = await measureTyping(page)
  // Eight seconds at 1,500 pixels a second ask for about 12,000 pixels.
  const { busy, frames } = await measureWork(page, devtools, () => scrollFor(page, 'search-results', 8))
  await devtools.detach()

  heading('The search among 1,000 ETFs, processor slowed fourfold')
  printKeys(keys)
  print('Scrolling the results, one frame', ms(busy / frames, 1), 'a frame lasts 16.7 ms')
}
