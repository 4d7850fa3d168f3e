import { act, renderHook } from '@testing-library/react-native'
import { getDraftPortfolio, NavigationActions, PortfolioActions } from '@/store'
import { setUpApp, watchRequests, withStore } from '@/testing'
import { usePortfolioCreating } from './usePortfolioCreating'

const mockReport = jest.fn()
jest.mock('@/hooks', () =>
  Object.create(jest.requireActual('@/hooks'), { useFlowReport: { value: () => mockReport } }),
)

const app = setUpApp()
const finishRequests = watchRequests()

test('a DIY portfolio doesn’t begin with the ETFs of the one that was edited last', async () => {
  await app.reset()
  await app.logIn()
  const { dispatch, getState } = app.store
  const draftSecurity = {
    security_id: 1,
    draft_weight: '100',
    target_weight: '100',
    current_weight: '0',
    draft: true,
  }
  dispatch(PortfolioActions.setDraftSecurity({ draftSecurity }))
  const parameters = { manageType: 'DIY', regulatoryType: 'ISA' } as const
  dispatch(NavigationActions.setFlow({ flowName: 'portfolio-create', parameters }))
  // The journey's next screen reads it at once.
  mockReport.mockImplementation(() => getDraftPortfolio(getState()))

  renderHook(usePortfolioCreating, { wrapper: withStore(app.store) })
  await act(finishRequests)
  expect(mockReport.mock.calls).toEqual([['next', { portfolioId: expect.any(Number) }]])
  expect(mockReport).toHaveReturnedWith([])
})
