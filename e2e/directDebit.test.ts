import type { Page } from '@playwright/test'
import { signIn, typePasscode } from './client'
import { button, field, press } from './find'
import { expect, test } from './journey'
import { getBodies } from './requests'
import { beginPlan, fillDirectDebit, openPlan, sendAndLosePlans, typeDirectDebit } from './savingsPlans'
import { expectInSight } from './sight'

const path = '/direct-debit/subscriptions/'
const plan = { goal: 32, amount: '100', day_of_month: '1', enable_autoinvest: true }

const processed = (app: Page) => app.getByRole('heading', { name: /is being processed/ })

test.beforeEach(async ({ app }) => {
  await signIn(app, 'ben')
  await beginPlan(app, 32)
})

test('a direct debit is set up, changed and stopped, though the list of plans can’t be loaded afterwards', async ({
  app,
  platform,
}) => {
  await field(app, 'Monthly investment').fill('20')
  await field(app, 'Monthly payment day').fill('29')
  await press(app, 'Continue')
  // Waits for the press to take effect, which only the tick shows: it must not find the form corrected already.
  await expect(app.getByRole('checkbox')).toHaveAttribute('aria-invalid', 'true')
  await expectInSight(app.getByText('Must be at least £50'))
  await expectInSight(app.getByText('Must be 1 to 28'))
  await field(app, 'Monthly investment').fill('100')
  await expect(app.getByText('Must be at least £50')).toBeHidden()
  await fillDirectDebit(app, '100.', '1')
  await expectInSight(app.getByText('1st of each month'))

  await sendAndLosePlans(platform, { method: 'POST', path }, () => press(app, 'Confirm details'))
  await expectInSight(processed(app))
  await expect(app.getByText('AutoInvest is ON by default')).toBeVisible()
  await app.keyboard.press('Escape')
  await press(app, 'OK')
  expect(await getBodies(platform, 'POST', path)).toEqual([plan])

  await openPlan(app)
  await expect(field(app, 'Monthly payment day')).toHaveValue('1st of each month')
  await field(app, 'Monthly investment').fill('150')
  await app.getByRole('checkbox').check()
  await platform.control('rules', undefined, 'DELETE')
  await press(app, 'Continue')
  await expectInSight(button(app, 'Confirm details'))
  await sendAndLosePlans(platform, { method: 'PATCH', path: `${path}*/` }, () =>
    press(app, 'Confirm details'),
  )
  await press(app, 'OK')
  const [change] = await platform.requests({ method: 'PATCH', path: `${path}*/` })
  const id = Number(change?.path.split('/').at(-2))
  expect(change?.body).toEqual({ ...plan, id, amount: '150' })

  await openPlan(app)
  await press(app, 'Stop monthly payment', 'Stop payment')
  await expect(app.getByText('Monthly payment has been stopped')).toBeVisible()
  expect(await platform.requests({ method: 'DELETE', path: `${path}${id}/` })).toHaveLength(1)
  await press(app, 'Options')
  await expect(button(app, /Set up a Savings Plan/)).toBeVisible()
})

test('a direct debit whose answer is lost is found, and not sent again', async ({ app, platform }) => {
  await fillDirectDebit(app, '100', '1')
  await platform.control('rules', { method: 'POST', path, status: 0, carryOut: true })
  await press(app, 'Confirm details')
  await expectInSight(processed(app))
  expect(await getBodies(platform, 'POST', path)).toEqual([plan])
})

test('a direct debit of which nobody could tell is changed after a restart, never added', async ({
  app,
  platform,
}) => {
  await fillDirectDebit(app, '100', '1')
  await expectInSight(button(app, 'Confirm details'))
  await sendAndLosePlans(platform, { method: 'POST', path, status: 0, carryOut: true }, () =>
    press(app, 'Confirm details'),
  )
  await expect(app.getByText('Something went wrong')).toBeVisible()
  await expect(button(app, 'Confirm details')).toBeEnabled()

  await app.reload()
  await typePasscode(app)
  await beginPlan(app, 32)
  // Known again any earlier, the plan that is there would have taken the form's place.
  await typeDirectDebit(app, '120', '1')
  await platform.control('rules', undefined, 'DELETE')
  await press(app, 'Continue', 'Confirm details')
  await expectInSight(processed(app))
  expect(await getBodies(platform, 'POST', path)).toEqual([plan])
  expect(await getBodies(platform, 'PATCH', `${path}*/`)).toMatchObject([{ amount: '120' }])
})
