/*
 * Lets one load fail while a client signs in, and checks that the app doesn't act as if there were
 * nothing to load. Each row names the path that fails and a check. The loop at the end makes a
 * test of each row: it sets the rule, signs in and runs the check, in this order. Two of the
 * checks also read which creations the platform has received.
 */
import type { Page } from '@playwright/test'
import { signIn } from './client'
import { beginPortfolio, getCreations } from './createPortfolio'
import { openETF, openRange } from './etfRange'
import { field, press, text } from './find'
import type { Platform } from './journey'
import { expect, test } from './journey'
import { reachPlan, riskSlider } from './plan'
import { openPortfolio, reviewPurchase } from './portfolio'
import { beginPlan, fillDirectDebit } from './savingsPlans'
import { expectInSight } from './sight'

interface Row {
  /** What can't be loaded at the sign-in, nor at the next try. */
  path: string
  /**
   * Left out, `signIn` gets undefined, just as in a call without a name.
   */
  client?: string
  /** The client goes on as ever, and must be told and offered nothing false. */
  check: (app: Page, platform: Platform) => Promise<unknown>
}

const rows: Record<string, Row> = {
  'a new portfolio still gets the account that was chosen': {
    path: '/client/',
    check: async (app, platform) => {
      await beginPortfolio(app, 'ISA', 'Do it yourself')
      // Polled, since the request may arrive after the last press has returned. The list must hold
      // exactly one creation, whose other fields are free.
      await expect.poll(() => getCreations(platform)).toMatchObject([{ regulatory_type: 'ISA' }])
    },
  },
  'a managed portfolio keeps its name': {
    path: '/portfolio/set/',
    check: async (app) => {
      await openPortfolio(app, 16)
      await press(app, 'Options', 'Rename portfolio')
      await expect(field(app, 'Portfolio name')).toHaveValue('Growth 5')
    },
  },
  'a managed ISA is agreed to for what it is': {
    path: '/portfolio/set/',
    check: async (app) => {
      await reachPlan(app)
      await expect(riskSlider(app)).toHaveAttribute('aria-valuetext', 'Growth 5')
      await press(app, 'Continue')
      await expectInSight(app.getByText('Key Features document (Growth 5)'))
    },
  },
  'an ETF can join the portfolios that the client has': {
    path: '/portfolios/',
    check: async (app, platform) => {
      await openRange(app)
      await openETF(app, 'World Equity')
      await press(app, 'Add to portfolio')
      await expectInSight(app.getByTestId('add-to-portfolio-13'))
      // Empty, as the ETF is to join a portfolio that exists: so far no new one may have been
      // asked for.
      expect(await getCreations(platform)).toEqual([])
    },
  },
  'an order names its ETFs': {
    path: '/securities/',
    check: async (app) => {
      await openPortfolio(app, 12)
      await reviewPurchase(app, '100')
      await expect(text(app, 'World Equity')).toBeVisible()
    },
  },
  'a direct debit names its account holder': {
    path: '/contacts/',
    client: 'ben',
    check: async (app) => {
      await beginPlan(app, 32)
      await fillDirectDebit(app, '100', '1')
      await expectInSight(text(app, 'Ben Example'))
    },
  },
}

for (const [name, { path, client, check }] of Object.entries(rows))
  test(`what has failed to load isn’t taken for none: ${name}`, async ({ app, platform }) => {
    // Set before the sign-in, or its loads would succeed. The two failures are meant for the
    // sign-in and the next try.
    await platform.control('rules', { method: 'GET', path, status: 500, body: {}, times: 2 })
    await signIn(app, client)
    await check(app, platform)
  })
