import type { Page } from '@playwright/test'
import { choosePasscode, logIn, logOut, passTour } from './client'
import { answerAll, beginPortfolio, pickCard, signDeclaration } from './createPortfolio'
import { openLink } from './device'
import { openETF } from './etfRange'
import { button, press, text } from './find'
import { addCash, amount, openBank } from './funding'
import { readHoldings } from './holdings'
import type { Platform } from './journey'
import { expect, test } from './journey'
import { confirm, moved } from './moveCash'
import { acceptPlan } from './plan'
import { openPortfolio, reviewPurchase } from './portfolio'
import { expectPage, register } from './registration'
import { beginPlan, fillDirectDebit } from './savingsPlans'
import { expectInSight } from './sight'
import { fillIn, openSignUp } from './signUp'
import { openTransactions, rows } from './transactions'
import { activated, enterCode, enterPhone, openLoginSettings, twoFactorRow } from './twoFactor'
import { created, openWithdrawal, withdraw } from './withdrawals'

const email = 'zoe@example.com'

/** The bank's page opens, she approves, and its link reaches the running app: a fresh start would load all anew. */
const approveAtBank = async (app: Page, { control }: Platform, act: () => Promise<unknown>) => {
  await (await openBank(app, act)).close()
  const { return_uri } = await control<{ return_uri: string }>('bank', { approve: true })
  await openLink(app, return_uri)
}

/** Waits for the portfolio's page, then leaves it by key: the toast about the change slides over the arrow. */
const leavePage = async (app: Page) => {
  await button(app, 'Options').click({ trial: true })
  await app.keyboard.press('Escape')
}

test('one life, from the sign-up to the second login', async ({ app, platform }) => {
  test.setTimeout(15 * 60_000)
  const read = () => readHoldings(platform, email)
  const openPage = async (kind: string) => openPortfolio(app, (await read()).getId(kind))

  /** Begins and ends on the dashboard. The figures must be new without a refresh or a restart. */
  const expectFigures = async () => {
    const { total, allowance, portfolios } = await read()
    await expect(app.getByRole('img', { name: total, exact: true })).toBeVisible()
    if (portfolios.length) await expect(text(app, `Remaining allowance ${allowance}`)).toBeVisible()
    for (const { id, kind, balance, cash } of portfolios) {
      await expect(app.getByTestId(`portfolio-${id}`)).toContainText(balance)
      if (kind !== 'DIY') continue
      await openPortfolio(app, id)
      await expect(button(app, /Cash.*AutoInvest/)).toContainText(cash)
      await press(app, 'Go back')
    }
  }
  const step = (title: string, act: () => Promise<unknown>) =>
    test.step(title, async () => {
      await act()
      await expectFigures()
    })

  await step('she signs up and sets a passcode', async () => {
    await openSignUp(app)
    await fillIn(app, 'zoe')
    await press(app, 'Save and Continue')
    await choosePasscode(app)
    await press(app, 'Skip')
    await passTour(app)
  })

  await step('she registers', async () => {
    await text(app, 'Finish setting up your account').click()
    await expectPage(app, 'Personal information')
    await register(app)
  })

  await step('she signs for an ISA, and opens a portfolio of two ETFs in it', async () => {
    await press(app, 'Open an ISA', 'Continue')
    await signDeclaration(app)
    await pickCard(app, 'Do it yourself')
    for (const [title, count] of [
      ['World Equity', '1 security'],
      ['US Technology', '2 securities'],
    ] as const) {
      await openETF(app, title)
      await press(app, 'Add to portfolio')
      await expectInSight(text(app, count))
    }
    await press(app, 'Review')
    await app
      .getByTestId(/^hint-/)
      .getByRole('button', { name: 'Continue' })
      .click()
    await press(app, 'Review and continue', 'Save and continue')
    await expectInSight(text(app, "You're ready to start investing!"))
    await press(app, 'Continue')
    await leavePage(app)
  })

  await step('she links her bank and pays in', async () => {
    await openPage('DIY')
    await addCash(app)
    await approveAtBank(app, platform, () => text(app, 'Instant bank transfer').click())
    await press(app, 'Add funds now')
    await app
      .getByTestId(/^bank-account-/)
      .filter({ visible: true })
      .click()
    await amount(app).fill('1000.50')
    await approveAtBank(app, platform, () => press(app, 'Continue'))
    await expectInSight(app.getByText('£1,000.50 has been added to your account'))
    await press(app, 'Continue', 'Do not activate')
    await leavePage(app)
  })

  await step('she buys', async () => {
    await openPage('DIY')
    await reviewPurchase(app, '400')
    await press(app, 'Confirm')
    await expect(button(app, 'Orders placed')).toBeVisible()
    await leavePage(app)
  })

  await step('she starts a savings plan', async () => {
    await beginPlan(app, (await read()).getId('DIY'))
    await fillDirectDebit(app, '100', '1')
    await press(app, 'Confirm details', 'OK')
    await leavePage(app)
    await expect(text(app, 'Savings Plan £100 a month')).toBeVisible()
  })

  await step('she opens a managed portfolio', async () => {
    await beginPortfolio(app, 'ISA', 'Managed for you')
    await expectPage(app, 'Which portfolio is right for you?')
    await press(app, 'Continue')
    await answerAll(app)
    await press(app, 'Continue')
    await expectPage(app, 'This is your selected portfolio')
    await acceptPlan(app)
    await expectPage(app, 'Your portfolio has been created')
    await press(app, 'Continue')
    await expectPage(app, 'Growth 5')
    await press(app, 'Go back')
  })

  await step('she moves cash there', async () => {
    await openPage('DIY')
    await press(app, 'Options', 'Move cash out')
    await confirm(app, '250')
    await expect(moved(app)).toBeVisible()
    await leavePage(app)
  })

  await step('she withdraws', async () => {
    await openPage('DIY')
    await openWithdrawal(app)
    await withdraw(app, '100.25')
    await expectInSight(app.getByText('Flexible ISA withdrawal'))
    await press(app, 'Withdraw')
    await expect(created(app)).toBeVisible()
    await leavePage(app)
  })

  await step('she finds it all in the transactions', async () => {
    await openTransactions(app)
    await expect(rows(app)).toHaveText([
      /^Withdrawal.*-£100\.25/,
      /^Cash moved in.*£250/,
      /^Cash moved out.*-£250/,
      /^Instant bank transfer.*£1,000\.50/,
    ])
    await expect(text(app, 'Orders placed')).toBeVisible()
    await press(app, 'Go back')
    await app.getByRole('tab', { name: 'Dashboard' }).click()
  })

  await step('she switches two-factor on, logs out and in again', async () => {
    await openLoginSettings(app)
    await press(app, twoFactorRow)
    await expect(app.getByText(`We've sent an email to ${email} with`)).toBeVisible()
    await openLink(app, `brimvale://two-factor-auth-setup/?token=setup-${(await read()).clientId}`)
    await press(app, /^Text message/)
    await enterPhone(app, '7700900555')
    await enterCode(app)
    await expectInSight(text(app, activated))
    await press(app, 'Continue')
    await expect(button(app, twoFactorRow)).toHaveText(/On$/)
    await press(app, 'Go back')
    await logOut(app)

    // Meanwhile her order is carried out.
    await platform.control('settle', { email })
    await logIn(app, 'zoe', 'Newcomer123')
    await expectInSight(app.getByText("We've just sent a notification"))
    await platform.control(`clients/${email}`, { push: 'ALLOWED' }, 'PATCH')
    await choosePasscode(app)
    await openTransactions(app)
    await expect(rows(app).filter({ hasText: '-£200' })).toHaveCount(2)
    await press(app, 'Go back')
    await app.getByRole('tab', { name: 'Dashboard' }).click()
  })
  expect(await read()).toMatchObject({ total: '£900.25', allowance: '£19,099.75' })
})
