import type { Locator } from '@playwright/test'
import { signIn } from './client'
import { button, press } from './find'
import type { Platform } from './journey'
import { expect, test } from './journey'
import { reachPlan, riskSlider } from './plan'
import { expectInSight } from './sight'

const expectToSay = (slider: Locator, text: string) => expect(slider).toHaveAttribute('aria-valuetext', text)

/** Takes the thumb to that share of the slider's width, and keeps hold of it. */
const drag = async (slider: Locator, share: number) => {
  await slider.hover()
  const { x, y, width, height } = (await slider.boundingBox())!
  await slider.page().mouse.down()
  await slider.page().mouse.move(x + width * share, y + height / 2, { steps: 4 })
}

const getProjected = async ({ requests }: Platform) =>
  (await requests({ path: '/projections/growth/' })).map(({ query }) => query)

test.beforeEach(async ({ app }) => {
  await signIn(app)
  await reachPlan(app)
})

test('the sliders keep to their limits, by finger and by key, and the projection follows', async ({
  app,
  platform,
}) => {
  const risk = riskSlider(app)
  await expectToSay(risk, 'Growth 5')
  await drag(risk, 1)
  await expectToSay(risk, 'Growth 7')
  await app.mouse.up()
  await risk.press('ArrowRight')
  await risk.press('ArrowLeft')
  await expectToSay(risk, 'Growth 6')
  await risk.press('Home')
  await expect(app.getByTestId('preset-allocation')).toContainText('Growth 3')

  await press(app, 'Projections updated ↓')
  await expectInSight(app.getByText('Projected returns'))
  await expect(button(app, 'Projections updated ↓')).toBeHidden()

  const period = app.getByRole('slider', { name: 'Time period' })
  await drag(period, 1)
  await expectToSay(period, '30 years')
  await app.mouse.up()
  await period.press('ArrowLeft')
  await expectToSay(period, '29 years')
  await expect
    .poll(async () => (await getProjected(platform)).at(-1))
    .toEqual({ initial_deposit: '500.00', one_off_payment: '', monthly_deposit: '', preset: '3', term: '29' })
})

test('an ETF can be read from the plan, and the plan is as it was left', async ({ app }) => {
  await app.getByRole('textbox', { name: 'Monthly investment' }).fill('75')
  await app.getByRole('tab', { name: 'Allocation' }).click()
  await riskSlider(app).press('ArrowRight')
  await expect(app.getByText('Equities 60%')).toBeVisible()

  await press(app, /^World Equity/)
  await expect(riskSlider(app)).toBeHidden()
  await app.keyboard.press('Escape')
  await expectToSay(riskSlider(app), 'Growth 6')
  await app.getByRole('tab', { name: 'Performance' }).click()
  await expect(app.getByRole('textbox', { name: 'Monthly investment' })).toHaveValue('75')
})

test('the warning asks for its tick each time, and closing it saves nothing', async ({ app, platform }) => {
  const getPlans = async () =>
    (await platform.requests({ method: 'PATCH' })).filter(({ body }) => 'preset' in (body as object))
  const openWarning = async () => {
    await press(app, 'Continue')
    await expect(
      app.getByText('Please review the Key features document for Growth 4 portfolio'),
    ).toBeVisible()
    await press(app, 'Continue')
    await expect(app.getByText(/portfolios Growth 3 to Growth 7 are suitable/)).toBeVisible()
    await expect(app.getByText(/^Please review/)).toBeHidden()
    await expect(button(app, 'Confirm')).toBeDisabled()
    await app.getByRole('checkbox', { name: /^I understand the risk/ }).click()
  }
  await riskSlider(app).press('ArrowLeft')
  await openWarning()
  await app.keyboard.press('Escape')
  await expect(app.getByText('Attention')).toBeHidden()

  await openWarning()
  expect(await getPlans()).toEqual([])
  await button(app, 'Confirm').dblclick()
  await expect(app.getByText('Your portfolio has been created')).toBeVisible()
  expect(await getPlans()).toMatchObject([{ body: { preset: 4 } }])
})
