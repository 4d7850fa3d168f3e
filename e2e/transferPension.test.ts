/*
 * Follows a pension transfer from the form to the list of transfers, and compares the bodies the
 * platform received with the one in `request`. That body is what `fillIn` produces with its
 * defaults for Vanguard; a test that differs spreads it and changes fields. Once a request is
 * known, the button that used to open the form opens the list instead, and several tests rest on
 * that switch. Rules for failing or lost answers are set before the press they are meant for.
 */
import type { Page } from '@playwright/test'
import { signIn } from './client'
import { passPensionSheet, signDeclaration } from './createPortfolio'
import { getEvents, openLink } from './device'
import { button, press, text, tryAgain } from './find'
import { expect, test } from './journey'
import { openPortfolio } from './portfolio'
import { holdBack, setFlags } from './requests'
import { expectInSight } from './sight'
import { field, getSent, option, pickProvider, tick } from './transfers'

const path = '/portfolios/sipp-transfer-request/'
/**
 * Compared with `toEqual`, so a field too many fails as well. The amount stays the text that was
 * typed.
 */
const request = {
  provider: 11,
  plan_number: '1234567',
  amount: '1500',
  part_type: 'FULL',
  asset_transfer_type: 'ENCASH',
}

const number = (app: Page) => field(app, 'Pension reference number')
const success = (app: Page) => text(app, 'Your transfer request has been submitted successfully')

/**
 * Leaves the provider to the caller, since one test has none to pick. The box is clicked, not set,
 * so the form must be unticked when this is called.
 */
const fillIn = async (app: Page, planNumber = '1234567') => {
  await number(app).fill(planNumber)
  await field(app, 'Amount to be transferred').fill('1500')
  await option(app, 'Transfer your pension as cash').click()
  await tick(app).click()
}

test('a pension is asked for once, and then followed among the transfers', async ({ app, platform }) => {
  await signIn(app)
  await press(app, 'Transfer a pension')
  // An empty form shows its four messages together, with the focus on the first.
  await press(app, 'Submit')
  await expectInSight(text(app, 'Please select a provider'))
  await expect(text(app, 'Please select a provider')).toBeFocused()
  for (const message of [
    'Pension reference number cannot be empty',
    'Amount cannot be empty',
    'Please select a transfer option above',
  ])
    await expect(text(app, message)).toBeVisible()
  expect(await app.evaluate(() => JSON.stringify(window.__log))).toContain(
    '"waiting_for_sipp_transfers":true',
  )

  await pickProvider(app, 'Vanguard')
  // Six digits are refused and seven accepted.
  await fillIn(app, '123456')
  await press(app, 'Submit')
  await expectInSight(text(app, 'Pension reference number is in the wrong format for this provider'))
  await number(app).fill('1234567')
  const release = await holdBack(app, `**${path}`)
  await press(app, 'Submit')
  await expect(button(app, 'Submit')).toBeDisabled()
  // `force` skips Playwright's wait for an enabled button, so this second press really lands while
  // the first request is under way. The single entry in the list at the end shows that it sent
  // nothing.
  await button(app, 'Submit').click({ force: true })
  await release()
  await expect(success(app)).toHaveCount(1)
  await expect(text(app, 'Total balance')).toBeVisible()
  await app.keyboard.press('Escape')
  await expect(app.getByTestId('transfer-sipp-form')).toHaveCount(0)
  await expect
    .poll(() => getEvents(app, 'transfer_submit'))
    .toEqual([
      {
        transfer_type: 'SIPP',
        reference_number: '1234567',
        transfer_size: 'FULL',
        provider: 'Vanguard',
        amount: '1500',
      },
    ])

  await press(app, 'Create Portfolio or Transfer')
  // Looked up inside the sheet, because the dashboard has a button of the same name.
  await app.getByTestId('create-sheet').getByRole('button', { name: 'Transfer a pension' }).click()
  // The same words opened the form before; now that a transfer exists they lead to the list.
  await expect(text(app, 'Your transfers')).toBeVisible()
  await expectInSight(text(app, '£1,500.00'))
  await expectInSight(text(app, 'Reference number: 1234567'))
  await expect
    .poll(() => getEvents(app, 'transfer_click'))
    .toEqual([
      { transfer_type: 'SIPP', screen: 'DashboardScreen' },
      { transfer_type: 'SIPP', screen: 'CreatePortfolioTransferSheet' },
    ])
  await press(app, 'Start a new pension transfer')
  await pickProvider(app, 'Vanguard')
  await fillIn(app)
  // Provider and number repeat the first request, so this is stopped before it is sent.
  await press(app, 'Submit')
  await expectInSight(text(app, /^It looks like a transfer for this SIPP has already been submitted/))
  expect(await getSent(platform, path)).toEqual([request])
})

test('with one provider only, it is taken also when the list comes late', async ({ app, platform }) => {
  await setFlags(platform, { 'multiple-sipp-providers-transfer': false })
  // The list of providers fails up to 99 times, so retries can't get it until the rules are
  // deleted.
  const providers = { path: '/nominees-transfers/providers/', status: 500, body: {}, times: 99 }
  await platform.control('rules', providers)
  await signIn(app)
  await press(app, 'Transfer a Vanguard pension')
  await expectInSight(button(app, 'Try again'))
  await platform.control('rules', undefined, 'DELETE')
  await tryAgain(app, number(app))
  await fillIn(app)
  // The client is never asked for a provider, yet the body has to name number 11.
  await expect(button(app, /^Existing pension provider/)).toHaveCount(0)
  await press(app, 'Submit')
  await expect(success(app)).toBeVisible()
  expect(await getSent(platform, path)).toEqual([request])

  await press(app, 'Transfer a Vanguard pension')
  await expect(text(app, 'Your transfers')).toBeVisible()
  await expect(app.getByTestId(/^provider-tile-/)).toHaveText(['Vanguard'])
})

test('a client without a pension reads about it and signs first', async ({ app }) => {
  await signIn(app, 'ben')
  await press(app, 'Transfer a pension')
  await passPensionSheet(app)
  // Two declarations follow each other here, so the step is done twice.
  await signDeclaration(app)
  await signDeclaration(app)
  await expectInSight(text(app, 'Application to transfer existing pension to Brimvale'))
  // `exact` keeps longer link names that contain "ETF" out. The link has to leave the form and
  // arrive with that range already selected.
  await app.getByRole('link', { name: 'ETF', exact: true }).click()
  await expect(app.getByTestId('transfer-sipp-form')).toHaveCount(0)
  await expect(app.getByTestId('etf-range')).toHaveAttribute('aria-selected', 'true')
})

test('a transfer into a pension whose answer was lost is found by the next Submit', async ({
  app,
  platform,
}) => {
  await signIn(app)
  await openPortfolio(app, 24)
  await press(app, 'Options', 'Transfer a pension')
  await pickProvider(app, 'Meridian Pensions')
  // As pasted. The platform keeps no blanks at the ends.
  await fillIn(app, '1234567 ')
  // The request is carried out and its answer lost. The look at the list fails once too, so the
  // first Submit can only report an error.
  await platform.control('rules', { path, status: 0, carryOut: true })
  await platform.control('rules', { path: '/nominees-transfers/requests/', status: 0 })
  await press(app, 'Submit')
  await expect(text(app, 'Something went wrong')).toBeVisible()
  await press(app, 'Submit')
  await expect(success(app)).toBeVisible()
  await expectInSight(button(app, 'Options'))
  await app.keyboard.press('Escape')
  await expect(text(app, 'Total balance')).toBeVisible()
  // One body for two presses: the second found the transfer. It carries no blank after the number,
  // and names portfolio 24 because the client started there.
  expect(await getSent(platform, path)).toEqual([{ ...request, provider: 12, portfolio: 24 }])
})

test('a pension isn’t asked for while nobody knows whether it is on its way', async ({ app, platform }) => {
  const requests = '/nominees-transfers/requests/'
  await platform.control('rules', { path: requests, status: 500, body: {}, times: 99 })
  await signIn(app)
  const failure = text(app, 'Something went wrong')
  // The list of requests already fails at this point, but the client hears of it only after asking
  // for a transfer.
  await expect(failure).not.toBeInViewport()
  await press(app, 'Transfer a pension')
  await expect(failure).toBeInViewport()
  await platform.control('rules', undefined, 'DELETE')
  const body = [
    { id: 1, provider: 11, plan_number: '1234567', amount: '1500', created: '2026-03-05T10:00:00Z' },
  ]
  // A transfer that the app didn't send itself counts as well: with this answer the button leads
  // to the list and not to the form.
  await platform.control('rules', { path: requests, status: 200, body })
  await press(app, 'Transfer a pension')
  await expectInSight(text(app, 'Reference number: 1234567'))
})

test('a link can’t send a pension into a general account', async ({ app, platform }) => {
  await signIn(app)
  // Waits for the dashboard before the link takes the client away from it.
  await expect(button(app, 'Transfer a pension')).toBeVisible()
  await openLink(app, 'brimvale://dashboard/portfolio/12/?transferSipp=true')
  await pickProvider(app, 'Vanguard')
  await fillIn(app)
  await press(app, 'Submit')
  await expect(success(app)).toBeVisible()
  // The body has no `portfolio`: number 12 from the link is dropped, and the request goes out as
  // if it had been started from the dashboard.
  expect(await getSent(platform, path)).toEqual([request])
})
