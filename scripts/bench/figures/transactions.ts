/*
 * Measures the work for each frame while a list of 1,000 transactions scrolls. The platform is
 * refilled first, then a client signs in and the page loads every row at full speed; only the
 * scroll after that runs on the slowed processor.
 */
import { setTimeout as wait } from 'node:timers/promises'
import { control } from '../control'
import { measureWork, openSignedIn, scrollFor, slowDown } from '../pages'
import { heading, ms, print } from '../print'
import type { Figure } from '../runFigures'

/** Page by page until the thousandth row is drawn, then back to the top. As a text, for the page. */
const loadAll = `new Promise((resolve) => {
  const list = document.querySelector('[data-testid="transactions"]')
  const move = () => {
    const isThere = list.scrollHeight > 1000 * list.querySelector('[data-testid^="transaction-"]').offsetHeight
    list.scrollTop = isThere ? 0 : list.scrollHeight
    isThere ? resolve() : setTimeout(move, 30)
  }
  move()
})`

export const transactions: Figure = async ({ serve, newPhone }) => {
  const { url, platform } = await serve()
  // Must come before signing in: `serve` has filled the platform with only 500, and `loadAll`
  // would never see a thousand rows' height.
  await control(platform, 'POST', 'reset', { transactions: 1000 })
  const page = await openSignedIn(await newPhone(), url)
  await page.getByTestId('menu').click()
  await page.getByRole('button', { name: 'Transactions' }).click()
  // `loadAll` reads the height of a row at once, so one has to exist.
  await page
    .getByTestId(/^transaction-\d/)
    .first()
    .waitFor()
  await page.evaluate(loadAll)
  await wait(2000)

  const devtools = await slowDown(page)
  const { busy, frames } = await measureWork(page, devtools, () => scrollFor(page, 'transactions', 8))
  await devtools.detach()

  heading('1,000 transactions, processor slowed fourfold')
  print('Scrolling, one frame', ms(busy / frames, 1), 'a frame lasts 16.7 ms')
}
