import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { configureStore } from '@reduxjs/toolkit'
import { fireEvent, render, screen } from '@testing-library/react-native'
import type { AppStore, DraftSecurity } from '@/store'
import { getDraftPortfolio, PortfolioActions, reducers, SecurityActions } from '@/store'
import { aPortfolio, aPortfolioSecurity, aSecurity, withStore } from '@/testing'
import { AllocationWeightsScreen } from './AllocationWeightsScreen'

const portfolioId = 12
const Stack = createNativeStackNavigator()

const open = (weights: string[], entry: Partial<DraftSecurity> = {}) => {
  const store = configureStore({ reducer: reducers }) as AppStore
  const draftSecurities = weights.map((draft_weight, index) => ({
    security_id: index + 1,
    draft_weight,
    target_weight: '0',
    current_weight: '0',
    draft: false,
    ...entry,
  }))
  const securities = draftSecurities.map(({ security_id: id }) => aSecurity({ id, title: `ETF ${id}` }))
  store.dispatch(SecurityActions.setSecurities({ securities }))
  store.dispatch(PortfolioActions.setPortfolios({ portfolios: [aPortfolio({ id: portfolioId })] }))
  if (!entry.draft)
    store.dispatch(
      PortfolioActions.setPortfoliosSecurities([{ portfolioId, securities: [aPortfolioSecurity()] }]),
    )
  store.dispatch(PortfolioActions.setDraftSecurities({ draftSecurities }))
  const Store = withStore(store)
  render(
    <Store>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen
            name="AllocationWeightsScreen"
            component={AllocationWeightsScreen as never}
            initialParams={{ portfolioId }}
          />
        </Stack.Navigator>
      </NavigationContainer>
    </Store>,
  )
  return () => getDraftPortfolio(store.getState()).map(({ draft_weight }) => draft_weight)
}

test.each([
  [['33.4', '33.3', '33.3'], null],
  [['33.3', '33.3', '33.3'], 'Weights total 99.9%. Adjust to 100%!'],
  [['60', '50'], 'Weights total 110%. Adjust to 100%!'],
  [[], 'Portfolio has no securities added'],
])('weights of %j: %s', (weights, error) => {
  open(weights)
  expect(screen.queryByRole('button', { name: 'Review and continue' }) === null).toBe(error !== null)
  if (error) expect(screen.getByText(error)).toBeOnTheScreen()
})

test('a portfolio of new ETFs only is split evenly, again whenever one goes', () => {
  const getWeights = open(['0', '0', '0'], { draft: true })
  expect(getWeights()).toEqual(['34', '33', '33'])
  fireEvent.press(screen.getByLabelText('Remove ETF 2'))
  expect(getWeights()).toEqual(['50', '50'])
})
