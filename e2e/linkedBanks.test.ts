import type { Page } from '@playwright/test'
import { choose, pdf } from './files'
import { button, press, text } from './find'
import { decideAtBank, openBank } from './funding'
import { expect, test } from './journey'
import { longPress } from './press'
import { setFlags } from './requests'
import { openSettings } from './settings'
import { expectInSight } from './sight'

const nominations = { method: 'POST', path: '/bank-accounts/2/nominate/' }
const mark = 'Nominated account for withdrawals'

const account = (app: Page, id: number) => app.getByTestId(`linked-account-${id}`)
const openBanks = (app: Page) => openSettings(app, 'anna', 'Linked banks & Savings Plans')

const nominateSecond = async (app: Page) => {
  await account(app, 2).click()
  await expectInSight(text(app, 'Confirm the change of nominated account'))
  await press(app, 'Confirm')
}

test('another account is nominated, and then none for a month', async ({ app, platform }) => {
  await openBanks(app)
  await expect(account(app, 1)).toContainText(mark)
  await nominateSecond(app)
  await expect(account(app, 2)).toContainText(mark)
  await expect(account(app, 1)).not.toContainText(mark)
  await account(app, 1).click()
  await expectInSight(text(app, /^It's been 0 days since the last update to your bank account/))
  expect(await platform.requests(nominations)).toHaveLength(1)
})

for (const [trouble, rule] of [
  ['its answer is lost', { ...nominations, status: 0, carryOut: true }],
  [
    'the accounts fail to load afterwards',
    { method: 'GET', path: '/bank-accounts/', status: 500, body: {}, times: 9 },
  ],
] as const)
  test(`the mark follows a nomination when ${trouble}`, async ({ app, platform }) => {
    await openBanks(app)
    await expect(account(app, 1)).toContainText(mark)
    await platform.control('rules', rule)
    await nominateSecond(app)
    await expect(account(app, 2)).toContainText(mark)
    await expect(account(app, 1)).not.toContainText(mark)
  })

test('without the limit a long press nominates; a refusal leaves the mark', async ({ app, platform }) => {
  await setFlags(platform, { 'limit-nominated-bank-change': false })
  await platform.control('rules', {
    ...nominations,
    status: 400,
    body: { errors: [{ code: 'invalid', message: 'Not this one' }] },
  })
  const nominate = async () => {
    await longPress(account(app, 2))
    await app.getByRole('menuitem', { name: 'Nominate for withdrawals' }).click()
  }
  await openBanks(app)
  await nominate()
  await expect(app.getByText('Not this one')).toBeVisible()
  await expect(account(app, 1)).toContainText(mark)
  await nominate()
  await expect(account(app, 2)).toContainText(mark)
})

test('the upload of a statement ends on the list of accounts, where only a verified one can be nominated', async ({
  app,
}) => {
  await openBanks(app)
  await account(app, 3).click()
  await press(app, 'Upload')
  await choose(app, 'Choose from files', pdf)
  await expectInSight(app.getByLabel('Uploaded'))
  await press(app, 'Continue')
  await expectInSight(account(app, 3).getByText('Awaiting verification'))
  await expect(account(app, 3)).not.toContainText('Upload bank statement')
  await account(app, 3).click()
  await nominateSecond(app)
  await expect(account(app, 2)).toContainText(mark)
})

test('a bank that is linked from the settings stands in their list', async ({ app }) => {
  await openSettings(app, 'ben', 'Linked banks & Savings Plans')
  await expect(text(app, 'Savings Plans')).toBeHidden()
  const back = await decideAtBank(await openBank(app, () => text(app, 'Link another account').click()))
  await expectInSight(back.getByText('Instant bank transfer is now available'))
  await press(back, 'Continue')
  await expectInSight(text(back, 'Your bank accounts'))
  await expect(back.getByTestId(/^linked-account-/)).toHaveCount(2)
})

test('each plan opens its own journey', async ({ app }) => {
  await openBanks(app)
  await expect(app.getByTestId('group-GIA').getByTestId(/^plan-/)).toHaveText([
    /£100 on 1st of each month$/,
    /£25 on Monday every week$/,
  ])
  await app.getByTestId('plan-16').click()
  await expect(text(app, 'Stop monthly payment')).toBeVisible()
  await app.keyboard.press('Escape')
  await app.getByTestId('plan-12').click()
  await expect(app.getByRole('button', { name: /^Stop/ })).toBeVisible()
})

test('accounts and plans that have failed to load are not taken for none', async ({ app, platform }) => {
  const failing = { method: 'GET', status: 500, body: {}, times: 99 }
  for (const path of ['/bank-accounts/', '/recurring-payments/'])
    await platform.control('rules', { ...failing, path })
  await openBanks(app)
  await expect(app.getByTestId('load-failure')).toHaveCount(2)
  await expect(text(app, 'Instant bank transfer')).toHaveCount(0)
  await platform.control('rules', undefined, 'DELETE')
  // Each part also has its own "Try again", which goes when the part has loaded by itself.
  await button(app, 'Refresh').click()
  await expect(account(app, 1)).toContainText(mark)
  await expect(app.getByTestId(/^plan-/)).toHaveCount(2)
  await expect(app.getByTestId('load-failure')).toHaveCount(0)
})
