import { configureStore } from '@reduxjs/toolkit'
import { renderHook } from '@testing-library/react-native'
import type { Wrapper } from '@/api'
import type { AppStore } from '@/store'
import { PortfolioActions, reducers } from '@/store'
import { aPortfolio, withStore } from '@/testing'
import { useSelectCashSheet } from './useSelectCashSheet'

const portfolios = (['GIA', 'ISA', 'SIPP'] as const).flatMap((regulatory_type, at) => [
  aPortfolio({ id: 10 + at, title: `${regulatory_type} cash`, regulatory_type, manage_type: 'CASH' }),
  aPortfolio({ id: 20 + at, title: `another ${regulatory_type}`, regulatory_type, manage_type: 'DIY' }),
])

test.each<[Wrapper, string[]]>([
  ['GIA', ['own', 'GIA cash']],
  ['ISA', ['own', 'GIA cash', 'ISA cash']],
  ['SIPP', ['own', 'SIPP cash']],
])('a purchase for a portfolio of the type %s is paid by %j', (regulatory_type, payers) => {
  const own = aPortfolio({ id: 1, title: 'own', regulatory_type, manage_type: 'DIY' })
  const store = configureStore({ reducer: reducers }) as AppStore
  store.dispatch(PortfolioActions.setPortfolios({ portfolios: [own, ...portfolios] }))
  const { result } = renderHook(useSelectCashSheet, {
    initialProps: { currentPortfolioId: 1 },
    wrapper: withStore(store),
  })
  expect(result.current.map(({ title }) => title).sort()).toEqual(payers.sort())
})
