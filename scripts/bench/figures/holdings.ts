/*
 * Measures how fast the search field answers keys when a portfolio holds a thousand companies. The
 * local platform is first told to answer with the made-up breakdown, then the client goes to the
 * holdings through the menu. Only there is the processor slowed and the timing script put into the
 * page, so neither sign-in nor navigation counts. The script gathers its times in the page's
 * global `keys`, which is read once after the last round.
 */
import { setTimeout as wait } from 'node:timers/promises'
import type { Breakdown } from '../../../src/api/records/securities'
import { control } from '../control'
import { openSignedIn, slowDown } from '../pages'
import { heading } from '../print'
import type { Figure } from '../runFigures'
import { printKeys, timeKeys } from '../typing'

const weights = { actual_weight: '0.10', target_weight: null }

/** The platform's own catalogue has far fewer companies than a world ETF. */
const breakdown: Breakdown = {
  total_value: '29365.42',
  regions: [{ id: 1, name: 'Europe', color: '#2a6061', ...weights }],
  sectors: [{ id: 1, name: 'Technology', color: '#2a6061', ...weights }],
  equities: Array.from({ length: 1000 }, (_, index) => ({
    id: index + 1,
    name: `Company ${index + 1}`,
    logo: null,
    equity_type: 'STOCK',
    region_id: 1,
    sector_id: 1,
    ...weights,
  })),
  equity_types: { STOCK: { ...weights, actual_weight: '100.00', value: '29365.42' } },
}

/** The letters find all thousand; each digit brings other rows. */
const query = 'company 731'

export const holdings: Figure = async ({ serve, newPhone }) => {
  const { url, platform } = await serve()
  // Must be set before signing in, or the app could load the platform's own breakdown first.
  await control(platform, 'POST', 'rules', {
    path: '/analytics/full/',
    times: 999,
    status: 200,
    body: breakdown,
  })
  const page = await openSignedIn(await newPhone(), url)
  await page.getByRole('tab', { name: 'Menu' }).click()
  await page.getByRole('button', { name: 'Analytics' }).click()
  await page.getByRole('tab', { name: 'Holdings' }).click()
  // The count in the button's name proves that the made-up breakdown has arrived.
  await page.getByRole('button', { name: 'Show all 1000' }).waitFor()
  const search = page.getByPlaceholder('Search')

  const devtools = await slowDown(page)
  await page.evaluate(timeKeys)
  for (let round = 0; round < 3; round++) {
    await search.click()
    await wait(1000)
    // Eleven keys a round, 33 in all. Of the names, 111 contain "company 7", 11 contain "company
    // 73" and one "company 731". The delay leaves each key time to be drawn before the next.
    await page.keyboard.type(query, { delay: 200 })
    await page.getByTestId('clear-search').click()
  }
  const keys = await page.evaluate<number[]>('keys')
  await devtools.detach()

  heading('The search among 1,000 holdings, processor slowed fourfold')
  printKeys(keys)
}
