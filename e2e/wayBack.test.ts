import type { Page } from '@playwright/test'
import { signIn } from './client'
import { openRange } from './etfRange'
import { button, goBack, press, tab } from './find'
import { expect, test } from './journey'
import { openPortfolio } from './portfolio'
import { expectInSight } from './sight'

const cancel = (app: Page) => press(app, 'Cancel')

const onPortfolio = async (app: Page) => {
  await openPortfolio(app, 12)
  await tab(app, '1M').click()
}

const journeys: [begin: string, page: string, open: (app: Page) => unknown, leave: typeof cancel][] = [
  ['Transfer an ISA', 'the dashboard', () => {}, goBack],
  ['Transfer a pension', 'the dashboard', () => {}, goBack],
  ['Add securities', 'a portfolio', onPortfolio, cancel],
  ['Show all portfolios', 'the ETF range', openRange, cancel],
]

for (const [begin, page, open, leave] of journeys)
  test(`who gives up "${begin}" is back at that button on ${page}`, async ({ app }) => {
    await signIn(app)
    await open(app)
    await press(app, begin)
    await expect(button(app, begin)).toHaveCount(0)
    await leave(app)
    await expectInSight(button(app, begin))
    if (page === 'a portfolio') await expect(tab(app, '1M')).toHaveAttribute('aria-selected', 'true')
  })
