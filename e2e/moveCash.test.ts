import type { Page } from '@playwright/test'
import { signIn } from './client'
import { openLink } from './device'
import { button, press } from './find'
import { amount } from './funding'
import type { Platform } from './journey'
import { expect, test } from './journey'
import { choose, chooser, confirm, moved } from './moveCash'
import { openPortfolio } from './portfolio'
import { holdBack, sendThenSet } from './requests'
import { expectInSight } from './sight'

const path = '/transactions/move_cash/'
const balance = (app: Page, name: string) =>
  app.getByTestId('portfolio-screen').getByRole('img', { name, exact: true })
const wholeBalance = (app: Page) =>
  app.getByText('If your transfer reduces your portfolio balance below the £100 minimum,')

const getSent = async ({ requests }: Platform) => (await requests({ path })).map(({ body }) => body)

const startAtCash = async (app: Page, to: string) => {
  await signIn(app)
  await app.getByTestId('portfolio-3').click()
  await press(app, 'Move cash out')
  await choose(app, to)
}

const troubles = {
  'on a good line': undefined,
  'though the reload fails': { method: 'GET', path: '/transactions/', status: 500, body: {} },
  'though its answer is lost': { path, status: 0, carryOut: true },
}

for (const [trouble, rule] of Object.entries(troubles))
  test(`cash goes into a pension once, after the warning, ${trouble}`, async ({ app, platform }) => {
    await startAtCash(app, 'Pension picks')
    await confirm(app, '50')
    await expectInSight(app.getByText('You are moving cash to Pension portfolio'))
    await press(app, 'Confirm')
    await expect(app.getByRole('checkbox')).toHaveAttribute('aria-invalid', 'true')
    for (const goBack of [() => press(app, 'Go back'), () => app.keyboard.press('Escape')]) {
      await goBack()
      await expect(amount(app)).toHaveValue('50')
      await press(app, 'Confirm')
      await expect(app.getByRole('checkbox')).toBeVisible()
    }
    await app.getByRole('checkbox').click()
    expect(await getSent(platform)).toEqual([])

    if (rule) await platform.control('rules', rule)
    await button(app, 'Confirm').dblclick()
    await expect(moved(app)).toBeVisible()
    await expect(balance(app, '£1,950')).toBeVisible()
    expect(await getSent(platform)).toEqual([{ transfer_from: 3, transfer_to: 24, amount: 50 }])

    await openLink(app, 'brimvale://dashboard/portfolio/24/')
    await press(app, /Cash.*AutoInvest/)
    await expect(app.getByRole('dialog')).toContainText(/Pending from HMRC\s*£112\.50/)
  })

test('while nobody can tell whether cash has moved the form stays, and the next press only looks', async ({
  app,
  platform,
}) => {
  await startAtCash(app, 'Global growth')
  const lost = { method: 'POST', path, status: 0, carryOut: true }
  const list = { method: 'GET', path: '/transactions/', status: 0, times: 99 }
  await sendThenSet(platform, lost, () => confirm(app, '50'), list)
  await expect(app.getByText('Something went wrong')).toBeVisible()
  await platform.control('rules', undefined, 'DELETE')
  await confirm(app, '60')
  await expect(app.getByText('Cash has been moved: the £50 you asked for earlier.')).toBeVisible()
  await expectInSight(app.getByText('Available cash £1,950'))
  expect(await getSent(platform)).toHaveLength(1)
})

test('a refused move keeps the form, with the cash that there is by now; a late answer leaves the client where they are', async ({
  app,
  platform,
}) => {
  await startAtCash(app, 'Global growth')
  await platform.control(
    'clients/anna@example.com',
    { portfolios: { 3: { available_to_move_cash: '1990.00' } } },
    'PATCH',
  )
  await platform.control('rules', {
    path,
    status: 400,
    body: { errors: [{ code: 'x', message: 'Not today' }] },
  })
  await confirm(app, '50')
  await expect(app.getByText('Not today')).toBeVisible()
  await expectInSight(app.getByText('Available cash £1,990'))
  const release = await holdBack(app, `**${path}`)
  await press(app, 'Confirm')
  await expect(button(app, 'Confirm')).toBeDisabled()
  await press(app, 'Go back')
  await expect(amount(app)).toHaveCount(0)
  await press(app, 'Go back')
  await release()
  await expect(moved(app)).toBeVisible()
  await expect(app.getByTestId('portfolio-3')).toContainText('£1,950')
  await expect(app.getByTestId('portfolio-screen')).toHaveCount(0)
})

for (const [typed, sent, left] of [
  ['50.10', 50.1, '£100'],
  ['50.11', 150.1, '£0'],
] as const)
  test(`${typed} out of a managed portfolio of £150.10 leaves ${left}`, async ({ app, platform }) => {
    await signIn(app)
    await openPortfolio(app, 25)
    await press(app, 'Options', 'Move cash out')
    await choose(app, 'Global growth')
    await amount(app).fill(typed)
    await expectInSight(app.getByText('Available balance £150.10'))
    await expect(wholeBalance(app)).toHaveCount(left === '£0' ? 1 : 0)
    const announced = app.getByText('Your whole available balance of £150.10 will be moved')
    if (left === '£0') await expectInSight(announced)
    else await expect(announced).toHaveCount(0)
    await press(app, 'Confirm')
    await expect(moved(app)).toBeVisible()
    await expectInSight(button(app, 'Options'))
    expect(await getSent(platform)).toEqual([{ transfer_from: 25, transfer_to: 12, amount: sent }])
    await expect(balance(app, left)).toBeVisible()
  })

test('the ISA allowance holds for the sum that would leave, and counts each move', async ({
  app,
  platform,
}) => {
  const leave = (remaining_allowance: string) =>
    platform.control('clients/anna@example.com', { allowances: { isa: { remaining_allowance } } }, 'PATCH')
  await leave('120.00')
  await signIn(app)
  await openPortfolio(app, 15)
  await press(app, 'Options', 'Move cash in')
  await choose(app, 'Small pot')
  await confirm(app, '60')
  await expectInSight(app.getByText('Amount can’t exceed remaining ISA allowance: £120'))
  expect(await getSent(platform)).toEqual([])

  await press(app, /^From: Small pot/)
  await choose(app, 'Global growth')
  await expect(amount(app)).toHaveValue('')
  await leave('60.00')
  await confirm(app, '60')
  await expect(moved(app)).toBeVisible()
  await press(app, /Cash.*AutoInvest/, 'Move cash in')
  await choose(app, 'Global growth')
  await confirm(app, '61')
  await expectInSight(app.getByText('Amount can’t exceed remaining ISA allowance: £60'))
})

test('the chooser leaves the screen only while nothing is chosen', async ({ app }) => {
  await startAtCash(app, 'Rainy day')
  await amount(app).fill('5')
  await press(app, /^To: Rainy day/, 'Cancel')
  await expect(chooser(app)).toHaveCount(0)
  await expect(amount(app)).toHaveValue('5')
  await press(app, 'Go back')

  for (const close of [() => app.keyboard.press('Escape'), () => press(app, 'Go back')]) {
    await press(app, 'Move cash in')
    await expectInSight(chooser(app).getByText('Global growth'))
    await expect(chooser(app).getByText('Rainy day')).toHaveCount(0)
    await close()
    await expectInSight(button(app, 'Add cash'))
  }
})

test('the only other portfolio stands fixed, without a question', async ({ app }) => {
  await signIn(app, 'ben')
  await app.getByTestId('portfolio-31').click()
  await press(app, 'Move cash out')
  await expectInSight(app.getByText('First steps').last())
  await expectInSight(button(app, 'Confirm'))
  await expect(button(app, /First steps/)).toHaveCount(0)
  await expect(chooser(app)).toHaveCount(0)
})
