/*
 * Drives the wizard that asks for a report, through the app's own buttons, and compares what the
 * client reads with the POST bodies that reached the platform. A test usually runs `begin`, then
 * `answer`, then `send`, and waits for the sentence about the outcome before it reads the bodies,
 * since by then the request has been dealt with. Where dates are compared, `startOnKnownDay` comes
 * before the sign-in.
 */
import type { Page } from '@playwright/test'
import { signIn } from './client'
import { openLink } from './device'
import { button, press } from './find'
import type { Platform } from './journey'
import { expect, test } from './journey'
import { startOnKnownDay } from './portfolio'
import { expectInSight } from './sight'

const path = '/reports/request/'
const noTax = 'You held no taxable portfolios during this reporting period'

/**
 * A radio that is disabled, or that lies inside an inert part of the page, doesn't match, so a
 * name that recurs elsewhere in the wizard can't catch the click.
 */
const option = (app: Page, name: string | RegExp) =>
  app.getByRole('radio', { name, disabled: false }).and(app.locator(':not([inert] *)'))

const begin = async (app: Page, name = 'anna') => {
  await signIn(app, name)
  await openLink(app, 'https://www.brimvale.example/dashboard/reports/create-report/')
  await press(app, 'Create report')
}

/** Gives one answer on each page, and stays on the last. */
const answer = async (app: Page, ...names: (string | RegExp)[]) => {
  // "Continue" is pressed between answers only: four names make three presses. The first name must
  // therefore belong to the page already on show.
  for (const [index, name] of names.entries()) {
    if (index > 0) await press(app, 'Continue')
    await expectInSight(option(app, name))
    await option(app, name).click()
  }
}

const send = (app: Page) => app.getByRole('dialog').getByRole('button', { name: 'Create report' }).click()

const getBodies = async (platform: Platform) =>
  (await platform.requests({ method: 'POST', path })).map(({ body }) => body)

test('statements are filtered and opened', async ({ app, platform }) => {
  await startOnKnownDay(app, platform)
  await signIn(app)
  await app.getByRole('tab', { name: 'Menu' }).click()
  await press(app, 'Reports')
  await expect(button(app, /^Generating Transactions 2026/)).toBeDisabled()
  await press(app, 'Any report type')
  await option(app, 'Statement').click()
  await press(app, 'All time')
  await option(app, '2026').click()
  await expectInSight(app.getByText('No reports to show just yet'))
  // Drops the year but keeps the type, so the two entries counted next are still filtered by
  // "Statement".
  await press(app, 'Reset 2026')
  await expect(app.getByTestId('reports').getByRole('button', { name: /20\d\d/ })).toHaveCount(2)

  // Listens before the press and isn't awaited yet, as the request could otherwise be gone before
  // anyone waits for it.
  const opened = app.context().waitForEvent('request', (request) => request.url().includes('documents'))
  await press(app, /Statement 2025/)
  expect((await opened).url()).toBe(`${platform.url}/documents/statement-2025.pdf`)
})

test("only the answers to the last type's questions are sent", async ({ app, platform }) => {
  await startOnKnownDay(app, platform)
  await begin(app)
  await answer(app, /^Transactions/, 'Last month', 'All ISA portfolios', 'CSV')
  // The wheel acts on what lies under the pointer, hence the hover. The large negative distance
  // leads back over all the pages to the first.
  await app.getByTestId('report-steps').hover()
  await app.mouse.wheel(-2000, 0)
  await answer(app, /^Statement/, 'Last month')
  await platform.control('rules', { path: '/reports/', status: 500 })
  await send(app)
  await expectInSight(app.getByText('Report is being generated'))
  // "CSV" and the ISA portfolios were chosen for Transactions, so neither may appear here. "Last
  // month" runs from 20 October to 20 November, the known day.
  expect(await getBodies(platform)).toEqual([
    { type: 'STATEMENT', format: 'PDF', date_from: '2026-10-20', date_to: '2026-11-20' },
  ])

  await press(app, 'Continue')
  await expect(app.getByText('Document name')).toBeVisible()
  await app.getByRole('tab', { name: 'Create report' }).click()
  await press(app, 'Create report')
  await expect(option(app, /^Statement/)).not.toBeChecked()
})

test("a period of the client's own needs its days", async ({ app, platform }) => {
  await startOnKnownDay(app, platform)
  await begin(app)
  await answer(app, /^Transactions/, 'Select time period...')
  await expectInSight(button(app, 'Apply'))
  // Closing the sheet without "Apply" leaves the option without days, which must not count as an
  // answer.
  await app.keyboard.press('Escape')
  await expect(button(app, 'Apply')).toBeHidden()
  await expect(button(app, 'Continue')).toBeDisabled()
  await option(app, 'Select time period...').click()
  await press(app, 'Apply')
  await expectInSight(option(app, /20 Nov 2026/))
  await press(app, 'Continue')
  await answer(app, /^Growth 5/, 'CSV')
  await send(app)
  await expectInSight(app.getByText('Report is being generated'))
  // "Apply" with nothing changed takes the known day as both start and end.
  expect(await getBodies(platform)).toEqual([
    {
      type: 'TRANSACTIONS',
      format: 'CSV',
      portfolio_ids: [16],
      date_from: '2026-11-20',
      date_to: '2026-11-20',
    },
  ])
})

for (const [carryOut, title] of [
  [true, 'Report is being generated'],
  [false, "Report can't be generated"],
] as const)
  test(`after a lost answer the list tells: ${title}`, async ({ app, platform }) => {
    await begin(app)
    // Anna is already waiting for such a report.
    await answer(app, /^Transactions/, 'Current tax year', 'All portfolios', 'PDF')
    // Both cases lose the answer with status 0, and `carryOut` alone decides which title is
    // expected. The rule would serve five requests, yet one body is expected below: the client
    // must not send again.
    await platform.control('rules', { path, status: 0, carryOut, times: 5 })
    await send(app)
    await expectInSight(app.getByText(title))
    await expect(app.getByText(noTax)).toBeHidden()
    expect(await getBodies(platform)).toMatchObject([{ portfolio_ids: null }])
  })

test('a refusal says why', async ({ app }) => {
  await begin(app, 'milo')
  await answer(app, /^Tax report/, 'Last month', 'PDF')
  await send(app)
  await expectInSight(app.getByText("Report can't be generated"))
  await expectInSight(app.getByText(noTax))
})
