/*
 * Checks that five pages that load their own data behave alike when the server keeps failing. Each
 * case sets up a logged-in app, makes the requests fail, and then follows the failure count of the
 * page's batch in the store from one to three, comparing it with the load errors shown.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { NotificationService } from '@/services'
import { AppActions, FeatureActions, loadPortfolios } from '@/store'
import { aPortfolio, setUpApp, withScreen } from '@/testing'
import { useSelfSelectedPresetScreen } from './flows/createPortfolio/selfSelected/preset/useSelfSelectedPresetScreen'
import { useSecurityData } from './flows/security/useSecurityData'
import { useRefreshPortfolio } from './main/portfolio/useRefreshPortfolio'
import { useSecuritySliceData } from './main/slice/useSecuritySliceData'

const app = setUpApp()

test.each<[string, () => unknown]>([
  ['a portfolio', () => useRefreshPortfolio(aPortfolio({ id: 24 }))],
  ['a ready-made portfolio', () => useRefreshPortfolio(aPortfolio({ id: 20, manage_type: 'SELF_SELECTED' }))],
  ['an ETF', () => useSecurityData({ securityId: 1, isReview: false })],
  ['an ETF in a portfolio', () => useSecuritySliceData({ securityId: 1, portfolioId: 24 })],
  ['a ready-made portfolio on offer', () => useSelfSelectedPresetScreen({ presetId: 1 })],
])(
  'the page of %s tells of a failure when it has tried again, and then no more, also when the client comes back',
  async (_, usePage) => {
    await app.reset()
    await app.logIn()
    await app.store.dispatch(loadPortfolios())
    app.store.dispatch(FeatureActions.setFeatures({ features: { 'onboarding-progress-bar': true } }))
    // Must come after the login and the loading of portfolios, which need real answers. The high
    // count keeps the rule in force for all the tries.
    await app.addRule({ path: '**', status: 500, body: {}, times: 999 })
    // Spying on a method that is already spied on returns the same spy, so calls from the case
    // before have to be cleared.
    const showLoadError = jest.spyOn(NotificationService, 'showLoadError').mockClear()
    const untilFailed = (times: number) =>
      waitFor(() => {
        // Before the page has registered a batch there is no entry; the optional access then fails
        // the expectation and waitFor looks again.
        const [page] = Object.values(app.store.getState().network.IOBatchStatus)
        expect(page?.failures).toBe(times)
      })

    const { unmount } = renderHook(usePage, { wrapper: withScreen(app.store) })
    await untilFailed(1)
    expect(showLoadError).not.toHaveBeenCalled()
    await untilFailed(2)
    // Only compared with itself later, so a page may show more than one error here.
    const told = showLoadError.mock.calls.length
    expect(told).toBeGreaterThan(0)
    // Going to the background and back sets off the third try.
    for (const isAway of [true, false]) act(() => void app.store.dispatch(AppActions.setBackground(isAway)))
    await untilFailed(3)
    expect(showLoadError).toHaveBeenCalledTimes(told)
    unmount()
  },
)
