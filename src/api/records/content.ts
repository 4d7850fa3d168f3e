import { z } from 'zod'
import { Day, Id, Picture, Time } from './common'

export const PanelAction = z.object({
  type: z.enum(['URL', 'LINK']),
  link: z.string(),
  params: z.record(z.string(), z.union([z.string(), z.number()])),
})
export type PanelAction = z.infer<typeof PanelAction>

export const NotificationPanel = z.object({
  code: z.string(),
  type: z.enum(['WARNING', 'NOTICE', 'AWAITING', 'PROMO', 'ISA_TRANSFER_PANEL', 'TFA_SETUP_DEADLINE']),
  title: z.object({ content: z.string() }),
  body: z
    .object({
      /** "Please ${verify} it": the variables stand in braces. */
      content: z.string(),
      image: z.string().nullable(),
      variables: z.record(z.string(), PanelAction.extend({ label: z.string() })),
    })
    .nullable(),
  action: PanelAction.nullable(),
  disabled: z.boolean(),
  scope: z.object({
    type: z.enum(['CLIENT', 'PORTFOLIO']),
    params: z.object({ portfolio_id: Id.optional() }),
  }),
})
export type NotificationPanel = z.infer<typeof NotificationPanel>

export const NotificationSetting = z.object({ type: z.enum(['PROMO', 'NEWS']), enabled: z.boolean() })
export type NotificationSetting = z.infer<typeof NotificationSetting>

export const ReportFormat = z.enum(['PDF', 'CSV'])
export type ReportFormat = z.infer<typeof ReportFormat>

export const Report = z.object({
  title: z.string(),
  url: z.string().nullable(),
  is_generated: z.boolean(),
  format: ReportFormat,
  modified: Time,
  type: z.string(),
  type_title: z.string(),
  year: z.number(),
  date_from: Day,
  date_to: Day,
})
export type Report = z.infer<typeof Report>

export const ReportType = z.object({
  type: z.string(),
  name: z.string(),
  formats: z.array(ReportFormat),
  is_one_portfolio_allowed: z.boolean(),
})
export type ReportType = z.infer<typeof ReportType>

/** An entry of a dictionary list. */
export const Named = z.object({ id: z.string(), name: z.string() })
export type Named = z.infer<typeof Named>

export const Country = z.object({ country_id: Id, country: z.string() })
export type Country = z.infer<typeof Country>

export const Options = z.object({
  countries: z.array(Country),
  genders: z.array(Named),
  employment_statuses: z.array(Named),
  wealth_sources: z.array(Named),
  versions: z.object({ terms: z.string(), risk_disclosure: z.string(), privacy_policy: z.string() }),
  active_promos: z.array(z.string()),
  initial_deposit_min: z.number(),
})
export type Options = z.infer<typeof Options>

export const Story = z.object({
  id: Id,
  text: z.string(),
  group: z.string(),
  order: z.number(),
  image: Picture,
  wideImage: Picture.nullable(),
  steps: z.array(
    z.object({
      header: z.string(),
      text: z.string(),
      image: Picture,
      backgroundImage: Picture,
      bottomImage: Picture,
      actionButtonText: z.string().nullable(),
      actionButtonUrl: z.string().nullable(),
    }),
  ),
})
export type Story = z.infer<typeof Story>

export const TransferProvider = z.object({
  id: Id,
  name: z.string(),
  regexp: z.string().nullable(),
  error_message: z.string().nullable(),
  logo: z.string().nullable(),
  regulatory_type: z.enum(['ISA', 'SIPP']),
  signature_type: z.enum(['WET', 'WET_PARTIAL', 'Electronic', 'DIGITAL_PARTIAL']).nullable(),
})
export type TransferProvider = z.infer<typeof TransferProvider>

/** A report in its older shape. */
export const ClientDocument = z.object({
  title: z.string(),
  type: z.string(),
  url: z.string().nullable(),
  modified: Time,
  format: ReportFormat,
  year: z.number(),
})
export type ClientDocument = z.infer<typeof ClientDocument>

export const OnboardingText = z.object({ title: z.string(), text: z.string() })
export type OnboardingText = z.infer<typeof OnboardingText>

/** Referral bonuses, as texts to show: "£50". */
export const ReferralBonuses = z.object({
  referFriendOrBusinessBonusMin: z.string().optional(),
  referFriendOrBusinessBonusMax: z.string().optional(),
  referIsaOrGeneralBonusMin: z.string().optional(),
  referIsaOrGeneralBonusMax: z.string().optional(),
})
export type ReferralBonuses = z.infer<typeof ReferralBonuses>

export const HelpCentreArticle = z.object({ id: Id, title: z.string(), html_url: z.string() })
export type HelpCentreArticle = z.infer<typeof HelpCentreArticle>
