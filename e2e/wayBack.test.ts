/*
 * Walks into a journey, leaves it by its arrow, its button or Escape, and checks where the client
 * ends up. Three tables feed three loops: journeys given up at their first page, changes of a
 * portfolio that are dropped or carried through, and lists of ETFs reached again from the weights.
 * A function in each row does the part that differs, and the loop signs in before it and checks
 * after it.
 */
import type { Page } from '@playwright/test'
import { signIn } from './client'
import { beginPortfolio } from './createPortfolio'
import { openETF, openRange } from './etfRange'
import { button, goBack, press, tab, text } from './find'
import { expect, test } from './journey'
import { openPortfolio, reviewPurchase, startOnKnownDay } from './portfolio'
import { expectInSight } from './sight'

const cancel = (app: Page) => press(app, 'Cancel')

const onPortfolio = async (app: Page) => {
  await openPortfolio(app, 12)
  // A tab that was chosen by hand: if it is still selected later, the client is back on the page
  // as they left it.
  await tab(app, '1M').click()
}

/**
 * `page` is part of the title but also decides whether the tab is checked, so 'a portfolio' must
 * be spelt the same in the loop. For the dashboard `open` does nothing, as the sign-in ends there.
 */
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
    // Proves that the page was left. Otherwise the button could be in sight at the end without any
    // way back.
    await expect(button(app, begin)).toHaveCount(0)
    await leave(app)
    await expectInSight(button(app, begin))
    if (page === 'a portfolio') await expect(tab(app, '1M')).toHaveAttribute('aria-selected', 'true')
  })

const edit = (app: Page) => press(app, 'Options', 'Edit portfolio')

const changes: [title: string, change: (app: Page) => Promise<unknown>][] = [
  [
    'gives up other weights',
    async (app) => {
      await edit(app)
      await expectInSight(text(app, 'Set portfolio weights'))
      // Only visible arrows count; pages that lie beneath may keep theirs.
      await expect(app.getByLabel('Go back').filter({ visible: true })).toHaveCount(0)
      // Would lose them unasked.
      await app.keyboard.press('Escape')
      await cancel(app)
    },
  ],
  [
    'saves other weights',
    async (app) => {
      await edit(app)
      // Two weights change, since one alone would move the total away from 100.
      await app.getByTestId('weight-1').fill('30')
      await app.getByTestId('weight-3').fill('30')
      // No way leads back to what is saved.
      await press(app, 'Review and continue', 'Save and continue')
      await expectInSight(text(app, 'Target weights updated'))
      await app.keyboard.press('Escape')
      await press(app, 'Continue')
    },
  ],
  [
    'cancels an order',
    async (app) => {
      await reviewPurchase(app, '100')
      await press(app, 'Confirm', 'Orders placed', 'Cancel these orders', 'Cancel orders')
      await expectInSight(text(app, 'Orders have been cancelled'))
      await app.keyboard.press('Escape')
      await press(app, 'OK')
    },
  ],
]

for (const [title, change] of changes)
  test(`who ${title} finds the portfolio and the dashboard as they were`, async ({ app, platform }) => {
    await startOnKnownDay(app, platform)
    await signIn(app)
    await onPortfolio(app)
    await change(app)
    await expect(button(app, 'Options')).toBeVisible()
    await expect(tab(app, '1M')).toHaveAttribute('aria-selected', 'true')
    // The toast about an order lies over the arrow.
    await app.keyboard.press('Escape')
    // One step back from the portfolio must reach the dashboard, so none of the pages of the
    // change may still lie between them.
    await expectInSight(app.getByTestId('portfolio-12'))
  })

const lists: [portfolio: string, open: (app: Page) => Promise<unknown>][] = [
  [
    'a portfolio',
    async (app) => {
      await openPortfolio(app, 12)
      await press(app, 'Add securities')
    },
  ],
  ['a new portfolio', (app) => beginPortfolio(app, 'ISA', 'Do it yourself')],
]

for (const [portfolio, open] of lists)
  test(`from the weights of ${portfolio} the client can go back to the list of ETFs`, async ({ app }) => {
    await signIn(app)
    await open(app)
    await openETF(app, 'US Technology')
    await press(app, 'Add to portfolio')
    // The second round starts from the list that the first came back to, so `Review` must work
    // again after a return, with the ETF still chosen.
    for (const leave of [goBack, () => app.keyboard.press('Escape')]) {
      await press(app, 'Review')
      await expectInSight(text(app, 'Set portfolio weights'))
      await leave(app)
      await expectInSight(button(app, 'Review'))
    }
  })
