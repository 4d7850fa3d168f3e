/*
 * Follows the question about the client's satisfaction from the orders that lead to it to the
 * changes and events that each answer leaves behind. Every test starts with two orders already
 * placed and the question on show.
 */
import type { Page } from '@playwright/test'
import { signIn } from './client'
import { getEvents, openLink } from './device'
import { button, press } from './find'
import { expect, test } from './journey'
import { openPortfolio, reviewPurchase } from './portfolio'
import { pressHastily } from './press'
import { expectInSight } from './sight'
import { openTab } from './tabs'

const question = (app: Page) => app.getByText('Enjoying Brimvale?')
const changes = { method: 'PATCH', path: '/marketing/review/' }

const placeOrder = async (app: Page, portfolioId: number) => {
  // Returns to the dashboard first, so an order can be placed from wherever the last one ended.
  await openLink(app, 'brimvale://dashboard/')
  await openPortfolio(app, portfolioId)
  await reviewPurchase(app, '50')
  await press(app, 'Confirm')
}

/** The store asks after the first order, the app after the second. */
test.beforeEach(async ({ app }) => {
  await app.evaluate(() => Object.assign(window.__device, { hasStoreReview: true }))
  await signIn(app)
  await placeOrder(app, 12)
  // Waits for the event before looking for the question, as a check for something hidden would
  // pass at once, before the order had any effect.
  await expect.poll(() => getEvents(app, 'review_store_request')).toHaveLength(1)
  await expect(question(app)).toBeHidden()
  await placeOrder(app, 15)
  await expectInSight(question(app))
})

test('a content client writes a review, and is not asked again', async ({ app, platform }) => {
  await pressHastily(button(app, 'Yes'))
  // The double click must count once: one change with `left_review` and one start event are
  // expected below.
  const tab = await openTab(app, () => button(app, 'Write a review').dblclick())
  expect(tab.url()).toContain('trustpilot')
  await expect
    .poll(() => platform.requests(changes))
    .toMatchObject([
      { body: { left_review: true, review_type: 'TRUSTPILOT' } },
      { body: { last_seen: expect.any(Number) } },
    ])
  expect(await getEvents(app, 'review_trustpilot_start')).toMatchObject([{ regulatory_type: 'ISA' }])

  await placeOrder(app, 24)
  // This event shows that the third order has been considered, so the hidden question and the
  // unchanged count of two mean something.
  await expect.poll(() => getEvents(app, 'review_timeout')).toHaveLength(1)
  await expect(question(app)).toBeHidden()
  expect(await platform.requests(changes)).toHaveLength(2)
})

test('one who puts it off has only seen the question', async ({ app, platform }) => {
  await press(app, 'Yes')
  // Takes back the "Yes", so that the other answer can be given to the same question.
  await app.getByRole('dialog').getByLabel('Go back').click()
  await press(app, 'Something needs improvement')
  await expectInSight(app.getByText('Help Brimvale keep growing'))
  await press(app, 'Maybe later')
  await expect
    .poll(() => platform.requests(changes))
    .toMatchObject([{ body: { last_seen: expect.any(Number) } }])
  expect(await getEvents(app, 'review_customer_satisfaction_cancel')).toHaveLength(1)
})
