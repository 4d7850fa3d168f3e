import type { Collection, CollectionGroup } from '../../src/api/records/securities'
import type { Setting } from './setting'
import { picture } from './setting'

type Outline = Pick<Collection, 'id' | 'slug' | 'title' | 'style' | 'security_ids'> & Partial<Collection>

const PARTNER_TEXT =
  'Northlight has built index funds for patient people since 1994. It owns nothing but the funds that it ' +
  'runs, and lends none of their shares. Its funds follow the whole market: they buy what there is to buy, ' +
  'in proportion, and hold it. That keeps costs low, and low costs are what is left to you in the end. ' +
  'Every fund publishes what it holds each evening, and every year an independent auditor counts it. The ' +
  'funds on this page are open to every Brimvale client, from the first pound on, in any portfolio.'

const GROUPS: { slug: string; title: string; layout: CollectionGroup['layout']; collections: Outline[] }[] = [
  {
    slug: 'featured-partners',
    title: 'Featured partners',
    layout: 'featured',
    collections: [
      {
        id: 1,
        slug: 'northlight',
        title: 'Northlight',
        subtitle: 'Partner page',
        description: PARTNER_TEXT,
        style: 'outstanding',
        security_ids: [1, 2, 6],
      },
    ],
  },
  {
    slug: 'collections',
    title: 'Collections',
    layout: 'blocks',
    collections: [
      { id: 2, slug: 'popular-etfs', title: 'Popular ETFs', style: 'primary', security_ids: [1, 2, 3, 4, 7] },
      { id: 3, slug: 'bonds', title: 'Bonds', style: 'accent', security_ids: [5, 6] },
      {
        id: 7,
        slug: 'income',
        title: 'Income',
        description: 'Funds that pay their income out to you, every month, quarter or half year.',
        style: 'primary',
        background_color: '#2F5D62',
        background_small: '',
        security_ids: [1, 3, 5, 8],
        recommended_collection_ids: [2, 3],
      },
    ],
  },
  {
    slug: 'industries-and-sectors',
    title: 'Industries and sectors',
    layout: 'blocks',
    collections: [
      {
        id: 8,
        slug: 'technology',
        title: 'Technology',
        style: 'primary',
        security_ids: [4, 11, 12, 13, 14, 15, 16],
      },
      // Without a picture: the letters of this style are made for a plain card.
      {
        id: 9,
        slug: 'energy',
        title: 'Energy',
        style: 'background',
        background_small: '',
        security_ids: [9, 17],
      },
    ],
  },
  {
    slug: 'new-etfs',
    title: 'New ETFs',
    layout: 'inline',
    collections: [
      { id: 10, slug: 'just-added', title: 'Just added', style: 'background', security_ids: [23, 24] },
    ],
  },
]

const write = (outline: Outline, setting: Setting): Collection => {
  const { slug } = outline
  const isPartner = slug === 'northlight'
  return {
    subtitle: '',
    description: '',
    background_color: '',
    icon: picture(setting, 'icons', slug),
    icon_dark_theme: picture(setting, 'icons', `${slug}-dark`),
    logo: isPartner ? '' : picture(setting, 'logos', slug),
    background_logo: isPartner ? picture(setting, 'banners', slug) : '',
    background_small: picture(setting, 'tiles', slug),
    background_full: picture(setting, 'banners', `${slug}-full`),
    recommended_collection_ids: [],
    filters: ['ordering', 'asset_class', 'provider', 'dividends_type', 'esg', 'hedged'],
    ...outline,
  }
}

export const seedCollections = (setting: Setting): CollectionGroup[] =>
  GROUPS.map((group) => ({
    ...group,
    collections: group.collections.map((outline) => write(outline, setting)),
  }))
