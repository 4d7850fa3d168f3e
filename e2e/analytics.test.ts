/*
 * Follows a client through the analytics: by link, by switching portfolios, by search, and back
 * again step by step. The expected pounds and counts belong to the sample clients on the platform.
 * Where a load has to fail, a test sets a rule on the platform and deletes it again before it
 * expects the figures. Requests are counted from the platform's own log, which shows whether a
 * screen has loaded anew or used what it had.
 */
import type { Page } from '@playwright/test'
import { signIn } from './client'
import { openLink } from './device'
import { button, press, tab, text } from './find'
import { expect, test } from './journey'
import { openPortfolio } from './portfolio'
import { expectInSight } from './sight'

const shown = (app: Page, testID: string) => app.getByTestId(testID).filter({ visible: true }).last()
/**
 * Knows a row by its accessible name, an amount in pounds with a percentage after it. "Show all
 * 51" has neither and isn't counted.
 */
const rows = (app: Page) => shown(app, 'analytics-screen').getByRole('button', { name: /£.*%/ })
const goBack = (app: Page) => app.keyboard.press('Escape')

/**
 * Waits for the sheet to close, since callers go straight on to the screen behind it.
 */
const choose = async (app: Page, name: string) => {
  await app.getByTestId('portfolio-switcher').click()
  await app.getByRole('dialog').getByRole('button', { name, exact: true }).first().click()
  await expect(app.getByRole('dialog')).toBeHidden()
}

test("a link opens one portfolio's sectors; from there the client looks into all, and never mixes the two", async ({
  app,
  platform,
}) => {
  await signIn(app)
  await openLink(app, 'brimvale://dashboard/analytics/12/sectors/')
  await expectInSight(button(app, 'Global growth'))
  await expect(tab(app, 'Sectors')).toHaveAttribute('aria-selected', 'true')
  await expectInSight(text(app, '£1,484.57').first())
  await expectInSight(app.getByRole('img', { name: /^\d+ Sectors: Technology [\d.]+%, / }))
  await expect(app.getByTestId('sharing-card')).toBeVisible()

  await choose(app, 'All portfolios')
  await expectInSight(text(app, '£29,365.42').first())
  await expect(app.getByTestId('sharing-card')).toBeHidden()
  await tab(app, 'Holdings').click()
  // The list stops at 50 of the 51 holdings, and the button below leads to the full number.
  await expect(rows(app)).toHaveCount(50)
  await expect(button(app, 'Show all 51')).toBeVisible()

  // The first line of the row's text serves as the company's name, by which the same holding is
  // found again in the single portfolio.
  const company = (await rows(app).first().innerText()).split('\n')[0] ?? ''
  await rows(app).first().click()
  // A locator is looked up at each use, so this one serves the second visit further down too.
  const holding = shown(app, 'holding-screen')
  await expectInSight(text(app, 'Weightings of holding in all portfolios'))
  await expect(holding).toContainText('Global growth')
  await goBack(app)

  await choose(app, 'Global growth')
  // Fails the details of the holding and leaves the list alone. With 99 refusals, repeated
  // attempts by the app fail as well.
  await platform.control('rules', { path: '/analytics/by_type/**', status: 500, body: {}, times: 99 })
  await rows(app).filter({ hasText: company }).click()
  await expect(holding.getByTestId('load-failure')).toBeVisible()
  // The amounts for all portfolios were on this screen a moment ago. None may remain now that a
  // single portfolio is chosen and its own haven't loaded.
  await expect(holding).not.toContainText('£')
  await platform.control('rules', undefined, 'DELETE')
  await holding.getByTestId('refresh').click()
  await expectInSight(text(app, 'Weightings of holding in this portfolio'))
})

test('the search outlasts a change of tab, and the sheet goes on with it and tells the pounds', async ({
  app,
}) => {
  await signIn(app)
  await tab(app, 'Menu').click()
  await press(app, 'Analytics')
  await tab(app, 'Holdings').click()
  await expect(text(app, /^51 holdings \(£[\d,]+\)$/)).toBeVisible()
  const search = app.getByPlaceholder('Search')
  await search.fill('zzz')
  await expect(text(app, 'No holdings found.')).toBeVisible()
  await tab(app, 'Asset class').click()
  await expectInSight(app.getByRole('img', { name: /^Total balance £29,365.42: Equities [\d.]+%, Bonds / }))
  // `focus` needs the field to be in the document, so it is still there behind the other tab.
  // Being out of use, it must not take the focus.
  await search.focus()
  await expect(search).not.toBeFocused()
  await tab(app, 'Holdings').click()
  await expect(search).toHaveValue('zzz')

  await search.fill('z')
  const first = await rows(app).first().innerText()
  // The button goes on naming the total, 51, while the search narrows the rows.
  await press(app, 'Show all 51')
  const sheet = app.getByRole('dialog')
  await expect(sheet.getByPlaceholder('Search')).toHaveValue('z')
  const row = sheet.getByRole('button', { name: /£.*%/ }).first()
  // `first` was read with `innerText`, so this side has to be read likewise: the plain text
  // content would lack the line breaks. Equal texts mean that the sheet shows the same pounds.
  await expect(row).toHaveText(first, { useInnerText: true })
  await row.click()
  await expectInSight(text(app, 'Weightings of holding in all portfolios'))
})

test('"back" retraces every step between a region, its ETF and a company of that', async ({ app }) => {
  await signIn(app)
  await openPortfolio(app, 12)
  await press(app, 'More', 'Analytics')
  await rows(app).first().click()
  // A double press must open the ETF once. Were it opened twice, the single step back from it
  // below would end on its copy and not on the region.
  await shown(app, 'holding-screen')
    .getByRole('button', { name: /World Equity/ })
    .dblclick()
  const etf = shown(app, 'security-slice-screen')
  await etf
    .getByRole('button', { name: / logo .*%$/ })
    .first()
    .click()
  // The way began in one portfolio, but a company reached through an ETF is weighed over all of
  // them.
  await expectInSight(text(app, 'Weightings of holding in all portfolios'))

  await goBack(app)
  await expect(text(app, 'This ETF in Global growth')).toBeVisible()
  await goBack(app)
  await expectInSight(text(app, 'Weightings of region in this portfolio'))
  await goBack(app)
  await expect(tab(app, 'Asset class')).toBeVisible()
  await goBack(app)
  await expectInSight(button(app, 'Options'))
})

test("a portfolio's analytics load at each visit until they are there, and then only when money has moved", async ({
  app,
  platform,
}) => {
  await signIn(app)
  await openPortfolio(app, 12)
  await platform.control('rules', { path: '/analytics/full/', status: 500, body: {}, times: 99 })
  await press(app, 'Options', 'Analytics')
  await expect(button(app, 'Try again')).toBeVisible()
  await platform.control('rules', undefined, 'DELETE')
  // The first visit after the failure has to load the figures, the second has to do without a
  // request.
  for (let visit = 0; visit < 2; visit++) {
    await goBack(app)
    await press(app, 'Options', 'Analytics')
    await expectInSight(app.getByRole('img', { name: /^\d+ Regions: / }))
  }
  const loads = await platform.requests({ path: '/analytics/full/' })
  // Leaves out the refused loads and those for other portfolios. Over both visits exactly one may
  // remain.
  const answered = loads.filter(({ query, status }) => query.portfolio_id === '12' && status === 200)
  expect(answered).toHaveLength(1)

  await goBack(app)
  await press(app, 'Options', 'Move cash in')
  await app.getByRole('dialog').getByText('Small pot').click()
  await expect(app.getByRole('dialog')).toHaveCount(0)
  await app.getByRole('textbox', { name: 'Amount' }).fill('50')
  await press(app, 'Confirm', 'Options', 'Analytics')
  // £1,484.57 and the £50 moved in make £1,534.57. Figures kept from the earlier visits would
  // still show the old sum.
  await expect(
    app
      .getByText(/^Portfolio balance\s*£1,534\.57$/)
      .filter({ visible: true })
      .first(),
  ).toBeVisible()
})

test('a link to the analytics of a cash account ends on the dashboard', async ({ app }) => {
  await signIn(app)
  // Leaves the dashboard first. Otherwise the test would pass even if the link did nothing.
  await tab(app, 'Menu').click()
  await openLink(app, 'brimvale://dashboard/analytics/3/regions/')
  await expect(app.getByTestId('portfolio-12')).toBeVisible()
  await expect(app.getByTestId('analytics-screen')).toBeHidden()
})

test('a client with one portfolio sees that one, whichever the link names', async ({ app }) => {
  await signIn(app, 'ben')
  // No portfolio of this client has the number 999, and the link still opens the one there is.
  await openLink(app, 'brimvale://dashboard/analytics/999/assets/')
  await expectInSight(app.getByRole('heading', { name: 'First steps' }))
  await expectInSight(app.getByRole('img', { name: /^Portfolio balance £/ }))
  await expect(app.getByTestId('portfolio-switcher')).toHaveCount(0)
})

test("a ready-made portfolio's long lists go on in its analytics, which offer no outline", async ({
  app,
}) => {
  await signIn(app)
  await openPortfolio(app, 20)
  await tab(app, 'Sectors').click()
  await press(app, /^Show all \d+$/)
  await expectInSight(app.getByRole('img', { name: /^\d+ Sectors: / }))
  // Checked after the chart is in sight, as the card would also be absent from a screen that
  // hasn't opened yet.
  await expect(app.getByTestId('sharing-card')).toHaveCount(0)
})
