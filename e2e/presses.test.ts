import { signIn } from './client'
import { getEvents } from './device'
import { button, field, goBack, press } from './find'
import { expect, test } from './journey'
import { openPortfolio, reviewPurchase } from './portfolio'
import { pressTwice } from './press'
import { expectInSight } from './sight'

// A press counts for what the client has seen: the second of two in haste is no answer to what has come since.

test('two presses on the arrow leave one screen, and a typed order stays', async ({ app }) => {
  await signIn(app)
  await openPortfolio(app, 12)
  await reviewPurchase(app, '50')
  await pressTwice(app.getByLabel('Go back').filter({ visible: true }))
  await press(app, 'Review order')
  await button(app, 'Confirm').waitFor()
  await goBack(app)
  await expect(field(app, 'Amount')).toHaveValue('50')
})

test('two presses take one step of a sheet', async ({ app }) => {
  await signIn(app, 'ben')
  await press(app, 'Open a Self Invested Personal Pension')
  await pressTwice(button(app, 'Continue'))
  await expectInSight(app.getByText('What you need to remember'))
  await pressTwice(button(app, 'Continue'))
  await expect(app.getByRole('checkbox', { name: /^I confirm/ })).toBeVisible()
  for (const step of [2, 1])
    await expect.poll(() => getEvents(app, `sipp_promo${step}_continued`)).toHaveLength(1)
})
