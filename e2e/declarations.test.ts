import type { Page } from '@playwright/test'
import { signIn } from './client'
import { button, press } from './find'
import { expect, test } from './journey'
import { setFlags } from './requests'
import { expectInSight } from './sight'

const signing = { method: 'POST', path: '/client/declaration/sign/' }

const tick = (app: Page) => app.getByRole('checkbox', { name: /^I confirm/ })

const openISA = async (app: Page) => {
  await press(app, 'Open an ISA', 'Continue')
  await expectInSight(tick(app))
}

/** Reads up to the second step, which leads back to the first. The sheet begins there each time it opens. */
const readPensionSheet = async (app: Page) => {
  const sheet = app.getByRole('dialog')
  const first = sheet.getByRole('heading', { name: 'Brimvale Personal Pension' })
  const back = sheet.getByRole('button', { name: 'Go back' })
  const goOn = async () => {
    await expectInSight(first)
    await expect(back).toHaveCount(0)
    await press(app, 'Continue')
    await expectInSight(sheet.getByRole('heading', { name: 'What you need to remember' }))
  }
  await press(app, 'Open a Self Invested Personal Pension')
  await goOn()
  await back.click()
  await goOn()
  await app.keyboard.press('Escape')
  await expect(sheet).toHaveCount(0)
  await press(app, 'Open a Self Invested Personal Pension')
  await goOn()
}

test('a refused signature keeps its tick; a signed ISA is not asked for again', async ({ app, platform }) => {
  await signIn(app, 'ben')
  await openISA(app)
  await expect(button(app, 'Continue')).toBeDisabled()
  await tick(app).click()
  await platform.control('rules', { ...signing, status: 400, body: {} })
  await press(app, 'Continue')
  await expect(app.getByText('Something went wrong')).toHaveCount(1)
  await expect(tick(app)).toBeChecked()

  await platform.control('rules', { method: 'GET', path: '/client/', status: 500, body: {} })
  await button(app, 'Continue').dblclick()
  await expect(tick(app)).toBeHidden()
  expect(await platform.requests(signing)).toMatchObject([
    { status: 400 },
    { status: 200, body: { declaration: 'ISA' } },
  ])
})

for (const [day, taxYear] of [
  ['2024-04-05', '2023/24'],
  ['2024-04-06', '2024/25'],
]) {
  test(`on ${day} the ISA declaration is for ${taxYear}`, async ({ page, appUrl }) => {
    await page.clock.install({ time: `${day}T12:00:00Z` })
    await page.goto(appUrl)
    await signIn(page, 'ben')
    await openISA(page)
    await expectInSight(page.getByText(`for the tax year ${taxYear} and`))
    await press(page, 'Cancel')
    await expect(tick(page)).toHaveCount(0)
  })
}

test('each page of the pension declarations has its own tick, and only the second signs', async ({
  app,
  platform,
}) => {
  await signIn(app, 'ben')
  await readPensionSheet(app)
  await press(app, 'Continue')
  await expectInSight(tick(app))
  await app.getByText('I agree to checks of my identity').scrollIntoViewIfNeeded()
  await tick(app).click()
  await press(app, 'Continue')
  await expectInSight(app.getByText('Financial Advice Declarations'))
  await expect(tick(app)).not.toBeChecked()
  await expect(button(app, 'Continue')).toBeDisabled()
  expect(await platform.requests(signing)).toEqual([])

  await press(app, 'About: Relevant UK Earnings')
  await expectInSight(app.getByRole('link', { name: 'on the HMRC website' }))
  await app.keyboard.press('Escape')
  await tick(app).click()
  await press(app, 'Continue')
  await expect(tick(app)).toBeHidden()
  expect(await platform.requests(signing)).toMatchObject([{ body: { declaration: 'SIPP' } }])
})

test('a pension that costs something says so before it is opened', async ({ app, platform }) => {
  await setFlags(platform, { 'zero-sipp-fees': false })
  await signIn(app, 'ben')
  await press(app, 'About: Brimvale Personal Pension')
  await expectInSight(app.getByText('Maximum fee of £200 per year (or £16.66 per month)'))
  await app.keyboard.press('Escape')
  await press(app, 'Transfer a pension')
  await expectInSight(app.getByText('0.15% p.a. charge with a cap of £200'))
  await expectInSight(app.getByText('Pension Transfers coming soon'))
})
