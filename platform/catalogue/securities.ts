import type { AssetClass } from '../../src/api/records/common'
import type { Security } from '../../src/api/records/securities'
import { addDays, londonTime } from '../days'
import type { Setting } from './setting'
import { document, picture } from './setting'

type Properties = NonNullable<Security['properties']>

interface Outline {
  id: number
  ticker: string
  title: string
  provider: string
  type: AssetClass
  ter: string
  price: string
  summary: string
  /** Yield and how often it is paid; absent for an accumulating fund. */
  income?: [string, NonNullable<Properties['dividends_frequency']>]
  traits?: Partial<Security>
  properties?: Partial<Properties>
}

/** Their ids begin at 11. */
const THEMES: [ticker: string, title: string, summary: string][] = [
  ['KSMC', 'Semiconductors', 'Companies that design and make chips.'],
  ['ASCY', 'Cyber Security', 'Companies that keep networks and data safe.'],
  ['KRBT', 'Robotics', 'Makers of robots for factories, warehouses and hospitals.'],
  ['ASCL', 'Cloud Computing', 'Companies that rent out software and computing power.'],
  ['KPAY', 'Digital Payments', 'Card networks and the companies behind online checkouts.'],
  ['ASAI', 'Artificial Intelligence', 'Companies that build learning machines or supply them.'],
  ['KOIL', 'Oil and Gas', 'Companies that find, refine and carry oil and gas.'],
  ['ASHC', 'Health Care', 'Makers of medicines and medical devices.'],
  ['KBNK', 'Banks', 'Large banks from all over the world.'],
  ['ASBR', 'Consumer Brands', 'The makers of what households buy every week.'],
  ['KJPN', 'Japan', 'Large companies listed in Tokyo, and their trading partners.'],
  ['ASEU', 'Europe', 'Large companies that do their business in Europe.'],
  ['KWTR', 'Water', 'Companies that supply, clean and save water.'],
  ['ASIF', 'Infrastructure', 'Owners of roads, ports, pipes and power lines.'],
]

const OUTLINES: Outline[] = [
  {
    id: 1,
    ticker: 'NLWD',
    title: 'World Equity',
    provider: 'Northlight',
    type: 'STOCK',
    ter: '0.20',
    price: '81.42',
    summary: 'Large companies from developed countries all over the world.',
    income: ['1.60', 'QUARTERLY'],
    properties: {
      esg_classification: 'ARTICLE_8',
      fund_size_mm: 1234.9,
      replication_method: 'PHYSICAL_OPTIMISED',
    },
  },
  {
    id: 2,
    ticker: 'NLEM',
    title: 'Emerging Markets',
    provider: 'Northlight',
    type: 'STOCK',
    ter: '0.18',
    price: '27.35',
    summary: 'Companies from fast-growing economies.',
    properties: { replication_method: 'SAMPLING' },
  },
  {
    id: 3,
    ticker: 'ASUK',
    title: 'UK Companies',
    provider: 'Ashdown',
    type: 'STOCK',
    ter: '0.10',
    price: '34.10',
    summary: 'The hundred largest companies listed in London.',
    income: ['3.80', 'SEMI_ANNUALLY'],
  },
  {
    id: 4,
    ticker: 'ASTE',
    title: 'US Technology',
    provider: 'Ashdown',
    type: 'STOCK',
    ter: '0.30',
    price: '112.60',
    summary: 'Technology companies from the United States.',
    properties: { is_hedged: true, replication_method: 'SYNTHETIC' },
  },
  {
    id: 5,
    ticker: 'ASGB',
    title: 'UK Government Bond',
    provider: 'Ashdown',
    type: 'BOND',
    ter: '0.07',
    price: '9.84',
    summary: 'Loans to the British government.',
    income: ['2.90', 'MONTHLY'],
    traits: { price_dt: undefined },
  },
  {
    id: 6,
    ticker: 'NLCB',
    title: 'World Corporate Bond',
    provider: 'Northlight',
    type: 'BOND',
    ter: '0.15',
    price: '5.12',
    summary: 'Loans to sound companies all over the world.',
    properties: { is_hedged: true, replication_method: 'SAMPLING' },
  },
  {
    id: 7,
    ticker: 'KGLD',
    title: 'Physical Gold',
    provider: 'Kestrel',
    type: 'ALTERNATIVE',
    ter: '0.12',
    price: '41.75',
    summary: 'Gold bars kept in a vault in London.',
    traits: { is_slow_to_settle: true },
  },
  {
    id: 8,
    ticker: 'KPRO',
    title: 'Global Property',
    provider: 'Kestrel',
    type: 'ALTERNATIVE',
    ter: '0.40',
    price: '21.90',
    summary: 'Offices, shops and homes all over the world.',
    income: ['3.10', 'QUARTERLY'],
    traits: { is_slow_to_settle: true },
  },
  {
    id: 9,
    ticker: 'INCL',
    title: 'Clean Energy',
    provider: 'Independent',
    type: 'STOCK',
    ter: '0.65',
    price: '7.05',
    summary: 'Companies that make power from wind, sun and water.',
    traits: { is_trading_available: false },
    properties: { esg_classification: 'ARTICLE_9', replication_method: 'ACTIVELY_MANAGED' },
  },
  {
    id: 10,
    ticker: 'ASOL',
    title: 'Old Economy',
    provider: 'Ashdown',
    type: 'STOCK',
    ter: '0.50',
    price: '12.00',
    summary: 'Mines, mills and railways.',
    traits: { is_visible_in_universe: false },
  },
  ...THEMES.map(([ticker, title, summary], place): Outline => {
    const id = 11 + place
    return {
      id,
      ticker,
      title,
      provider: id % 2 ? 'Kestrel' : 'Ashdown',
      type: 'STOCK',
      ter: '0.25',
      price: `${10 + id}.00`,
      summary,
    }
  }),
]

/** Far from the ids of the seeded funds. */
const FIRST_GENERATED_ID = 1001
const CLASSES: AssetClass[] = ['STOCK', 'STOCK', 'STOCK', 'BOND', 'ALTERNATIVE']

/** More funds, to measure a large universe with. */
const generate = (count: number) =>
  Array.from({ length: count }, (_, place): Outline => {
    const number = place + 1
    return {
      id: FIRST_GENERATED_ID + place,
      ticker: `GEN${number}`,
      title: `Generated ${number}`,
      provider: ['Northlight', 'Ashdown', 'Kestrel'][place % 3]!,
      type: CLASSES[place % CLASSES.length]!,
      ter: (0.05 + (place % 60) / 100).toFixed(2),
      price: (5 + (place % 200) * 0.75).toFixed(2),
      summary: 'A fund made for measuring.',
      income: place % 3 ? undefined : [(1 + (place % 40) / 10).toFixed(2), 'QUARTERLY'],
    }
  })

const describe = ({ title, summary, income }: Outline) =>
  [
    `**${title}** gives you a share of many investments in one purchase. ${summary}`,
    income
      ? 'Its income is paid out to you:\n\n- as cash in your portfolio\n- free to invest or to withdraw'
      : 'Its income is invested again:\n\n- the price grows with it\n- there is nothing for you to do',
  ].join('\n\n')

const write = (outline: Outline, setting: Setting): Security => {
  const { id, ticker, title, provider, income } = outline
  const dividendsType = income ? 'DISTRIBUTING' : 'ACCUMULATING'
  const documents = [
    { title: 'Key information document', uri: document(setting, `key-information-${ticker}`), is_kiid: true },
  ]
  // The platform writes this for a document that it has lost.
  if (id === 2) documents.push({ title: 'Annual report', uri: '#N/A', is_kiid: false })
  return {
    id,
    title,
    ticker,
    isin: `IE00SEED${String(id).padStart(4, '0')}`,
    logo_uri: picture(setting, 'logos', provider.toLowerCase()),
    provider_filter_name: provider,
    is_visible_in_universe: true,
    is_trading_available: true,
    is_slow_to_settle: false,
    type: outline.type,
    short_description: outline.summary,
    description: describe(outline),
    ter: outline.ter,
    ...(income && { estimated_yield: income[0] }),
    dividends_type: dividendsType,
    share_price: outline.price,
    price_dt: londonTime(addDays(setting.today, -1), '16:30'),
    documents,
    properties: {
      dividends_type: dividendsType,
      dividends_frequency: income?.[1],
      ter: outline.ter,
      esg_classification: 'ARTICLE_6',
      is_hedged: false,
      fund_size_mm: 150 + 35 * (id % 40),
      share_class_size_mm: 60 + 12 * (id % 40),
      replication_method: 'PHYSICAL_FULL',
      ...outline.properties,
    },
    ...outline.traits,
  }
}

/** Every fund that the platform knows, and as many generated ones as a test wants. */
export const seedSecurities = (setting: Setting, generated = 0): Security[] =>
  [...OUTLINES, ...generate(generated)].map((outline) => write(outline, setting))
