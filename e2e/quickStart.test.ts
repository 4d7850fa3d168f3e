import type { Page } from '@playwright/test'
import { signIn, typePasscode } from './client'
import { button, field, press } from './find'
import { expect, test } from './journey'
import { openPortfolio } from './portfolio'
import { getBodies } from './requests'
import { openPlan } from './savingsPlans'
import { expectInSight } from './sight'

const path = '/portfolios/51/quick-start/'

/** A step's hint turns red. */
const expectRefusal = (app: Page, hint: string) =>
  expect(app.getByText(hint)).toHaveCSS('color', 'rgb(255, 147, 140)')

test('a client who hasn’t finished registering outlines a plan, which outlasts a failure and is saved once', async ({
  app,
  platform,
}) => {
  await platform.control('clients/milo@example.com', { portfolios: { 51: { manage_type: 'DIY' } } }, 'PATCH')
  await signIn(app, 'milo')
  await openPortfolio(app, 51)
  await openPlan(app)
  await press(app, 'Continue', 'Monthly')
  await field(app, 'Monthly payment day').fill('1.5')
  await press(app, 'Continue')
  await expectRefusal(app, 'Must be 1 to 28')
  await press(app, 'Monthly', 'Weekly', 'Wednesday')
  await field(app, 'Amount').fill('19')
  await press(app, 'Continue')
  await expectRefusal(app, 'Must be at least £20')
  await field(app, 'Amount').fill('20')
  await platform.control('rules', { method: 'POST', path, status: 500, body: {}, delay: 600_000 })
  await press(app, 'Continue')
  await expect.poll(() => getBodies(platform, 'POST', path)).toHaveLength(1)
  await expect(field(app, 'Amount')).toBeDisabled()
  await platform.control('release', {})
  await expect(app.getByText('Something went wrong')).toBeVisible()
  await expect(field(app, 'Amount')).toHaveValue('20')
  await platform.control('requests', undefined, 'DELETE')
  await expectInSight(button(app, 'Continue'))
  await button(app, 'Continue').dblclick()
  await expectInSight(app.getByText('Finish registration to start investing with Brimvale'))

  await app.reload()
  await typePasscode(app)
  await expect(app.getByTestId('portfolio-51')).toContainText('£20')
  await expect(app.getByText('Something went wrong')).toBeHidden()
  expect(await getBodies(platform, 'POST', path)).toEqual([
    { amount: '20', frequency: 'WEEKLY', start_day_week: 3, day_of_month: null },
  ])
})
