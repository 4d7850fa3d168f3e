import { renderHook } from '@testing-library/react-native'
import { TransactionTypes } from '@/hooks'
import { createStore, FeatureActions, PortfolioActions } from '@/store'
import { aPortfolio, withStore } from '@/testing'
import { useFilters } from './useFilters'

test('the chip names the portfolio whose page led here, also before its first payment', async () => {
  const { store } = await createStore()
  store.dispatch(FeatureActions.setFeatures({ features: {} }))
  const portfolios = [
    aPortfolio({ id: 1, title: 'Old', first_topup: '2026-01-05' }),
    aPortfolio({ id: 2, title: 'New', first_topup: null }),
  ]
  store.dispatch(PortfolioActions.setPortfolios({ portfolios }))
  const { result } = renderHook(() => useFilters({ portfolioId: 2 }, TransactionTypes.Transactions), {
    wrapper: withStore(store),
  })
  expect(result.current.filters[0]).toMatchObject({ key: 'portfolio', selectedName: 'New' })
})
