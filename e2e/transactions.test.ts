/*
 * Checks the list of transactions: which filters lead to it, what it asks the platform for, and
 * what it shows while answers are late, failing or outdated. Most tests compare three things that
 * must agree, namely the chips, the query of the last first page and the rows. Tests that depend
 * on dates set the same day on the platform and in the page before signing in. The query is
 * polled, because the request follows the press with some delay.
 */
import type { Page } from '@playwright/test'
import { tapChart } from './charts'
import { comeBack, leave, signIn, typePasscode } from './client'
import { openLink } from './device'
import { button, press } from './find'
import type { Platform } from './journey'
import { expect, test } from './journey'
import { openPortfolio } from './portfolio'
import { expectInSight } from './sight'
import { list, openTransactions, rows } from './transactions'

const path = '/transactions/'
const link = (query: string) => `https://www.brimvale.example/dashboard/transactions/?${query}`

/** Of a first page: a list that is short of rows asks for its next one at once. */
const lastQuery = async (platform: Platform) =>
  (await platform.requests({ method: 'GET', path })).findLast(({ query }) => !query.cursor)?.query

const openFromMore = async (app: Page, name = 'anna') => {
  await signIn(app, name)
  await openTransactions(app)
}

/**
 * `chip` is the title that the chip has now, that is, the present choice. Waiting for the options
 * to disappear keeps the next press from landing on them.
 */
const choose = async (app: Page, chip: string, option: string) => {
  await press(app, chip)
  await app.getByRole('radio', { name: option }).click()
  await expect(app.getByRole('radio')).toHaveCount(0)
}

/**
 * Compares the whole text of the bar, so the order of the chips counts, and so does one too many.
 */
const expectChips = (app: Page, titles: string[]) =>
  expect(app.getByTestId('transaction-filters').filter({ visible: true })).toHaveText(titles.join(''))

const expectOnly = async (app: Page, title: RegExp) => {
  // Comes first because the check below would also pass on an empty list.
  await expect(rows(app).first()).toContainText(title)
  await expect(rows(app).filter({ hasNotText: title })).toHaveCount(0)
}

const startInSummer = async (app: Page, { control }: Platform) => {
  // The platform and the page must agree on the day, and the reload lets the app start with it.
  // Only then does the client sign in.
  await control('reset', { today: '2026-07-20' })
  await app.clock.install({ time: '2026-07-20T10:00:00Z' })
  await app.reload()
  await signIn(app)
}

const june = { types: 'income', date_from: '2026-06-01', date_to: '2026-06-30' }

test('a link asks for exactly its days, and the next link has its own filters', async ({ app, platform }) => {
  await startInSummer(app, platform)
  // The link is built from the very object that the query is compared with, so nothing may be
  // added or lost on the way.
  await openLink(app, link(String(new URLSearchParams(june))))
  await expectChips(app, ['1–30 Jun 2026', 'Portfolio income & dividends', 'Any portfolio', 'Any ETF'])
  await expect.poll(() => lastQuery(platform)).toEqual(june)
  await expectOnly(app, /Jun 2026/)

  // One unreadable date drops the whole period, the valid end included. The income filter of the
  // first link must be gone too.
  await openLink(app, link('date_from=x&date_to=2026-06-30'))
  await expectChips(app, ['Any transaction', 'All time', 'Any portfolio', 'Any ETF'])
  await expect.poll(() => lastQuery(platform)).toEqual({})
})

test("the card of a month's dividends leads to that month's income, and back", async ({ app, platform }) => {
  await startInSummer(app, platform)
  await openLink(app, 'https://www.brimvale.example/dashboard/portfolio/12/?chart=dividends')
  const chart = app.getByTestId('bar-chart')
  await expectInSight(chart)
  const card = app.getByTestId('chart-card').filter({ hasText: 'Jun 2026' })
  // The last bar is that of June, although the day is set in July.
  await tapChart(chart.locator('rect').last(), card)
  await card.click()
  await expect.poll(() => lastQuery(platform)).toEqual({ ...june, portfolio_id: '12' })
  await expectOnly(app, /Jun 2026/)
  await press(app, 'Go back')
  // Back means the same chart, not the top of the dashboard.
  await expectInSight(chart)
})

test('markers, a holding, the options and a cash pot lead to their own transactions', async ({
  app,
  platform,
}) => {
  await startInSummer(app, platform)
  await openPortfolio(app, 12)
  await press(app, 'Options', 'Transactions')
  await expect.poll(() => lastQuery(platform)).toEqual({ portfolio_id: '12' })
  await press(app, 'Go back')

  await app.getByRole('switch', { name: 'Buy and Sell events' }).click()
  await tapChart(app.getByTestId('event-dot').nth(1), app.getByTestId('chart-card'))
  await app.getByTestId('chart-card').click()
  await expect.poll(() => lastQuery(platform)).toMatchObject({ portfolio_id: '12', types: 'purchases' })
  const { date_from, date_to } = (await lastQuery(platform)) ?? {}
  // A marker stands for a single day, so the period begins and ends on it.
  expect(date_from).toBe(date_to)
  await expect(rows(app).first()).toBeVisible()
  await press(app, 'Go back')

  await app.getByTestId('security-1').click()
  await press(app, 'View transactions')
  const holding = { portfolio_id: '12', security_id: '1' }
  await expect.poll(() => lastQuery(platform)).toEqual(holding)
  await press(app, 'Go back')

  // The pages underneath can hold the same test ids, so only what is visible counts.
  const shown = (testID: string) => app.getByTestId(testID).filter({ visible: true })
  // `setChecked` leaves a switch alone that is already on, whereas a click would turn it off.
  await app.getByRole('switch', { name: 'Buy and Sell events' }).setChecked(true)
  await tapChart(shown('event-dot').first(), shown('chart-card'))
  await shown('chart-card').click()
  await expect.poll(() => lastQuery(platform)).toMatchObject({ ...holding, types: 'purchases' })
  await expectOnly(app, /World Equity/)
  await press(app, 'Go back')

  await app.getByRole('tab', { name: 'Dividends' }).click()
  await shown('bar-chart').scrollIntoViewIfNeeded()
  const june2026 = shown('chart-card').filter({ hasText: 'Jun 2026' })
  await tapChart(shown('bar-chart').locator('rect').last(), june2026)
  await june2026.click()
  // The filters add up: the month and the type come from the card, the portfolio and the ETF from
  // the page it is on.
  await expect.poll(() => lastQuery(platform)).toEqual({ ...june, ...holding })

  await openLink(app, 'brimvale://dashboard/portfolio/3/')
  await press(app, 'Transactions')
  await expect.poll(() => lastQuery(platform)).toEqual({ portfolio_id: '3' })
  await expectInSight(button(app, 'Reset Cash'))
})

test('rows and total are those of the chosen type, however the answers come', async ({ app, platform }) => {
  await openFromMore(app)
  const orders = list(app).getByRole('button', { name: 'Twenty-one' })
  // Holds the answer for sales until `release`, so that it arrives after the client has chosen
  // something else.
  await platform.control('rules', { path, query: { types: 'sales' }, delay: 600_000 })
  const lateAnswer = app.waitForResponse(/types=sales/)
  await press(app, 'Any transaction')
  await app.getByRole('radio', { name: 'Sales' }).click()
  // While the answer is out, rows of the former type must be gone, but the list may not claim to
  // be empty either.
  await expect(rows(app)).toHaveCount(0)
  await expect(orders).toBeVisible()
  await expect(app.getByText('No transactions found.')).toBeHidden()
  await choose(app, 'Sales', 'Fees & corrections')
  await expectOnly(app, /fee/i)
  // Kept for the comparison after the late answer, which must change neither the rows nor the
  // total.
  const total = await app.getByTestId('total').innerText()
  await platform.control('release', {})
  // Waits for the whole body; otherwise the checks below could run before the outdated answer has
  // arrived.
  await (await lateAnswer).finished()
  await expectInSight(orders)
  await expectOnly(app, /fee/i)
  // `innerText` was read above, so the comparison has to use it too: `textContent` can differ in
  // its spaces.
  await expect(app.getByTestId('total')).toHaveText(total, { useInnerText: true })

  // Goes away from the fees and back, so that they are asked for again with the failing rule in
  // place.
  await choose(app, 'Fees & corrections', 'Sales')
  await platform.control('rules', { path, query: { types: 'fee' }, status: 500, times: 99 })
  await choose(app, 'Sales', 'Fees & corrections')
  await expectInSight(button(app, 'Try again'))
  // The fees were loaded before, but neither they nor their total may stand beside a failure.
  await expect(rows(app)).toHaveCount(0)
  await expect(app.getByTestId('total')).toBeHidden()
  await press(app, 'Try again')
  // Removed only after the press, so that attempt may still fail; the rows have to come all the
  // same.
  await platform.control('rules', undefined, 'DELETE')
  await expectOnly(app, /fee/i)
})

test('a top-up leaves the list once it is taken back, and the list keeps its filter', async ({
  app,
  platform,
}) => {
  await openFromMore(app)
  await choose(app, 'Any transaction', 'Top ups')
  // Both texts must be in the same row: a top-up of £500 that is still under way.
  const pending = rows(app).filter({ hasText: 'In progress' }).filter({ hasText: '£500' })
  await pending.click()
  const cancellation = { method: 'DELETE', path: '/transactions/*/' }
  // The first cancellation gets no answer. The client must stay on the page with the button, and a
  // second press then works.
  await platform.control('rules', { ...cancellation, status: 0 })
  await press(app, 'I won’t be making this transfer')
  await expectInSight(app.getByText('Something went wrong'))
  await expectInSight(button(app, 'I won’t be making this transfer'))
  await press(app, 'I won’t be making this transfer')
  await expectInSight(button(app, 'Top ups'))
  // Bank transfers and bonuses both count as top-ups, so either title is right under this filter.
  await expectOnly(app, /Bank transfer|Bonus/i)
  await expect(pending).toHaveCount(0)
})

test('nobody is asked to transfer money that has arrived meanwhile', async ({ app, platform }) => {
  await openFromMore(app)
  await choose(app, 'Any transaction', 'Top ups')
  const pending = rows(app).filter({ hasText: 'In progress' }).filter({ hasText: '£500' })
  await pending.click()
  // Settled after the page was opened, which therefore still offers to cancel. The platform
  // refuses, and the client is led back to a list without the pending row.
  await platform.control('settle', { email: 'anna@example.com' })
  await press(app, 'I won’t be making this transfer')
  await expectInSight(app.getByText('This transaction cannot be cancelled'))
  await expectInSight(button(app, 'Top ups'))
  await expect(pending).toHaveCount(0)
})

test('a period of two picked days', async ({ app, platform }) => {
  await startInSummer(app, platform)
  await openLink(app, link('date=year'))
  await choose(app, 'Last year', 'Select time period...')
  // `field` matches the button by its label together with the date it shows, so a pattern with a
  // date also checks the value before the change.
  const pick = async (field: RegExp, day: string) => {
    await press(app, field)
    await app.getByLabel('Date', { exact: true }).fill(day)
    await press(app, 'OK')
  }
  // The end is moved first, and both fields are refused until the start is set as well. No period
  // can be applied in between.
  await pick(/^To 20\/07\/2026/, '2026-06-30')
  await expect(app.getByText('Invalid date')).toHaveCount(2)
  await expect(button(app, 'Apply')).toBeDisabled()
  await pick(/^From/, '2026-06-01')
  await press(app, 'Apply')
  await expect.poll(() => lastQuery(platform)).toEqual({ date_from: '2026-06-01', date_to: '2026-06-30' })
  await expect(app.getByRole('dialog')).toHaveCount(0)

  // What isn't applied is forgotten.
  await press(app, '1–30 Jun 2026')
  // The pattern expects the applied 1 June. The new day is confirmed in its own dialog, but
  // "Apply" is never pressed.
  await pick(/^From 01\/06\/2026/, '2026-05-01')
  await press(app, 'Close')
  await expect(app.getByRole('dialog')).toHaveCount(0)
  await press(app, '1–30 Jun 2026')
  await expectInSight(button(app, 'From 01/06/2026'))
  await press(app, 'Close', 'Reset 1–30 Jun 2026')
  await expect.poll(() => lastQuery(platform)).toEqual({})
})

test('the list goes on after a page has failed, and transfers have their own tab', async ({
  app,
  platform,
}) => {
  await platform.control('reset', { transactions: 70 })
  let isBroken = true
  // Only later pages carry a cursor, so the first one loads. The flag is read at each request, so
  // changing it is enough to mend the connection.
  await app.route(/cursor=/, (route) => (isBroken ? route.abort() : route.continue()))
  await openFromMore(app)
  await expect(button(app, 'Try again')).toBeVisible()
  // The rows of the first page stay while the next one fails.
  await expect(rows(app)).toHaveCount(20)
  isBroken = false
  await press(app, 'Try again')
  // With 20 rows to a page, more than 40 means that the list went on past the page that had
  // failed.
  await expect.poll(() => rows(app).count()).toBeGreaterThan(40)

  await choose(app, 'Any transaction', 'Top ups')
  await app.getByRole('tab', { name: 'ETF transfers' }).click()
  // There is no chip for the type here, and the choice of top-ups does not carry over to this tab.
  await expectChips(app, ['All time', 'Any portfolio', 'Any ETF'])
  await expect(rows(app)).toHaveCount(1)
  await rows(app).click()
  await expect(rows(app)).toHaveAttribute('aria-expanded', 'true')
})

test('a list left open over the day has the trades of that day, and the client’s place', async ({
  app,
  platform,
}) => {
  // The same preparation as in `startInSummer`, but with enough transactions for several pages.
  await platform.control('reset', { today: '2026-07-20', transactions: 70 })
  await app.clock.install({ time: '2026-07-20T10:00:00Z' })
  await app.reload()
  await openFromMore(app)
  // The running tax year ends today for the query, so the end of the period must move with the
  // day.
  await choose(app, 'All time', 'Current tax year')
  await expect.poll(() => lastQuery(platform)).toMatchObject({ date_to: '2026-07-20' })
  await expect(rows(app).filter({ hasText: /^Bought/ })).toHaveCount(0)
  const read = rows(app).filter({ hasText: 'Generated 18' })
  await read.scrollIntoViewIfNeeded()
  // Of the next page, which keeps room for the day's trades: the client comes back to as many rows.
  await rows(app).filter({ hasText: 'Generated 21' }).waitFor()

  await leave(app)
  // The trades are made while the app is in the background, and a day passes before it returns.
  await platform.control('settle', { email: 'anna@example.com' })
  await app.clock.fastForward('24:00:00')
  // Slows the answers down a little, so that there is a moment with the old rows in which the
  // place can be checked.
  await platform.control('rules', { path, delay: 300, times: 9 })
  await comeBack(app)
  await typePasscode(app)
  await expectInSight(read)
  await expect.poll(() => lastQuery(platform)).toMatchObject({ date_to: '2026-07-21' })
  await expect(rows(app).filter({ hasText: /^Bought/ })).not.toHaveCount(0)
  // Checked again now that the new trades are in the list: they must not push the row that was
  // being read out of sight.
  await expectInSight(read)
})

test('a newcomer is told that there is nothing only by an answer', async ({ app, platform }) => {
  await platform.control('rules', { path, status: 0, times: 99 })
  await openFromMore(app, 'nina')
  await expectInSight(button(app, 'Try again'))
  // Without an answer nobody can know that there is nothing, so only the failure may be shown.
  await expect(app.getByText('No transactions')).toBeHidden()
  await press(app, 'Try again')
  await platform.control('rules', undefined, 'DELETE')
  await expectInSight(app.getByText('No transactions to show just yet'))
  // With no transactions at all there is nothing to filter, so the chips stay away.
  await expect(app.getByText('All time')).toBeHidden()
})
