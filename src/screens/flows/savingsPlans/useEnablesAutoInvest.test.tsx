/*
 * Checks that the hook answers false for an ISA while its transfers are unknown, and then goes by
 * whether there are any.
 */
import { renderHook, waitFor } from '@testing-library/react-native'
import { fetchFeaturesIO, isKnown, PortfolioActions } from '@/store'
import { aPortfolio, setUpApp, withStore } from '@/testing'
import { useEnablesAutoInvest } from './useEnablesAutoInvest'

const app = setUpApp()

test.each([
  ['one', 15, false],
  ['none', 4, true],
])(
  'an ISA gets no AutoInvest until its transfers have loaded, of which it has %s',
  async (_, id, enables) => {
    await app.reset()
    await app.logIn()
    // Has to come first: without the progress bar feature the hook wouldn't wait for transfers.
    await app.store.dispatch(fetchFeaturesIO())
    const portfolios = [aPortfolio({ id, regulatory_type: 'ISA', manage_type: 'DIY' })]
    app.store.dispatch(PortfolioActions.setPortfolios({ portfolios }))
    const { result } = renderHook(() => useEnablesAutoInvest(id), { wrapper: withStore(app.store) })
    expect(result.current).toBe(false)
    const areKnown = () => isKnown(app.store.getState(), ['isaTransfers'], { portfolioId: id })
    await waitFor(() => expect(areKnown()).toBe(true))
    // Portfolio 15 has a transfer and stays at false; portfolio 4 has none and turns to true.
    expect(result.current).toBe(enables)
  },
)
