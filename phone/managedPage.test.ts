/*
 * Changes the term of one managed portfolio and checks the single PATCH that results, then goes
 * back to the dashboard and opens a second portfolio, whose holdings must be listed with their
 * number and value.
 */
import { back, platform, press, see, seeNo, signIn, slide } from './steps'

test('a managed portfolio takes a longer time period, and a ready-made one shows its companies', async () => {
  await signIn()
  await press('portfolio-16')
  await see('Equities 50%')
  await press('Performance')
  await slide(20, 'Time period')
  await press('Apply changes', 'Continue')
  await see('Portfolio saved')
  await seeNo('Apply changes')
  expect(await platform.requests({ method: 'PATCH' })).toMatchObject([{ body: { term: 20 } }])

  await back()
  await press('portfolio-20', 'Portfolio details', 'Holdings')
  await see(/^\d+ holdings \(£\d+\)$/)
})
