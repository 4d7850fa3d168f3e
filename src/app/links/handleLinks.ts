import { browser, ownSchemes, parseLink } from '@/device'
import type { RootRoutes, StackEntry } from '@/services'
import {
  AnalyticsSummaryTabs,
  afterNavigation,
  dashboard,
  leaveTunnels,
  navigate,
  navigationRef,
  portfolioPage,
  ReportsTabs,
  reset,
  StoreService,
} from '@/services'
import {
  AuthActions,
  getCollectionBySlug,
  hasLoggedIn,
  isFullyAuthorized,
  NavigationActions,
  PortfolioActions,
  whenKnown,
} from '@/store'
import { openPage } from './openPage'

export type Query = Partial<Record<string, string>>

const etfRange: StackEntry = { root: 'Main', screens: [{ name: 'ETFRangeScreen' }] }

/** The store if a client is fully signed in, else undefined. */
const getSignedInStore = () => {
  const store = StoreService.getStore()
  return store && isFullyAuthorized(store.getState()) ? store : undefined
}

/** A web page that an iPhone still shows would hide the target. Signed out there is none, and the page stays. */
const openStack = (stack: StackEntry[]) => {
  if (getSignedInStore()) browser.giveWay()
  reset(stack)
}

const openAboveDashboard = (name: 'ClaimBonusScreen' | 'ReferralScreen') =>
  openStack([dashboard, { root: 'Entities', screens: [{ name }] }])

const more: StackEntry = { root: 'Main', screens: [{ name: 'MoreScreen' }] }

/**
 * Starts a transfer; its journey checks the portfolio. A transfer that is open is closed first, since it may be for
 * another portfolio.
 */
const handleTransfer = (
  flowName: 'portfolio-transfer-isa' | 'portfolio-transfer-sipp',
  portfolioId?: number,
) => {
  const store = getSignedInStore()
  if (!store) return
  browser.giveWay()
  store.dispatch(NavigationActions.resetFlow())
  const begin = () => store.dispatch(NavigationActions.setFlow({ flowName, parameters: { portfolioId } }))
  if (!navigationRef.getRootState()?.routes.some(({ name }) => name === 'Tunnels')) return begin()
  leaveTunnels()
  // If the journey began earlier, the closing of the old screens would end it.
  afterNavigation(begin)
}

const handlePortfolio = (id: string, { chart, transferSipp }: Query) => {
  if (transferSipp === 'true') return handleTransfer('portfolio-transfer-sipp', Number(id))
  const params = { portfolioId: Number(id), defaultDIYChart: chart }
  openStack([dashboard, portfolioPage(params)])
}

const analyticsTabs: Record<string, AnalyticsSummaryTabs> = {
  regions: AnalyticsSummaryTabs.Regions,
  sectors: AnalyticsSummaryTabs.Sectors,
  holdings: AnalyticsSummaryTabs.Holdings,
  assets: AnalyticsSummaryTabs.Assets,
}

/** Without an id: of all portfolios. */
const handleAnalytics = ({ fromPortfolio }: Query, id: string, tab = '') => {
  const portfolioId = toId(id)
  const params = { portfolioId, initialTab: analyticsTabs[tab] }
  if (portfolioId === undefined || fromPortfolio !== 'true')
    return openStack([more, { root: 'Entities', screens: [{ name: 'AnalyticsScreen', params }] }])
  openStack([
    dashboard,
    {
      root: 'Entities',
      screens: [
        { name: 'PortfolioScreen', params: { portfolioId } },
        { name: 'PortfolioAnalyticsScreen', params: { ...params, portfolioId } },
      ],
    },
  ])
}

const viewer = (params: RootRoutes['StoryScreen']): StackEntry => ({
  root: 'Root',
  screens: [{ name: 'StoryScreen', params }],
})

const handleStory = (id: string) =>
  openStack([dashboard, viewer({ storyId: Number(id), scope: 'dashboard', query: {} })])

const handleCollection = (slug: string, storyId?: string) => {
  // Who is signed out has no place for it, and must hear of no load that fails.
  const store = getSignedInStore()
  const open = () => {
    const collection = store && getCollectionBySlug(store.getState(), slug)
    if (!collection) return
    const params = { collectionId: collection.id }
    const query = { group: `collection-${slug}` }
    openStack([
      etfRange,
      { root: 'Entities', screens: [{ name: 'SecurityCollectionETFRangeScreen', params }] },
      ...(storyId ? [viewer({ storyId: Number(storyId), scope: 'collection', query })] : []),
    ])
  }
  store?.dispatch(whenKnown(['collections'], open))
}

/** Only stores the token. `useSetupLink` does the set-up, and tells whether it has worked. */
const handleSetup2FA = ({ token }: Query) => {
  const store = StoreService.getStore()
  if (!token || !store || !hasLoggedIn(store.getState())) return
  browser.giveWay()
  store.dispatch(AuthActions.set2FASetupToken({ token }))
}

/** Ignored while the client is still signing in, since it would end that journey. */
const handleCreateNewPortfolio = () => {
  const store = getSignedInStore()
  if (!store) return
  store.dispatch(NavigationActions.resetFlow())
  openStack([dashboard])
  // Any earlier, the reset would end the journey.
  afterNavigation(() => {
    store.dispatch(PortfolioActions.clearDraftPortfolio())
    store.dispatch(NavigationActions.setFlow({ flowName: 'portfolio-create', screen: 'DashboardScreen' }))
  })
}

const toId = (text = '') => (/^\d+$/.test(text) ? Number(text) : undefined)

const handleReports = (initialTab: ReportsTabs) =>
  openStack([more, { root: 'Entities', screens: [{ name: 'ReportsScreen', params: { initialTab } }] }])

/** Always a new screen: an open one would keep its filters. */
const handleTransactions = ({ security_id, portfolio_id, types, date, date_from, date_to }: Query) => {
  const params = {
    securityId: toId(security_id),
    portfolioId: toId(portfolio_id),
    transactionType: types,
    date,
    dateRange: date_from && date_to ? { from: date_from, to: date_to } : undefined,
  }
  openStack([more, { root: 'Entities', screens: [{ name: 'TransactionsScreen', params }] }])
}

/** The client is back from a bank's page. Without the request's id there is nothing to ask the platform about. */
const handleBankReturn = (
  screen: 'CheckInstantPaymentStatusScreen' | 'CheckNewBankStatusScreen',
  query: Query,
) => {
  const id = toId(query.id)
  if (id === undefined || !getSignedInStore()) return
  browser.giveWay()
  navigate('Tunnels', screen, { id, portfolioId: toId(query.portfolioId) })
}

/** Works without the mandate's id too, since the list of plans tells whether there is one. */
const handleRecurringPayment = ({ mandate_id, portfolioId }: Query) => {
  if (!getSignedInStore()) return
  browser.giveWay()
  const params = { mandateId: toId(mandate_id), portfolioId: toId(portfolioId) }
  navigate('Tunnels', 'CheckMandateStatusScreen', params)
}

/**
 * Where each path leads; the parts in brackets are given to its target. The first that fits decides. For the web site's
 * links, `app.config.ts` and `docs/release.md` tell the phones of each.
 */
export const targets: [path: RegExp, open: (query: Query, part: string, secondPart?: string) => void][] = [
  [/^dashboard\/$/, () => openStack([dashboard])],
  [/^dashboard\/etfs\/$/, () => openStack([etfRange])],
  [
    /^dashboard\/etfs\/collections\/([a-z-]+)\/(?:story\/(\d+)\/)?$/,
    (_, slug, storyId) => handleCollection(slug, storyId),
  ],
  [/^dashboard\/story\/(\d+)\/$/, (_, id) => handleStory(id)],
  [/^dashboard\/portfolio\/(\d+)\/$/, (query, id) => handlePortfolio(id, query)],
  [/^dashboard\/analytics\/(?:(\d+)\/)?(regions|sectors|holdings|assets)\/$/, handleAnalytics],
  [/^dashboard\/reports\/$/, () => handleReports(ReportsTabs.ReportListTab)],
  [/^dashboard\/reports\/create-report\/$/, () => handleReports(ReportsTabs.CreateReportTab)],
  [/^dashboard\/transactions\/$/, handleTransactions],
  [
    /^dashboard\/transfer-isa\/$/,
    (query) => handleTransfer('portfolio-transfer-isa', toId(query.portfolioId)),
  ],
  [/^create-new-portfolio\/$/, handleCreateNewPortfolio],
  [/^claim-bonus$/, () => openAboveDashboard('ClaimBonusScreen')],
  [/^dashboard\/profile\/invite\/$/, () => openAboveDashboard('ReferralScreen')],
  [/^true-layer\/instant-payment$/, (query) => handleBankReturn('CheckInstantPaymentStatusScreen', query)],
  [/^true-layer\/setup-bank$/, (query) => handleBankReturn('CheckNewBankStatusScreen', query)],
  [/^true-layer\/recurring-payment$/, handleRecurringPayment],
  [/^two-factor-auth-setup\/$/, handleSetup2FA],
]

const toPath = ({ scheme, host, path }: NonNullable<ReturnType<typeof parseLink>>) => {
  const whole = ownSchemes.includes(scheme)
    ? [host, path].filter((part) => part !== undefined).join('/')
    : path
  return whole?.replace('//', '/').replace(/^\/+/, '')
}

/** Leads the client to the place that a link names, or to the web site's page. All other links are ignored. */
export const handleLinks = (link: string) => {
  // The app is still being drawn.
  if (!navigationRef.isReady()) return afterNavigation(() => handleLinks(link))
  const parsed = parseLink(link)
  const path = parsed && toPath(parsed)
  if (!path) return
  for (const [pattern, open] of targets) {
    const found = pattern.exec(path)
    if (found) return open(parsed.query, found[1] ?? '', found[2])
  }
  openPage(link)
}
