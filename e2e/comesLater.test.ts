import { signIn } from './client'
import { button, goBack, press, refresh, text } from './find'
import { amount, receiveTransfer } from './funding'
import type { Platform } from './journey'
import { expect, test } from './journey'
import { openPortfolio } from './portfolio'
import { openTransactions, rows } from './transactions'

const { step } = test

const settle = ({ control }: Platform) => control('settle', { email: 'anna@example.com' })

test('what comes while the app is open shows where the client looks or refreshes', async ({
  app,
  platform,
}) => {
  await signIn(app)

  await step(
    'an order that the transactions show as carried out, and what it has left of the cash',
    async () => {
      const cash = app.getByTestId('portfolio-screen').getByText(/^£[\d,.]+ Cash$/)
      await openPortfolio(app, 14)
      await expect(cash).toHaveText('£290.47 Cash')
      await goBack(app)
      await settle(platform)
      await openTransactions(app)
      await expect(rows(app).first()).toContainText('Bought')
      await expect(text(app, 'Orders placed')).toBeHidden()
      await press(app, 'Go back')
      await app.getByRole('tab', { name: 'Dashboard' }).click()
      await openPortfolio(app, 14)
      await expect(cash).toHaveText('£100.00 Cash')
      await goBack(app)
    },
  )

  await step('an order, on the page of its ETF', async () => {
    await openPortfolio(app, 12)
    await app.getByTestId('security-1').click()
    await press(app, 'Buy / Sell')
    await amount(app).fill('50')
    await press(app, 'Review order', 'Confirm')
    await app.getByTestId('security-1').click()
    await expect(button(app, 'Orders placed')).toBeVisible()
    await settle(platform)
    await refresh(app)
    await expect(button(app, 'Orders placed')).toBeHidden()
    await goBack(app)
  })

  await step('cash in another portfolio, for whoever buys with it', async () => {
    await press(app, 'Invest')
    await button(app, /^Global growth/).click()
    await button(app, /^Cash/).click()
    await amount(app).fill('3000')
    await press(app, 'Review order')
    await expect(text(app, 'Not enough in your cash account')).toBeVisible()
    await receiveTransfer(app, platform, 3, 1000)
    await refresh(app)
    await expect(text(app, 'Not enough in your cash account')).toBeHidden()
    await press(app, 'Review order')
    await expect(button(app, 'Confirm')).toBeVisible()
    await press(app, 'Go back', 'Go back', 'Go back')
  })

  await step('the first payment, which a notice on the dashboard asks for', async () => {
    const notice = text(app, 'Your portfolio waits for money')
    await expect(notice).toBeVisible()
    await app.getByTestId('portfolio-17').click()
    await receiveTransfer(app, platform, 17, 100)
    await refresh(app)
    await goBack(app)
    await expect(notice).toBeHidden()
  })
})
