import { ownSchemes, parseLink } from '@/device'
import type { StackEntry } from '@/services'
import { afterNavigation, dashboard, navigationRef, reset, StoreService } from '@/services'
import { AuthActions, getCollectionBySlug, is2FASetupNeeded, isFullyAuthorized } from '@/store'

type Query = Partial<Record<string, string>>

const etfRange: StackEntry = { root: 'Main', screens: [{ name: 'ETFRangeScreen' }] }

const handlePortfolio = (id: string, { chart }: Query) => {
  const params = { portfolioId: Number(id), defaultDIYChart: chart }
  reset([dashboard, { root: 'Entities', screens: [{ name: 'PortfolioScreen', params }] }])
}

const handleCollection = (slug: string) => {
  const state = StoreService.getStore()?.getState()
  const collection = state && getCollectionBySlug(state, slug)
  if (!collection) return
  const params = { collectionId: collection.id }
  reset([etfRange, { root: 'Entities', screens: [{ name: 'SecurityCollectionETFRangeScreen', params }] }])
}

/** Finished by the container that approves logins, which also knows whether it has worked. */
const handleSetup2FA = ({ token }: Query) => {
  const store = StoreService.getStore()
  const state = store?.getState()
  if (token && state && (isFullyAuthorized(state) || is2FASetupNeeded(state)))
    store?.dispatch(AuthActions.set2FASetupToken({ token }))
}

/** Where each path leads; a part in brackets is given to its target. The first that fits decides. */
const targets: [path: RegExp, open: (query: Query, part: string) => void][] = [
  [/^dashboard\/$/, () => reset([dashboard])],
  [/^dashboard\/etfs\/$/, () => reset([etfRange])],
  [/^dashboard\/etfs\/collections\/([a-z-]+)\/(?:story\/\d+\/)?$/, (_, slug) => handleCollection(slug)],
  [/^dashboard\/portfolio\/(\d+)\/$/, (query, id) => handlePortfolio(id, query)],
  [/^two-factor-auth-setup\/$/, handleSetup2FA],
]

const toPath = ({ scheme, host, path }: NonNullable<ReturnType<typeof parseLink>>) => {
  const whole = ownSchemes.includes(scheme)
    ? [host, path].filter((part) => part !== undefined).join('/')
    : path
  return whole?.replace('//', '/').replace(/^\/+/, '')
}

/** Leads the client to the place that a link names; others are ignored. */
export const handleLinks = (link: string) => {
  // The app is still being drawn.
  if (!navigationRef.isReady()) return afterNavigation(() => handleLinks(link))
  const parsed = parseLink(link)
  const path = parsed && toPath(parsed)
  if (!path) return
  for (const [pattern, open] of targets) {
    const found = pattern.exec(path)
    if (found) return open(parsed.query, found[1] ?? '')
  }
}
