// Whole valid records of the platform for tests. A test names only what matters to it:
// aPortfolio({ manage_type: 'DIY' }).
import type {
  Breakdown,
  Client,
  ClientAddress,
  ClientBankAccount,
  Collection,
  CollectionGroup,
  Contact,
  Equity,
  NotificationPanel,
  PendingOrder,
  Portfolio,
  PortfolioSecurity,
  Preset,
  QuickStart,
  Security,
  Slice,
  Stats,
  Story,
  TradeEvent,
  Transaction,
} from '@/api'

/**
 * The merge is shallow, and `changes` wins. A nested object is replaced whole, so `aPortfolio({
 * display: … })` has to give all the fields of `display`, not just the one that matters. A field
 * given as undefined overwrites the default too. Nothing is recomputed: a test that changes one
 * amount also has to change those that should agree with it. `whole` is built once, when the
 * module loads, and each record gets the same nested objects and lists from it. A test must
 * therefore not mutate them, or the change shows up in later records.
 */
const builder =
  <T extends object>(whole: T) =>
  (changes: Partial<T> = {}): T => ({ ...whole, ...changes })

/**
 * One object stands for all five periods of `aStats`. To give one period a return, pass a new
 * object, as in `aStats({ week: { return_money: '5.00', return_percent: '2.00' } })`; the other
 * four stay at zero.
 */
const noReturn = { return_money: '0.00', return_percent: '0.00' }

/**
 * Has to stand above `aPortfolio` and `aPortfolioSecurity`, which call it while the module loads:
 * a `const` can't be read before its own line has run. The same goes for the other builders that
 * are used inside a later one.
 */
export const aStats = builder<Stats>({
  week: noReturn,
  month: noReturn,
  six_months: noReturn,
  year: noReturn,
  max: noReturn,
})

/** A funded, approved and visible self-managed general account without holdings. */
export const aPortfolio = builder<Portfolio>({
  id: 12,
  title: 'Global growth',
  reference: 'BV-4471',
  regulatory_type: 'GIA',
  manage_type: 'DIY',
  preset: null,
  preset_type: null,
  preset_recommended: null,
  preset_modified: null,
  is_default_preset_used: false,
  completed: true,
  state: 'APPROVED',
  created: '2024-01-15T09:00:00Z',
  first_topup: '2024-01-20',
  data_confirmed: null,
  current_balance: '250.00',
  capital_balance: '250.00',
  available_balance: '250.00',
  total_cash: '250.00',
  safe_withdrawable_cash: '250.00',
  withdrawable_cash: '250.00',
  unsettled_cash: '0.00',
  pending_orders_cash: '0.00',
  available_to_invest_cash: '250.00',
  available_to_move_cash: '250.00',
  pending_hmrc_cash: '0.00',
  available_securities_value: '0.00',
  goal_cash: [{ amount: 100, total_value: '250.00' }],
  stats: aStats(),
  contributions: { week: '0.00', month: '0.00', six_months: '0.00', year: '0.00', total: '250.00' },
  is_autoinvest_enabled: false,
  min_autoinvest_amount: null,
  weights_setup_needed: false,
  initial_deposit: null,
  one_off_payment: null,
  monthly_deposit: null,
  term: 10,
  target: null,
  ter: '0.20',
  estimated_yield: '1.60',
  is_deletable: false,
  share_url: null,
  display: { is_hidden: false, position: null, regulatory_type_position: null },
  isa: null,
})

/**
 * A holding of the security that `aSecurity` describes, as the only one in its portfolio, hence
 * the weights of 100. The value follows from that record's share price: 6.2405 × 81.42 = 508.10. A
 * test that changes the quantity or the price has to pass `value` and `available_value` too.
 */
export const aPortfolioSecurity = builder<PortfolioSecurity>({
  security_id: 1,
  target_weight: '100',
  current_weight: '100',
  current_weight_from_capital_balance: '100',
  value: '508.10',
  quantity: '6.2405',
  average_price: '78.20',
  available_value: '508.10',
  stats: aStats(),
})

/**
 * The parts add up to 100: 50 in shares, 48 in bonds and 2.00 in cash. Keep that sum when
 * replacing one of them. In the lists `id` belongs to the entry, while `security_id` points to the
 * security; 1 is the one from `aSecurity`.
 */
export const aPreset = builder<Preset>({
  id: 5,
  title: 'Growth 5',
  type: 'GROWTH',
  short_description: 'Half in shares',
  description: 'Half of it is in **shares**.',
  risk: 4,
  fee: null,
  ter: '0.16',
  twr: '5.20',
  kiid: null,
  logo_mobile: 'https://example.com/growth-5.svg',
  banner: 'https://example.com/growth-5-banner.svg',
  preset_stocks: [{ id: 51, security_id: 1, title: 'World Equity', amount: 50 }],
  preset_bonds: [{ id: 52, security_id: 5, title: 'UK Government Bond', amount: 48 }],
  preset_alternatives: [],
  preset_cash: '2.00',
})

/** A running monthly plan. */
export const aQuickStart = builder<QuickStart>({
  portfolio_id: 12,
  amount: '50.00',
  frequency: 'MONTHLY',
  start_day_week: null,
  day_of_month: 1,
  status: 'ACTIVE',
})

/**
 * The amounts agree: 1.25 at 80.00 makes 100.00. As it stands for a single transaction,
 * `total_value` equals `value`.
 */
export const aTradeEvent = builder<TradeEvent>({
  date: '2024-01-22',
  type: 'BUY',
  data: {
    transactions_quantity: 1,
    total_value: '100.00',
    price: '80.00',
    quantity: '1.25',
    value: '100.00',
  },
})

/** Visible, tradable, paying no dividends. */
export const aSecurity = builder<Security>({
  id: 1,
  title: 'World Equity',
  ticker: 'NLWD',
  isin: 'IE00SEED0001',
  logo_uri: 'https://example.com/northlight.svg',
  provider_filter_name: 'Northlight',
  is_visible_in_universe: true,
  is_trading_available: true,
  is_slow_to_settle: false,
  type: 'STOCK',
  short_description: 'Shares of the whole world',
  description: 'Shares of the **whole** world.',
  ter: '0.20',
  dividends_type: 'ACCUMULATING',
  share_price: '81.42',
  price_dt: '2024-06-03T16:30:00Z',
  documents: [{ title: 'Key information', uri: 'https://example.com/1.pdf', is_kiid: true }],
  properties: {
    dividends_type: 'ACCUMULATING',
    dividends_frequency: null,
    ter: '0.20',
    esg_classification: 'ARTICLE_6',
    is_hedged: false,
    fund_size_mm: 1234.9,
    share_class_size_mm: 310,
    replication_method: 'PHYSICAL_FULL',
  },
})

/**
 * `security_ids` holds the default id of `aSecurity`, so the two records fit together unchanged. A
 * test that gives its security another id has to pass it here as well.
 */
export const aCollection = builder<Collection>({
  id: 2,
  slug: 'popular-etfs',
  title: 'Popular ETFs',
  subtitle: 'What others buy',
  description: 'The ETFs that most clients hold.',
  style: 'primary',
  background_color: '',
  icon: 'https://example.com/popular.svg',
  icon_dark_theme: 'https://example.com/popular-dark.svg',
  logo: '',
  background_logo: '',
  background_small: '',
  background_full: '',
  security_ids: [1],
  recommended_collection_ids: [],
  filters: ['ordering', 'provider'],
})

/**
 * Collections that a test passes replace the one in the list, they aren't added to it.
 */
export const aCollectionGroup = builder<CollectionGroup>({
  slug: 'collections',
  title: 'Collections',
  layout: 'blocks',
  collections: [aCollection()],
})

/** A region or sector. */
export const aSlice = builder<Slice>({
  id: 1,
  name: 'Region 1',
  color: '#009900',
  actual_weight: '60.00',
  target_weight: '60.00',
})

/**
 * Its region and sector are the default id of `aSlice`, so within `aBreakdown` it belongs to
 * "Region 1" and "Sector 1".
 */
export const anEquity = builder<Equity>({
  id: 1,
  name: 'Company 1',
  logo: null,
  equity_type: 'STOCK',
  region_id: 1,
  sector_id: 1,
  actual_weight: '5.00',
  target_weight: '5.00',
})

/**
 * Regions and sectors are separate lists, so both slices can have the id 1; only the name is
 * changed for the sector. The weights of the slices don't add up to 100, as each list holds just
 * one sample of 60.00. The equity types do cover the whole: STOCK has 100.00 percent and the full
 * 250.00.
 */
export const aBreakdown = builder<Breakdown>({
  total_value: '250.00',
  regions: [aSlice()],
  sectors: [aSlice({ name: 'Sector 1' })],
  equities: [anEquity()],
  equity_types: { STOCK: { actual_weight: '100.00', target_weight: '100.00', value: '250.00' } },
})

/** A placed buy for the whole portfolio. */
export const aPendingOrder = builder<PendingOrder>({
  id: 1,
  type: 'BUY',
  state: 'PLACED',
  portfolio_id: 12,
  scope: 'PORTFOLIO',
  securities: [
    {
      id: 1,
      trade_type: 'BUY',
      amount: '250.00',
      weight_before: '100.00',
      weight_after: '100.00',
      quantity_change: '3.0705',
    },
  ],
})

/** A finished top-up. */
export const aTransaction = builder<Transaction>({
  id: 1,
  goal: 12,
  title: 'Top-up',
  description: 'Bank transfer',
  credit: '250.00',
  debit: '0.00',
  created: '2024-01-20T10:00:00Z',
  state: 'DONE',
  state_title: 'Completed',
  is_deletable: false,
})

/** Approved and nominated. */
export const aBankAccount = builder<ClientBankAccount>({
  id: 1,
  sort_code: '04-00-04',
  account_number: '12345678',
  state: 'APPROVED',
  is_nominated: true,
  bank_statement_filled: false,
  manually_nominated_dt: null,
  bank: { title: 'Firthbank', logo_uri: null, recurring_payment_support: true },
})

/** An approved person without a second factor, declarations signed. */
export const aClient = builder<Client>({
  id: 1,
  email: 'anna@example.com',
  phone: '+447700900101',
  type: 'INDIVIDUAL',
  reference: 'C-1001',
  state: 'APPROVED',
  tfa: 'DISABLED',
  agreed_with_terms: 4,
  agreed_with_risk_disclosure: 2,
  agreed_with_privacy_policy: 1,
  should_sign_isa_declaration: false,
  agreed_with_sipp_declaration: '2024-01-15T09:00:00Z',
  wealth_source: 'SALARY',
  other_wealth_source: null,
  employment_status: 'EMPLOYED',
  third_party_notification_email: null,
  third_party_notification_email_enabled_date: null,
  avatar: null,
  impact: {},
  isa_transfer_prefilled_data: {},
})

/** The client's current address. */
export const anAddress = builder<ClientAddress>({
  id: 1,
  street: '1 High Street',
  street2: '',
  city: 'London',
  postcode: 'SW1A 1AA',
  country: 2635167,
  months_at_address: 60,
  is_current: true,
})

/** The verified owner of an account. */
export const aContact = builder<Contact>({
  id: 1,
  role: 'OWNER',
  has_significant_control: false,
  first_name: 'Anna',
  middle_name: '',
  last_name: 'Example',
  birthday: '1985-02-01',
  gender: 'FEMALE',
  age: 39,
  email: 'anna@example.com',
  email_verified: true,
  phone: '+447700900101',
  phone_verified: true,
  country_of_tax_residence: 2635167,
  nationalities: [2635167],
  national_insurance_number: 'AB123456C',
  national_client_identifier: null,
  passport_number: null,
  addresses: [anAddress()],
  document_selfie_filled: false,
  document_passport_filled: false,
  document_bill_filled: false,
})

/**
 * Shows a title only. `title` is an object, so another text is passed as `aPanel({ title: {
 * content: 'Verify' } })`; a test of the body or the action has to bring its own.
 */
export const aPanel = builder<NotificationPanel>({
  code: 'add-funds',
  type: 'NOTICE',
  title: { content: 'Add funds' },
  body: null,
  action: null,
  disabled: false,
  scope: { type: 'CLIENT', params: {} },
})

/**
 * Ids are fixed, not counted up: two plain calls give two stories with the same `id` and `order`.
 * For a list, pass both, as in `aStory({ id: 2, order: 2 })`.
 */
export const aStory = builder<Story>({
  id: 1,
  text: 'How ETFs work',
  group: 'common',
  order: 1,
  image: { url: 'https://example.com/story.svg' },
  wideImage: null,
  steps: [],
})
