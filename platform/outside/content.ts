/*
 * Serves stories from the world's catalogue in three lists, split by the text of each story's
 * group: the groups named in the query, those that begin with the collection prefix, and the one
 * ready-made group. A fourth route gives fixed bonus amounts.
 */
import { z } from 'zod'
import { ReferralBonuses, Story } from '../../src/api/records/content'
import type { Call } from '../http'
import { OUTSIDE_API, route } from '../http'

const COLLECTION = 'collection-'
/** The ready-made portfolios have a collection of their own. */
const READY_MADE = 'collection-self-selected'

/** filters[$or][0][group][$eq]=common&... */
const groupsAsked = (query: URLSearchParams) =>
  [...query].flatMap(([key, value]) => (/^filters\[\$or]\[\d+]\[group]\[\$eq]$/.test(key) ? [value] : []))

const listUserStories = ({ world, query }: Call) => {
  // Other parameters, such as sort or pagination, match no filter and are passed over; without a
  // group filter the list is empty. Stories keep the catalogue's order, whatever the order of the
  // filters.
  const groups = groupsAsked(query)
  return { data: world.catalogue.stories.filter(({ group }) => groups.includes(group)) }
}

/**
 * READY_MADE begins with the same prefix, so it has to be ruled out by name, or its stories would
 * stand in both lists.
 */
const listCollectionStories = ({ world }: Call) => ({
  data: world.catalogue.stories.filter(({ group }) => group.startsWith(COLLECTION) && group !== READY_MADE),
})

const listPortfolioStories = ({ world }: Call) => ({
  data: world.catalogue.stories.filter(({ group }) => group === READY_MADE),
})

const SITE_DATA = {
  referFriendOrBusinessBonusMin: '£50',
  referFriendOrBusinessBonusMax: '£200',
  referIsaOrGeneralBonusMin: '£50',
  referIsaOrGeneralBonusMax: '£100',
}

const Stories = z.object({ data: z.array(Story) })
const stories = { ...OUTSIDE_API, answer: Stories } as const

export const contentRoutes = [
  route('GET', '/content/api/user-stories/', listUserStories, stories),
  route('GET', '/content/api/security-collectionsstories/', listCollectionStories, stories),
  route('GET', '/content/api/portfolio-collectionsstories/', listPortfolioStories, stories),
  route('GET', '/content/api/common-site-datum/', () => ({ data: SITE_DATA }), {
    ...OUTSIDE_API,
    answer: z.object({ data: ReferralBonuses.required() }),
  }),
]
