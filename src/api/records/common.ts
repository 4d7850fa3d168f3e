import { z } from 'zod'

// Each record of the platform is described once, here. The local platform checks its answers with the
// schemas; the app imports the types only, so that no schema reaches a phone.

export const Id = z.number().int()
export type Id = z.infer<typeof Id>

/**
 * A decimal text such as "250.00"; percentages are already times 100. The platform may also send a number, which the
 * local one never does.
 */
export const Decimal: z.ZodType<string | number> = z.string().regex(/^-?\d+(\.\d+)?$/)
export type Decimal = z.infer<typeof Decimal>

/** A calendar day, yyyy-MM-dd. */
export const Day = z.string().regex(/^\d{4}-\d{2}-\d{2}$/)
export type Day = z.infer<typeof Day>

/** A moment, ISO 8601 in UTC. */
export const Time = z.string().regex(/^\d{4}-\d{2}-\d{2}T[\d:.]+Z$/)
export type Time = z.infer<typeof Time>

export const Period = z.enum(['week', 'month', 'six_months', 'year', 'max'])
export type Period = z.infer<typeof Period>

export const Wrapper = z.enum(['GIA', 'ISA', 'SIPP'])
export type Wrapper = z.infer<typeof Wrapper>

export const Manage = z.enum(['MANAGED', 'DIY', 'CASH', 'SELF_SELECTED'])
export type Manage = z.infer<typeof Manage>

export const Frequency = z.enum(['WEEKLY', 'FORTNIGHT', 'MONTHLY'])
export type Frequency = z.infer<typeof Frequency>

export const AssetClass = z.enum(['STOCK', 'BOND', 'ALTERNATIVE'])
export type AssetClass = z.infer<typeof AssetClass>

/** What a period lacks counts as 0. */
export const Stats = z.partialRecord(
  Period,
  z.object({ return_money: Decimal.nullish(), return_percent: Decimal.nullish() }).nullish(),
)
export type Stats = z.infer<typeof Stats>

export const Picture = z.object({ url: z.string() })
export type Picture = z.infer<typeof Picture>
