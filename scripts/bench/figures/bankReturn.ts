import type { BrowserContext } from '@playwright/test'
import { typePasscode } from '../../../e2e/client'
import { control } from '../control'
import { slowDown, storeAccount } from '../pages'
import { heading, median, ms, print } from '../print'
import type { Figure } from '../runFigures'

const rounds = 5

/** Milliseconds from the first request, through the passcode, until `selector` can be pressed. */
const measureOnce = async (phone: BrowserContext, address: string, selector: string) => {
  const page = await phone.newPage()
  await slowDown(page)
  const begin = performance.now()
  await page.goto(address, { waitUntil: 'commit' })
  await typePasscode(page)
  await page.locator(selector).click({ trial: true })
  const milliseconds = performance.now() - begin
  await page.close()
  return milliseconds
}

/** A client comes back from approving a payment, and the bank's link has to start the app. */
export const bankReturn: Figure = async ({ serve, newPhone }) => {
  const { url, platform } = await serve()
  const phone = await newPhone()
  await storeAccount(phone, url)
  // The payment is done when the app first asks, so that the bank's own time isn't measured.
  await control(platform, 'POST', 'rules', {
    path: '/open-banking/payments/1/',
    times: rounds * 10,
    status: 200,
    body: { state: 'EXECUTED', amount: '250.00', bank_account_state: 'APPROVED' },
  })
  const link = `${url}/true-layer/instant-payment?portfolioId=12&id=1`
  const plain: number[] = []
  const returned: number[] = []
  for (let round = 0; round < rounds; round++) {
    plain.push(await measureOnce(phone, url, '[data-testid="dashboard"]'))
    returned.push(await measureOnce(phone, link, 'text=£250 has been added to your account'))
  }
  heading("Cold start through a bank's return link, with the passcode, processor slowed fourfold")
  print(
    "Until the payment's outcome shows",
    ms(median(returned)),
    `plain start to the dashboard ${ms(median(plain))}`,
  )
}
