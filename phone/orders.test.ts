/*
 * Walks one order from the sign-in to its confirmation, then asks the platform whether exactly one
 * was placed for that portfolio.
 */
import { getPlacedOrders } from '../e2e/portfolio'
import { platform, press, see, signIn, type } from './steps'

test('a client signs in, opens a portfolio and places an order', async () => {
  await signIn()
  await press('portfolio-12', 'Invest')
  await type('Amount', '250')
  await press('Review order')
  await see('Buy 3 securities')
  await press('Confirm')
  await see('Orders placed')
  expect(await getPlacedOrders(platform, 12)).toHaveLength(1)
})
