/*
 * Takes one client through a collection and then the whole range, each step building on the search
 * and filters set before it.
 */
import { back, press, see, seeNo, signIn, type } from './steps'

test('a client opens a collection, then searches and filters the whole range', async () => {
  await signIn()
  await press('etf-range', 'income', 'Show all 4 ETFs')
  await see('Global Property')
  await back()
  await type('Search', 'world')
  await press('Acc / Dist', 'Accumulating of dividends')
  await seeNo('World Equity')
  await see('World Corporate Bond')
  // World Corporate Bond has passed the search and the first filter, so only the asset class can
  // remove it.
  await press('Asset class', 'Equities', 'Apply')
  await seeNo('World Corporate Bond')
  await press('cancel-search')
  await see('Show all 23 ETFs')
})
