/*
 * Walks one client through the main screens and sheets in a single long journey and runs axe on
 * each of them inside the page. axe is put into the page once, before the login, so the whole
 * journey has to stay in that document: a reload would lose it. A check records its faults softly,
 * and one run can thus report several screens. The steps hang together: each starts on the screen
 * where the one before it ended.
 */
import type { Page } from '@playwright/test'
import { source } from 'axe-core'
import { signIn } from './client'
import { button, press } from './find'
import { expect, test } from './journey'
import { openPortfolio, reviewPurchase } from './portfolio'

/**
 * Just a type for the compiler. A function given to `evaluate` can't reach this module's imports,
 * so `findFaults` uses the global that evaluating `source` leaves in the page.
 */
declare const axe: typeof import('axe-core')

/** Runs in the page. */
const findFaults = async () => {
  // Both rules judge the palette, which is given: text against its ground, a link against its sentence.
  const rules = { 'color-contrast': { enabled: false }, 'link-in-text-block': { enabled: false } }
  const { violations } = await axe.run({ rules, resultTypes: ['violations'] })
  // Gives one string for each faulty element, the rule's id before its HTML, so that a failed
  // comparison with the empty list already tells what to look for.
  return violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`))
}

/** Waits for the text first, so that what the screen loads is checked too. */
const check = async (app: Page, text: string | RegExp) => {
  await expect(app.getByText(text).filter({ visible: true }).first()).toBeVisible()
  // The text goes along as the message and names the screen at fault. Unlike these faults, a text
  // that never shows ends the test.
  expect.soft(await app.evaluate(findFaults), String(text)).toEqual([])
}

const openTab = (app: Page, name: string) => app.getByRole('tab', { name, exact: true }).click()

/** By the screen's own arrow, which can't be pressed before the screen is there. */
const goBack = (app: Page) => button(app, 'Go back').last().click()

const closeSheet = async (app: Page) => {
  await app.keyboard.press('Escape')
  await expect(app.getByRole('dialog')).toBeHidden()
}

test('axe finds nothing serious on the main screens and sheets', async ({ app }) => {
  test.slow()
  await app.evaluate(source)
  await app.getByTestId('welcome-login-button').click()
  await check(app, 'Your email')
  await signIn(app)
  await check(app, 'Total balance')

  await openTab(app, 'ETF range')
  await check(app, 'Featured partners')
  await press(app, /World Equity/)
  await check(app, 'This ETF is in collections:')
  await goBack(app)

  await openTab(app, 'Menu')
  for (const [row, text] of [
    ['Analytics', 'North America'],
    ['Transactions', 'Sold World Equity'],
    ['Reports', 'Document name'],
  ] as const) {
    await press(app, row)
    await check(app, text)
    await goBack(app)
  }

  await openTab(app, 'Dashboard')
  await press(app, 'Transfer a pension')
  await check(app, 'Transfer your pension as cash')
  await app.keyboard.press('Escape')
  // Waits until the form has left the document, so that the next press can't meet it.
  await expect(app.getByTestId('transfer-sipp-form')).toHaveCount(0)
  await press(app, 'Profile')
  await check(app, 'Log out')
  await press(app, 'Settings')
  await check(app, 'Login Settings')
  await press(app, /^Linked banks/)
  await check(app, 'How Open Banking works')
  await goBack(app)
  await goBack(app)
  await press(app, 'Personal info', 'Edit address')
  await check(app, 'Time at this address:')
  await press(app, /^Country/)
  await expect(app.getByRole('dialog')).toBeVisible()
  await check(app, 'Cancel')
  await closeSheet(app)
  // One step back for each of "Edit address", "Personal info" and "Profile".
  await goBack(app)
  await goBack(app)
  await goBack(app)

  await openPortfolio(app, 12)
  await check(app, 'Buy and Sell events')
  await press(app, 'Options')
  await check(app, 'Withdraw')
  await closeSheet(app)
  await reviewPurchase(app, '10')
  await check(app, 'Confirm')
})
