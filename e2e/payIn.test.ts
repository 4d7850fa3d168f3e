import type { Page } from '@playwright/test'
import { comeBack, leave, signIn, typePasscode } from './client'
import { getEvents, openLink } from './device'
import { button, press, tryAgain } from './find'
import { addCash, amount, decideAtBank, openBank, openChooser } from './funding'
import { expect, test } from './journey'
import { openPortfolio } from './portfolio'
import { expectInSight } from './sight'
import { typeAt } from './typing'

const payments = { method: 'POST', path: '/open-banking/payments/' }
const undecided = { path: '/open-banking/payments/*/', status: 200, body: { state: 'RUNNING' }, times: 99 }

/** From the chooser, with Anna's account 04-00-04. */
const enterAmount = async (app: Page, typed: string) => {
  await app.getByTestId('bank-account-1').click()
  await amount(app).fill(typed)
}

const pay = (app: Page) => openBank(app, () => press(app, 'Continue'))

const countLogged = (app: Page, event: string) =>
  app.evaluate((name) => window.__log.filter((entry) => JSON.stringify(entry).includes(name)).length, event)

test('a payment from a linked account, through the bank and back', async ({ app, platform }) => {
  await signIn(app)
  await openChooser(app, 12)
  await enterAmount(app, '0')
  await press(app, 'Continue')
  await expect(app.getByText('Must be at least £1')).toBeVisible()
  await amount(app).fill('250.50')
  const bank = await openBank(app, () => app.getByRole('button', { name: 'Continue' }).dblclick())
  expect(await platform.requests(payments)).toMatchObject([
    { body: { goal_id: 12, bank_account_id: 1, amount: '250.50' } },
  ])

  await platform.control('rules', undecided)
  await decideAtBank(bank)
  await expectInSight(app.getByText('We are processing your funding instruction'))
  await platform.control('rules', undefined, 'DELETE')
  await expectInSight(app.getByRole('status').getByText('£250.50 has been added to your account'))
  await press(app, 'Continue')
  await expectInSight(app.getByText('£500.50'))
  await app.keyboard.press('Escape')
  await expectInSight(app.getByTestId('dashboard'))

  await app.reload()
  await typePasscode(app)
  await expectInSight(app.getByTestId('dashboard'))
  expect(await platform.requests(payments)).toHaveLength(1)
})

test('an amount that was corrected in its middle is sent as it shows', async ({ app, platform }) => {
  await signIn(app)
  await openChooser(app, 12)
  await enterAmount(app, '100')
  await typeAt(amount(app), 1, '2', '5')
  await expect(amount(app)).toHaveValue('12,500')

  // Undone and done again, the browser's own steps would make billions of it.
  await amount(app).fill('')
  for (const key of [...'2500', 'ControlOrMeta+z', 'ControlOrMeta+Shift+z']) await amount(app).press(key)
  await expect(amount(app)).toHaveValue('2,500')

  await amount(app).fill('1000')
  await typeAt(amount(app), 2, 'Backspace', 'Backspace')
  await expect(amount(app)).toHaveValue('000')
  await press(app, 'Continue')
  await expect(app.getByText('Must be at least £1')).toBeVisible()
  await expect(amount(app)).toHaveValue('0')
  await amount(app).fill('1000')
  await typeAt(amount(app), 1, 'Backspace', '2', 'Delete', 'Delete')
  await expect(amount(app)).toHaveValue('200')
  await pay(app)
  expect(await platform.requests(payments)).toMatchObject([{ body: { amount: '200' } }])
})

test('a payment that is decided while the client is away for long is no failure on the return', async ({
  app,
  platform,
}) => {
  await app.clock.install()
  await signIn(app)
  await openChooser(app, 12)
  await enterAmount(app, '250.50')
  await (await pay(app)).close()
  const { return_uri } = await platform.control<{ return_uri: string }>('bank', { approve: true })
  await platform.control('rules', undecided)
  await openLink(app, return_uri)
  await expectInSight(app.getByText('We are processing your funding instruction'))
  await leave(app)
  await app.clock.fastForward(100_000)
  await platform.control('rules', undefined, 'DELETE')
  await comeBack(app)
  await expectInSight(app.getByRole('status').getByText('£250.50 has been added to your account'))
})

test('a browser that refuses the tab goes to the bank in its own; a rejected payment says so', async ({
  app,
  platform,
}) => {
  await signIn(app)
  await openChooser(app, 12)
  await enterAmount(app, '40.')
  await app.evaluate('window.open = () => null')
  await press(app, 'Continue')
  await expect(app.getByText('£40.00')).toBeVisible()
  expect(await platform.requests(payments)).toMatchObject([{ body: { amount: '40' } }])
  await press(app, 'Reject')
  await typePasscode(app)
  await expectInSight(app.getByRole('heading', { name: 'Instruction failed' }))
  await press(app, 'Continue')
  await expectInSight(app.getByText('£250.00'))
})

test("an ISA's maximum falls by what was paid in", async ({ app, platform }) => {
  const readMaximum = async () =>
    Number((await app.getByText('You can add the maximum of').innerText()).replace(/[^\d.]/g, ''))
  await signIn(app)
  await openChooser(app, 15)
  await enterAmount(app, '5000')
  const before = await readMaximum()
  await (await pay(app)).close()
  const { return_uri } = await platform.control<{ return_uri: string }>('bank', { approve: true })
  await openLink(app, return_uri)
  await expectInSight(app.getByText('£5,000 has been added to your account'))
  await press(app, 'Continue')
  await press(app, 'Do not activate')

  await addCash(app)
  await enterAmount(app, String(before - 4999))
  await expect.poll(readMaximum).toBe(before - 5000)
  await press(app, 'Continue')
  await expect(app.getByText('Maximum amount is')).toBeVisible()
  expect(await platform.requests(payments)).toHaveLength(1)

  const recorded = await countLogged(app, 'payment_success')
  expect(recorded).toBeGreaterThan(0)
  await openLink(app, return_uri)
  await expectInSight(app.getByText('£5,000 has been added to your account'))
  expect(await countLogged(app, 'payment_success')).toBe(recorded)
})

test('money from an account that is not approved yet is held for checks, and no transfer can follow it', async ({
  app,
  platform,
}) => {
  const state = 'AWAITING_APPROVAL'
  const bank_accounts = { 1: { state }, 2: { state }, 3: { state } }
  await platform.control('clients/anna@example.com', { bank_accounts }, 'PATCH')
  const body = { state: 'EXECUTED', amount: '40.00', bank_account_state: state }
  await platform.control('rules', { ...undecided, body })
  await signIn(app)
  await openLink(app, 'brimvale://true-layer/instant-payment?id=1&portfolioId=12')
  await expectInSight(app.getByText('Your transfer requires some additional checks.'))
  await press(app, 'Continue')
  await addCash(app)
  await app.getByText('Manual bank transfer').click()
  await expectInSight(app.getByText('Your bank account is still awaiting verification.'))
  await expect(amount(app)).toBeDisabled()
  await expect(app.getByRole('button', { name: 'Continue' })).toHaveCount(0)
})

test("an account's card tells why it can't pay", async ({ app, platform }) => {
  await signIn(app)
  await openChooser(app, 12)
  const path = '/open-banking/bank_account/check/'
  const card = app.getByTestId('bank-account-1')
  for (const [answer, text] of [
    [{ status: 0 }, 'Something went wrong'],
    [
      { status: 400, body: { error: 'Selected bank is not available for PAYMENTS' } },
      'not available currently',
    ],
    [{ status: 400, body: { error: 'other' } }, "Bank account isn't approved"],
  ] as const) {
    await platform.control('rules', { path, times: 9, ...answer })
    await card.click()
    await expect(card).toContainText(text)
    await platform.control('rules', undefined, 'DELETE')
  }
})

test('a pension tells of its tax relief first', async ({ app }) => {
  await signIn(app)
  await openPortfolio(app, 24)
  await addCash(app)
  await expectInSight(app.getByText('Net contribution', { exact: true }))
  await app.getByRole('button', { name: 'Continue' }).dblclick()
  await expect(app.getByText('How do you want to fund')).toHaveCount(1)
  await app.getByTestId('bank-account-1').click()
  await expectInSight(app.getByText('Personal Pension annual allowance is £60,000'))
})

test('the cash sheet, the buy screen and an empty chart lead to the chooser', async ({ app, platform }) => {
  await platform.control('rules', { path: '/history/*/12/', status: 200, body: [], times: 99 })
  await signIn(app)
  await openPortfolio(app, 12)
  await app.getByText('£250.00').click()
  await expect(app.getByRole('button', { name: 'Savings Plan On' })).toBeVisible()
  await press(app, 'Add cash')
  await expectInSight(app.getByText('How do you want to fund'))
  await app.keyboard.press('Escape')

  await press(app, 'Invest')
  await press(app, 'Show cash breakdown')
  const sheet = app.getByRole('dialog', { name: 'Portfolio cash' })
  await expect(sheet).toContainText('Available to invest')
  await expect(sheet).not.toContainText('Add cash')
  await app.keyboard.press('Escape')
  await amount(app).fill('200')
  await press(app, '+ Add cash')
  await expectInSight(app.getByText('How do you want to fund'))
  await app.keyboard.press('Escape')
  await expect(amount(app)).toHaveValue('200')
  await press(app, 'Review order')
  await expectInSight(button(app, 'Confirm'))
  for (const page of ['Review order', 'Options']) {
    await app.keyboard.press('Escape')
    await expectInSight(button(app, page))
  }

  await press(app, 'Add funds')
  await expectInSight(app.getByText('How do you want to fund'))
})

test('a transfer is announced once, and AutoInvest is suggested after it', async ({
  app,
  platform,
  context,
}) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write'])
  await signIn(app, 'ben')
  await openChooser(app, 32)
  await app.getByText('Manual bank transfer').click()
  await press(app, 'Continue')
  await expect(app.getByText('Please enter a value')).toBeVisible()
  await amount(app).fill('500')
  await app.getByRole('button', { name: 'Continue' }).dblclick()
  await expectInSight(app.getByText('£500', { exact: true }))
  expect(await getEvents(app, 'mt_bank_details')).toMatchObject([{ manage_type: 'DIY', amount: 500 }])
  const payee = await app.getByText('Payee name').locator('+ *').innerText()
  await app.getByRole('button', { name: payee }).click()
  await expect(app.getByText('Payee name copied')).toBeVisible()
  expect(await app.evaluate(() => navigator.clipboard.readText())).toBe(payee)

  await press(app, 'OK, I will transfer the funds')
  await expectInSight(app.getByText('AutoInvest your cash'))
  await press(app, 'Activate AutoInvest')
  await expectInSight(app.getByRole('button', { name: /AutoInvest ON/ }))
  // Nothing on the way here waits for it.
  await expect
    .poll(() => platform.requests({ method: 'POST', path: '/topups/goal/32/' }))
    .toMatchObject([{ body: { credit: 500 } }])
})

test('a transfer is announced only with the bank details at hand', async ({ app, platform }) => {
  const announcements = { method: 'POST', path: '/topups/goal/32/' }
  await platform.control('rules', { path: '/topups/bank/', status: 500, body: {}, times: 99 })
  await signIn(app, 'ben')
  await openChooser(app, 32)
  await app.getByText('Manual bank transfer').click()
  await expectInSight(button(app, 'Try again'))
  await expect(amount(app)).toHaveCount(0)

  await platform.control('rules', undefined, 'DELETE')
  await tryAgain(app, amount(app))
  await amount(app).fill('500')
  await press(app, 'Continue')
  await expectInSight(app.getByText('£500', { exact: true }))
  // The bank details don't wait for it.
  await expect.poll(() => platform.requests(announcements)).toHaveLength(1)
})

test('whoever pays at the request of a notice is back on the dashboard afterwards', async ({ app }) => {
  await signIn(app)
  await app.getByText('Your portfolio waits for money').click()
  await app.getByText('Manual bank transfer').click()
  await amount(app).fill('100')
  await press(app, 'Continue', 'OK, I will transfer the funds')
  await expectInSight(app.getByText('£100.00 is on its way to us.'))
  await app.keyboard.press('Escape')
  await expectInSight(button(app, 'Create Portfolio or Transfer'))
})

test("a transfer can't oversubscribe an ISA", async ({ app }) => {
  await signIn(app)
  await openChooser(app, 15)
  await app.getByText('Manual bank transfer').click()
  await amount(app).fill('20000.01')
  await expectInSight(app.getByText('would oversubscribe your ISA account. Yearly limit is £20,000'))
  await expect(app.getByRole('button', { name: 'Continue' })).toBeDisabled()
})
