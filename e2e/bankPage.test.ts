import { expect, test } from './journey'

/** Asks for a payment of 75.50 as the app does, with the platform's own site to come back to. */
const askForPayment = async (url: string): Promise<{ auth_uri: string }> => {
  const client = { username: 'anna@example.com', password: 'Password123' }
  const body = new URLSearchParams({ ...client, grant_type: 'password', device_id: 'd', client_id: 'app' })
  const tokens = await (await fetch(`${url}/api/v0.31/oauth/token/`, { method: 'POST', body })).json()
  const answer = await fetch(`${url}/api/v0.31/open-banking/payments/`, {
    method: 'POST',
    headers: { Authorization: `Bearer ${tokens.access_token}`, 'Content-Type': 'application/json' },
    body: JSON.stringify({
      goal_id: 12,
      bank_account_id: 1,
      redirect_uri: `${url}/back?portfolioId=12`,
      amount: '75.50',
    }),
  })
  return answer.json()
}

test('the bank’s page names the payment and leads back to the app', async ({ platform, page }) => {
  const { auth_uri } = await askForPayment(platform.url)
  await page.goto(auth_uri)
  await expect(page.getByRole('heading', { name: 'Firthbank' })).toBeVisible()
  await expect(page.getByText('£75.50')).toBeVisible()
  await page.getByRole('button', { name: 'Approve' }).click()
  await expect(page).toHaveURL(new RegExp(`${platform.url}/back\\?portfolioId=12&id=\\d+$`))

  await page.goto(auth_uri)
  await expect(page.getByText('This request has been completed')).toBeVisible()
  await expect(page.getByRole('button')).toHaveCount(0)
})
