import { z } from 'zod'
import { Day, Decimal, Id, Stats, Time } from './common'

export const TokenAnswer = z.object({
  access_token: z.string(),
  refresh_token: z.string(),
  scope: z.string(),
})
export type TokenAnswer = z.infer<typeof TokenAnswer>

export const ClientState = z.enum(['NEW', 'NOT_COMPLETED', 'COMPLETED', 'APPROVED', 'CLOSING', 'CLOSED'])
export type ClientState = z.infer<typeof ClientState>

export const ISATransferPrefill = z.object({
  isa_transfer: Id.nullable(),
  transfer_current_year: z.enum(['YES', 'NO']),
  transfer_previous_years: z.enum(['NO', 'ALL', 'PART']),
  previous_years_amount: Decimal.nullable(),
  isa_account: z.string(),
  isa_provider_name: z.string().nullable(),
  isa_provider_id: Id.nullable(),
})
export type ISATransferPrefill = z.infer<typeof ISATransferPrefill>

export const Client = z.object({
  id: Id,
  email: z.string().nullable(),
  phone: z.string().nullable(),
  type: z.enum(['INDIVIDUAL', 'SME']),
  reference: z.string().nullable(),
  state: ClientState,
  /** Absent counts as off. */
  tfa: z.enum(['DISABLED', 'ENABLED']).optional(),
  agreed_with_terms: z.number(),
  agreed_with_risk_disclosure: z.number(),
  agreed_with_privacy_policy: z.number(),
  should_sign_isa_declaration: z.boolean(),
  /** Null until signed. */
  agreed_with_sipp_declaration: Time.nullable(),
  wealth_source: z.string().nullable(),
  other_wealth_source: z.string().nullable(),
  employment_status: z.string().nullable(),
  third_party_notification_email: z.string().nullable(),
  third_party_notification_email_enabled_date: Day.nullable(),
  avatar: z.string().nullable(),
  /** The impact page of each year. */
  impact: z.record(z.string(), z.string()),
  isa_transfer_prefilled_data: z.union([ISATransferPrefill, z.object({}).strict()]),
})
export type Client = z.infer<typeof Client>

export const ClientStats = z.object({
  current_balance: Decimal.nullish(),
  periods: Stats.nullish(),
})
export type ClientStats = z.infer<typeof ClientStats>

export const Allowance = z.object({
  total_allowance: Decimal,
  remaining_allowance: Decimal,
  topups_contribution: Decimal,
  rebates_contribution: Decimal,
})
export type Allowance = z.infer<typeof Allowance>

export const Allowances = z.object({ isa: Allowance, sipp: Allowance })
export type Allowances = z.infer<typeof Allowances>

export const ClientAddress = z.object({
  id: Id,
  street: z.string(),
  street2: z.string(),
  city: z.string(),
  postcode: z.string(),
  country: Id,
  months_at_address: z.number(),
  is_current: z.boolean(),
})
export type ClientAddress = z.infer<typeof ClientAddress>

export const Contact = z.object({
  id: Id,
  role: z.enum(['OWNER', 'DIRECTOR', 'SHAREHOLDER']),
  has_significant_control: z.boolean(),
  first_name: z.string(),
  middle_name: z.string(),
  last_name: z.string(),
  birthday: Day,
  gender: z.string(),
  age: z.number(),
  email: z.string(),
  email_verified: z.boolean(),
  phone: z.string().nullable(),
  phone_verified: z.boolean(),
  country_of_tax_residence: Id.nullable(),
  nationalities: z.array(Id),
  national_insurance_number: z.string().nullable(),
  national_client_identifier: z.string().nullable(),
  passport_number: z.string().nullable(),
  /** The current one first. */
  addresses: z.array(ClientAddress),
  document_selfie_filled: z.boolean(),
  document_passport_filled: z.boolean(),
  document_bill_filled: z.boolean(),
})
export type Contact = z.infer<typeof Contact>

export const Company = z.object({
  name: z.string(),
  uk_number: z.string(),
  lei_number: z.string(),
  business_types: z.array(z.object({ title: z.string() })),
  addresses: z.array(ClientAddress),
})
export type Company = z.infer<typeof Company>

export const SignificantControl = z.object({ name: z.string(), addresses: z.array(ClientAddress) })
export type SignificantControl = z.infer<typeof SignificantControl>

/** A login on another device that this client is asked to allow. */
export const LoginRequest = z.object({
  token: z.string(),
  action: z.enum(['LOGIN', 'ENABLE_2FA']),
  device_type: z.string(),
  ip: z.string(),
  location: z.string(),
})
export type LoginRequest = z.infer<typeof LoginRequest>

export const Bonus = z.object({ id: Id, amount: Decimal })
export type Bonus = z.infer<typeof Bonus>

export const MarketingReview = z.object({
  last_seen: Time.nullable(),
  left_review: z.boolean(),
  review_type: z.enum(['TRUSTPILOT', 'ZENDESK']).nullable(),
  trustpilot_link: z.string(),
  zendesk_link: z.string(),
})
export type MarketingReview = z.infer<typeof MarketingReview>

/** The answer to a sign-up. */
export const NewClient = TokenAnswer.extend({ id: Id })
export type NewClient = z.infer<typeof NewClient>

/** Without a status, or with another one, no code can be entered. */
export const PromocodeStatus = z.object({ status: z.enum(['AVAILABLE', 'APPLIED']).nullish() })
export type PromocodeStatus = z.infer<typeof PromocodeStatus>

/** What a promo code may bring, in pounds. */
export const PromocodeBonus = z.object({ bonus: z.object({ min: Decimal, max: Decimal }) })
export type PromocodeBonus = z.infer<typeof PromocodeBonus>

/** An identity, document or bank check. */
export const Check = z.object({
  /** "complete", or another word while it goes on. */
  status: z.string(),
  result: z.enum(['pass', 'fail']).nullable(),
})
export type Check = z.infer<typeof Check>

export const Referral = z.object({ link: z.string() })
export type Referral = z.infer<typeof Referral>
