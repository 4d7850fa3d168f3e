import { z } from 'zod'
import { AssetClass, Day, Decimal, Id, Period, Stats, Time } from './common'

/** One ETF. What the platform doesn't know of it is null or missing, which mean the same. */
export const Security = z.object({
  id: Id,
  title: z.string(),
  ticker: z.string().nullish(),
  isin: z.string().nullish(),
  logo_uri: z.string(),
  provider_filter_name: z.string(),
  is_visible_in_universe: z.boolean(),
  is_trading_available: z.boolean(),
  is_slow_to_settle: z.boolean(),
  type: AssetClass,
  short_description: z.string().nullish(),
  /** Markdown. */
  description: z.string().nullish(),
  ter: Decimal,
  estimated_yield: Decimal.nullish(),
  dividends_type: z.enum(['ACCUMULATING', 'DISTRIBUTING']),
  share_price: Decimal,
  price_dt: Time.nullish(),
  documents: z.array(z.object({ title: z.string(), uri: z.string(), is_kiid: z.boolean() })).nullish(),
  properties: z
    .object({
      dividends_type: z.string().nullish(),
      dividends_frequency: z
        .enum(['ANNUAL', 'MONTHLY', 'QUARTERLY', 'SEMI_ANNUALLY', 'IRREGULARLY'])
        .nullish(),
      ter: Decimal.nullish(),
      esg_classification: z.enum(['ARTICLE_6', 'ARTICLE_8', 'ARTICLE_9']).nullish(),
      is_hedged: z.boolean().nullish(),
      fund_size_mm: z.number().nullish(),
      share_class_size_mm: z.number().nullish(),
      replication_method: z
        .enum(['ACTIVELY_MANAGED', 'PHYSICAL_FULL', 'PHYSICAL_OPTIMISED', 'SAMPLING', 'SYNTHETIC'])
        .nullish(),
    })
    .nullish(),
  /** Only when one ETF is asked for. */
  collections: z
    .array(
      z.object({
        id: Id,
        title: z.string(),
        style: z.string(),
        background_color: z.string(),
        icon_url: z.string(),
        icon_dark_theme: z.string(),
      }),
    )
    .nullish(),
})
export type Security = z.infer<typeof Security>

export const CollectionFilter = z.enum([
  'ordering',
  'asset_class',
  'provider',
  'dividends_type',
  'esg',
  'hedged',
])
export type CollectionFilter = z.infer<typeof CollectionFilter>

export const Collection = z.object({
  id: Id,
  slug: z.string(),
  title: z.string(),
  subtitle: z.string().nullish(),
  description: z.string().nullish(),
  style: z.enum(['background', 'primary', 'accent', 'outstanding']),
  background_color: z.string(),
  icon: z.string(),
  icon_dark_theme: z.string(),
  logo: z.string(),
  background_logo: z.string(),
  background_small: z.string(),
  background_full: z.string(),
  security_ids: z.array(Id),
  recommended_collection_ids: z.array(Id).nullish(),
  filters: z.array(CollectionFilter).nullish(),
})
export type Collection = z.infer<typeof Collection>

export const CollectionGroup = z.object({
  slug: z.string(),
  title: z.string(),
  layout: z.enum(['featured', 'blocks', 'inline']),
  collections: z.array(Collection),
})
export type CollectionGroup = z.infer<typeof CollectionGroup>

/** As it is sent: a collection may lack its ETFs, and a group its collections. The store leaves those out. */
export const SentCollectionGroup = CollectionGroup.extend({
  collections: z.array(Collection.extend({ security_ids: z.array(Id).nullish() })).nullish(),
})
export type SentCollectionGroup = z.infer<typeof SentCollectionGroup>

export const SecurityHistory = z.object({
  history: z.object({ daily: z.array(z.object({ date: Day, share_price: Decimal })) }).nullish(),
  stats: Stats.nullish(),
})
export type SecurityHistory = z.infer<typeof SecurityHistory>

export const SecurityTotalReturns = z.object({
  history: z.record(Period, z.array(z.object({ date: Day, total_returns: Decimal }))).nullish(),
  stats: Stats.nullish(),
})
export type SecurityTotalReturns = z.infer<typeof SecurityTotalReturns>

const weights = {
  actual_weight: Decimal,
  target_weight: Decimal.nullish(),
  /** The saved weight, beside a draft's. */
  current_target_weight: Decimal.optional(),
}

export const Slice = z.object({ id: Id, name: z.string(), color: z.string(), ...weights })
export type Slice = z.infer<typeof Slice>

export const Equity = z.object({
  id: Id,
  name: z.string(),
  logo: z.string().nullable(),
  equity_type: AssetClass,
  region_id: Id.nullable(),
  sector_id: Id.nullable(),
  ...weights,
})
export type Equity = z.infer<typeof Equity>

/** In which companies, regions and sectors a portfolio, a preset or the whole account invests. */
export const Breakdown = z.object({
  total_value: Decimal,
  regions: z.array(Slice),
  sectors: z.array(Slice),
  equities: z.array(Equity),
  equity_types: z.partialRecord(
    z.enum(['STOCK', 'BOND', 'ALTERNATIVE', 'CASH']),
    z.object({ actual_weight: Decimal, target_weight: Decimal.nullish(), value: Decimal }),
  ),
})
export type Breakdown = z.infer<typeof Breakdown>

const sliceTexts = {
  name: z.string(),
  logo: z.string().nullable(),
  sector_name: z.string().nullable(),
  region_name: z.string().nullable(),
  description: z.string(),
  website: z.string().nullable(),
}

export const SliceDetail = z.object({
  ...sliceTexts,
  actual_weight: Decimal,
  target_weight: Decimal.nullish(),
  total_value: Decimal,
  /** The ETFs behind it, by portfolio id. */
  portfolios: z.record(
    z.string(),
    z.array(
      z.object({ id: Id, title: z.string(), actual_weight: Decimal, target_weight: Decimal.nullish() }),
    ),
  ),
})
export type SliceDetail = z.infer<typeof SliceDetail>

export const DraftSliceDetail = z.object({
  ...sliceTexts,
  current_target_weight: Decimal.optional(),
  target_weight: Decimal,
  securities: z.array(
    z.object({
      id: Id,
      title: z.string(),
      current_target_weight: Decimal.optional(),
      target_weight: Decimal,
    }),
  ),
})
export type DraftSliceDetail = z.infer<typeof DraftSliceDetail>

export const SharingData = z.object({
  title: z.string().nullable(),
  description: z.string(),
  referral_url: z.string(),
  securities: z.array(
    z.object({
      id: Id,
      title: z.string(),
      logo_uri: z.string(),
      ticker: z.string(),
      target_weight: Decimal,
      ter: Decimal,
      estimated_yield: Decimal.optional(),
      dividends_type: z.string(),
    }),
  ),
  regions: z.array(Slice),
  sectors: z.array(Slice),
  equities: z.array(Equity),
  equity_types: z.record(AssetClass, Decimal),
})
export type SharingData = z.infer<typeof SharingData>
