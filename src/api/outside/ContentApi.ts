import { getEndpoints } from '@/services'
import { createTransport, createVerbs } from '../client/createClient'
import type { ReferralBonuses, Story } from '../records/content'
import { toQueryText } from './toQueryText'

const { send } = createTransport(() => getEndpoints().strapi.baseURL)

const strapi = createVerbs((request) =>
  send({
    ...request,
    headers: {
      ...request.headers,
      Authorization: `Bearer ${getEndpoints().strapi.token}`,
      'Strapi-Response-Format': 'v5',
    },
  }),
)

interface Entries<T> {
  data?: T
}

const sort = ['order', 'id:desc']
const populate = ['image', 'steps', 'steps.image', 'steps.backgroundImage', 'steps.bottomImage']

/** The content service: stories and referral texts. */
export const ContentApi = {
  fetchUserStories: (groups: string[]) => {
    const filters = { $or: groups.map((group) => ({ group: { $eq: group } })) }
    const withWideImage = ['image', 'wideImage', ...populate.slice(1)]
    return strapi.maybeEmpty.get<Entries<Story[]>>(
      `user-stories/?${toQueryText({ filters, sort, populate: withWideImage })}`,
    )
  },
  /** Of ETF collections. */
  fetchCollectionStories: () =>
    strapi.maybeEmpty.get<Entries<Story[]>>(
      `security-collectionsstories/?${toQueryText({ sort, populate, pagination: { pageSize: 5000 } })}`,
    ),
  /** Of ready-made portfolios. */
  fetchPortfolioCollectionsStories: () =>
    strapi.maybeEmpty.get<Entries<Story[]>>(
      `portfolio-collectionsstories/?${toQueryText({ sort, populate })}`,
    ),
  fetchBonuses: () => strapi.maybeEmpty.get<Entries<ReferralBonuses>>('common-site-datum/'),
}
