/*
 * Walks through the tips that point at rows of the dashboard, and the one about the weights of a
 * portfolio. For each tip the text, the row and the focus are checked together, and the requests
 * matching `mark` tell which tours the platform knows as viewed. Time is moved by hand, both to
 * bring on the lock and to rule out a tip that comes late.
 */
import type { Page } from '@playwright/test'
import { passTour, signIn, typePasscode } from './client'
import { openRange, searchField } from './etfRange'
import { button, press } from './find'
import { expect, test } from './journey'
import { expectInSight } from './sight'

const anyTip = (app: Page) => app.getByTestId(/^hint-/)
const mark = { method: 'PATCH', path: '/hints/' }

/** The tip, and the row that it points at. */
const expectTip = async (app: Page, text: string, row: string) => {
  await expectInSight(anyTip(app).getByText(text))
  await expect(app.getByText(row, { exact: true })).toBeInViewport({ ratio: 0.99 })
  await expect(anyTip(app).locator(':focus')).toHaveText(text)
}

const expectNoTip = async (app: Page) => {
  await expect(app.getByText('Total balance')).toBeVisible()
  // Gives a late tip two seconds to show up; without them the check would pass before it had the
  // chance.
  await app.clock.runFor(2000)
  await expect(anyTip(app)).toBeHidden()
}

// The tests' `runFor` and `fastForward` need a clock that is installed.
test.beforeEach(({ page }) => page.clock.install())

test('a newcomer is led through the rows once, and the lock keeps her place', async ({ app, platform }) => {
  const first = 'You can start by creating a new General Investment Account portfolio'
  const second = 'Or by adding cash to your General Investment Account cash pot'
  await signIn(app, 'nina', { withTour: true })
  await expectTip(app, first, 'Create General portfolio')
  // Two quick presses may turn only one tip, so the second is expected and not the third.
  await button(app, 'Continue').dblclick()
  await expectTip(app, second, 'General cash')

  // Long enough to bring up the lock. After the passcode the tour must go on at the second tip,
  // not begin again.
  await app.clock.fastForward(121_000)
  await app.keyboard.press('Shift')
  await typePasscode(app)
  await expectTip(app, second, 'General cash')
  await press(app, 'Continue')
  await expectTip(app, 'You can also open an ISA', 'Open an ISA')
  // Escape leads to the next tip like "Continue"; it does not end the tour.
  await app.keyboard.press('Escape')
  await expectTip(app, 'Or a Personal Pension', 'Open a Self Invested Personal Pension')
  await press(app, 'Continue')
  await expectNoTip(app)
  // With the last tip gone, the focus passes to the row it pointed at and is not lost.
  await expect(app.locator(':focus')).toHaveText('Open a Self Invested Personal Pension')

  await app.reload()
  await typePasscode(app)
  await expectNoTip(app)
  // One mark in all, even after the reload.
  expect(await platform.requests(mark)).toMatchObject([{ body: { key: 'dashboard', is_viewed: true } }])
})

test('a tour that would point at a hidden cash pot does not begin', async ({ app, platform }) => {
  const display = { is_hidden: true, position: null, regulatory_type_position: 1 }
  // The tour is still due for her, so only the hidden pot can be what holds it back.
  const anna = { hints: { dashboard: false }, portfolios: { 4: { display } } }
  await platform.control('clients/anna@example.com', anna, 'PATCH')
  await signIn(app)
  await expectNoTip(app)
  await app.getByTestId('portfolio-3').click()
  await expect(button(app, 'Add cash')).toBeVisible()
  // A tour that was not shown must not be recorded as viewed.
  expect(await platform.requests(mark)).toEqual([])
})

test('the weights of a first portfolio are explained', async ({ app, platform }) => {
  await signIn(app, 'nina', { withTour: true })
  // The dashboard's tour is finished first, which puts its mark before that of the weights below.
  await passTour(app)
  await openRange(app)
  await searchField(app).fill('World Equity')
  await app.getByTestId('universe-security-card-1').filter({ visible: true }).click()
  await press(app, 'Add to portfolio', 'Review')
  await expectInSight(
    anyTip(app).getByText('Your chosen weights will apply to future portfolio investments.'),
  )
  await press(app, 'Continue')
  await expectInSight(button(app, 'Review and continue'))
  await expect
    .poll(() => platform.requests(mark))
    .toMatchObject([{ body: { key: 'dashboard' } }, { body: { key: 'edit_weights' } }])
})
