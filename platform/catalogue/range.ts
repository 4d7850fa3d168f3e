import { z } from 'zod'
import { Id } from '../../src/api/records/common'
import type { Collection } from '../../src/api/records/securities'
import { CollectionGroup, Security } from '../../src/api/records/securities'
import { findSecurity } from '../find'
import type { Call } from '../http'
import { invalid, notFound, route } from '../http'
import type { World } from '../world'

/** The name in the provider filter that stands for the partners with pages of their own. */
const FEATURED_PARTNERS = 'Featured partners'
const FEATURED = ['Northlight']
const MOST_VIEWED = 10

const ORDERINGS = ['ter', '-ter', 'estimated_yield', '-estimated_yield']
const CLASSES = ['STOCK', 'BOND', 'ALTERNATIVE']
const DIVIDENDS = ['ACCUMULATING', 'DISTRIBUTING']

export const securityOf = (world: World, id: unknown): Security => {
  const security = findSecurity(world, Number(id))
  if (!security) throw notFound()
  return security
}

const collectionsOf = ({ catalogue }: World): Collection[] =>
  catalogue.collections.flatMap(({ collections }) => collections)

/** The values of a query key; '' and a missing key ask for nothing. */
const readChoice = (query: URLSearchParams, key: string, allowed: string[]) => {
  const values = query.getAll(key).filter(Boolean)
  if (values.some((value) => !allowed.includes(value))) throw invalid(key)
  return values
}

const readFlag = (query: URLSearchParams, key: string) => {
  const [value] = readChoice(query, key, ['true', 'false'])
  return value && value === 'true'
}

type Test = (security: Security) => boolean

const readTests = (world: World, query: URLSearchParams): Test[] => {
  const tests: Test[] = [(security) => security.is_visible_in_universe]
  const search = query.get('search')?.trim().toLowerCase()
  if (search) {
    tests.push(({ title, ticker, isin }) =>
      [title, ticker, isin].some((text) => text?.toLowerCase().includes(search)),
    )
  }
  const collectionId = query.get('collection_id')
  if (collectionId) {
    const collection = collectionsOf(world).find(({ id }) => id === Number(collectionId))
    if (!collection) throw invalid('collection_id')
    tests.push(({ id }) => collection.security_ids.includes(id))
  }
  const classes = readChoice(query, 'asset_class', CLASSES)
  if (classes.length) tests.push(({ type }) => classes.includes(type))
  const dividends = readChoice(query, 'dividends_type', DIVIDENDS)
  if (dividends.length) tests.push(({ dividends_type }) => dividends.includes(dividends_type))
  const providers = query
    .getAll('provider')
    .filter(Boolean)
    .flatMap((name) => (name === FEATURED_PARTNERS ? FEATURED : [name]))
  if (providers.length) {
    tests.push(({ provider_filter_name }) => providers.includes(provider_filter_name))
  }
  const isHedged = readFlag(query, 'hedged')
  if (isHedged !== undefined) tests.push(({ properties }) => properties?.is_hedged === isHedged)
  const isGreen = readFlag(query, 'esg')
  if (isGreen !== undefined) {
    tests.push(({ properties }) => (properties?.esg_classification !== 'ARTICLE_6') === isGreen)
  }
  return tests
}

const listSecurities = ({ world, query }: Call) => {
  if ([...query].length === 0) return world.securities
  const tests = readTests(world, query)
  const found = world.securities.filter((security) => tests.every((test) => test(security)))
  const [ordering] = readChoice(query, 'ordering', ORDERINGS)
  if (!ordering) return found
  const key = ordering.replace('-', '') as 'ter' | 'estimated_yield'
  const direction = ordering.startsWith('-') ? -1 : 1
  return found.sort((first, second) => direction * (Number(first[key] ?? 0) - Number(second[key] ?? 0)))
}

const getSecurity = ({ world, params }: Call): Security => {
  const security = securityOf(world, params.id)
  return {
    ...security,
    collections: collectionsOf(world)
      .filter(({ security_ids }) => security_ids.includes(security.id))
      .map(({ id, title, style, background_color, icon, icon_dark_theme }) => ({
        id,
        title,
        style,
        background_color,
        icon_url: icon,
        icon_dark_theme,
      })),
  }
}

const markViewed = ({ world, account, params }: Call) => {
  const { id } = securityOf(world, params.id)
  const others = account.profile.recentlyViewed.filter((each) => each !== id)
  account.profile.recentlyViewed = [id, ...others].slice(0, MOST_VIEWED)
}

export const rangeRoutes = [
  route('GET', '/securities/', listSecurities, { answer: z.array(Security) }),
  route('GET', '/securities/:id/', getSecurity, { answer: Security }),
  route('POST', '/securities/:id/view/', markViewed),
  route(
    'GET',
    '/securities/recently_viewed/',
    ({ account }) => ({ securities_ids: account.profile.recentlyViewed }),
    { answer: z.object({ securities_ids: z.array(Id) }) },
  ),
  route('GET', '/securities/collections/', ({ world }) => world.catalogue.collections, {
    open: true,
    answer: z.array(CollectionGroup),
  }),
]
