/*
 * Checks that `usePortfolioCreating` empties the edited draft before it reports, by running the
 * hook against the app's store with a leftover ETF in it.
 */
import { act, renderHook } from '@testing-library/react-native'
import { getDraftPortfolio, getParameters, NavigationActions, PortfolioActions } from '@/store'
import { setUpApp, watchReports, watchRequests, withScreen } from '@/testing'
import { usePortfolioCreating } from './usePortfolioCreating'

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
  const reports = watchReports(app.store)
  // The draft at the time of each report, because the journey's next screen reads it at once.
  const drafts: unknown[] = []
  // Comparing lengths tells a new report from other store changes: 1 report against 0 drafts
  // records the draft, then 1 against 1 records nothing.
  app.store.subscribe(() => {
    if (reports.length > drafts.length) drafts.push(getDraftPortfolio(getState()))
  })

  renderHook(usePortfolioCreating, { wrapper: withScreen(app.store) })
  await act(finishRequests)
  expect(reports).toEqual(['next'])
  expect(getParameters(getState())).toEqual({ ...parameters, portfolioId: expect.any(Number) })
  // One report, and the draft was already an empty list at that moment; clearing it after the
  // report would leave the old ETF here.
  expect(drafts).toEqual([[]])
})
