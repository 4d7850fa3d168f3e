import type { Page } from '@playwright/test'
import { signIn, typePasscode } from './client'
import { button } from './find'
import { amount } from './funding'
import type { Platform } from './journey'
import { expect, test } from './journey'
import { openPortfolio } from './portfolio'
import { holdBack } from './requests'
import { expectInSight } from './sight'
import { created, openWithdrawal, withdraw } from './withdrawals'

const startAt = async (app: Page, portfolioId: number) => {
  await signIn(app)
  await openPortfolio(app, portfolioId)
  await openWithdrawal(app)
}

const getSent = async ({ requests }: Platform) =>
  (await requests({ method: 'POST' }))
    .filter(({ path }) => path.startsWith('/withdrawals/'))
    .map(({ body }) => body)

/** The withdrawal is carried out, but neither its answer arrives nor the list that the app then asks for. */
const loseAnswer = async ({ control }: Platform) => {
  await control('rules', { path: '/withdrawals/goal/12/', status: 0, carryOut: true })
  await control('rules', { path: '/transactions/', status: 0 })
}

test('a withdrawal from an ISA is made once though the reload fails, and a second one says why not', async ({
  app,
  platform,
}) => {
  await startAt(app, 15)
  await button(app, 'Show cash breakdown').click()
  await expect(app.getByText('Total cash')).toBeInViewport()
  await expect(button(app, 'Add cash')).toHaveCount(0)
  await app.keyboard.press('Escape')
  await button(app, 'Withdraw').click()
  await expectInSight(app.getByText('Please enter a value'))
  await withdraw(app, '300.01')
  await expectInSight(app.getByText('Cannot exceed available balance'))
  await withdraw(app, '100.')
  await expectInSight(app.getByText('Flexible ISA withdrawal'))
  await platform.control('rules', { method: 'GET', path: '/portfolios/', status: 500, body: {} })
  await button(app, 'Withdraw').dblclick()
  await expect(created(app)).toBeVisible()
  await expectInSight(button(app, 'Options'))
  expect(await getSent(platform)).toEqual([{ debit: 100 }])

  await openWithdrawal(app)
  await withdraw(app, '50')
  await expectInSight(app.getByText('Flexible ISA withdrawal'))
  await button(app, 'Withdraw').click()
  await expect(app.getByText('A withdrawal is already being processed')).toBeVisible()
  await app.keyboard.press('Escape')
  await expect(amount(app)).toHaveValue('50')
})

test('a withdrawal whose answer was lost is found after a restart, and not sent again', async ({
  app,
  platform,
}) => {
  await startAt(app, 12)
  await loseAnswer(platform)
  await withdraw(app, '100')
  await expect(app.getByText('Something went wrong')).toBeVisible()
  await expect(amount(app)).toHaveValue('100')
  // Once the first is done, the platform itself would accept a second one.
  await platform.control('settle', { email: 'anna@example.com' })
  await app.reload()
  await typePasscode(app)
  await openPortfolio(app, 12)
  await openWithdrawal(app)
  await withdraw(app, '100')
  await expect(created(app)).toBeVisible()
  await expectInSight(app.getByText('£150.00 Cash'))
  expect(await getSent(platform)).toHaveLength(1)
})

test('a client who has changed the sum since is told which one has left', async ({ app, platform }) => {
  await startAt(app, 12)
  await loseAnswer(platform)
  await withdraw(app, '100')
  await expect(app.getByText('Something went wrong')).toBeVisible()
  await withdraw(app, '20')
  await expect(created(app)).toContainText('for the £100')
  expect(await getSent(platform)).toEqual([{ debit: 100 }])
})

test('a withdrawal that never arrived is sent by the next press', async ({ app, platform }) => {
  await startAt(app, 12)
  await platform.control('rules', { path: '/withdrawals/goal/12/', status: 0 })
  await withdraw(app, '100')
  await expect(app.getByText('Something went wrong')).toBeVisible()
  await button(app, 'Withdraw').click()
  await expect(created(app)).toBeVisible()
  await expectInSight(app.getByText('£150.00 Cash'))
})

test('a pension only explains', async ({ app }) => {
  await startAt(app, 24)
  await expectInSight(app.getByText('Personal Pension Withdrawals'))
  await app.getByRole('link', { name: 'contact our support' }).click()
  await expect(app.getByText('Personal Pension Withdrawals')).toBeHidden()
  await app.keyboard.press('Escape')
  await button(app, 'Continue').click()
  await expectInSight(button(app, 'Options'))
})

test('a second sum, sent while the first is still on its way, is not passed off as made', async ({
  app,
  platform,
}) => {
  await startAt(app, 12)
  const release = await holdBack(app, '**/withdrawals/goal/12/')
  await withdraw(app, '100')
  await expect(amount(app)).not.toBeEditable()
  await app.keyboard.press('Escape')
  await openWithdrawal(app)
  await withdraw(app, '20')
  await expect(amount(app)).not.toBeEditable()
  await release()
  await expectInSight(button(app, 'Options'))
  await expect(created(app)).toContainText('for the £100')
  expect(await getSent(platform)).toEqual([{ debit: 100 }])
})

test('a portfolio that can only leave as a whole says so, and sends what that is by now', async ({
  app,
  platform,
}) => {
  await startAt(app, 25)
  await expectInSight(app.getByText('Your whole available balance of £150.10 will be withdrawn'))
  await expect(amount(app)).not.toBeEditable()
  await platform.control(
    'clients/anna@example.com',
    { portfolios: { 25: { withdrawable_cash: '149.90' } } },
    'PATCH',
  )
  await button(app, 'Withdraw').click()
  await expectInSight(app.getByText('Your whole available balance of £149.90 will be withdrawn'))
  await button(app, 'Withdraw').click()
  await expect(created(app)).toBeVisible()
  expect(await getSent(platform)).toEqual([{ debit: 150.1 }, { debit: 149.9 }])
})
