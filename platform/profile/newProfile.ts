import type { Client } from '../../src/api/records/client'
import type { World } from '../world'
import type { AccountProfile } from './state'

/** What a client starts with who has just signed up. */
export const newProfile = (
  { origin }: Pick<World, 'origin'>,
  { reference }: Pick<Client, 'reference'>,
): AccountProfile => ({
  isEmailVerified: false,
  wrongPasswords: 0,
  mustSetUpFactor: false,
  isSetUpMailed: false,
  factors: [],
  phrase: null,
  offeredPhrases: [],
  sentCode: null,
  hints: { dashboard: false, edit_weights: false },
  notifications: { PROMO: false, NEWS: true },
  review: {
    last_seen: null,
    left_review: false,
    review_type: null,
    trustpilot_link: `${origin}/reviews/trustpilot/`,
    zendesk_link: `${origin}/reviews/help-desk/`,
  },
  referralLink: `${origin}/invite/${reference}/`,
  promocodeApplied: false,
  bonuses: [],
  company: null,
  significantControl: [],
  checksAsked: {},
  sdkTokens: new Map(),
  answers: [],
  closedPanels: [],
  ownPanels: [],
  reports: [],
  recentlyViewed: [],
  overrides: {
    flags: {},
    panels: {},
    checks: {},
    photoFault: null,
    afterRegistration: 'APPROVED',
    secondFactors: null,
    loginScope: null,
    push: null,
    loginRequest: null,
  },
})

/** The record of a client who has just signed up. */
export const newClient = (id: number, email: string): Client => ({
  id,
  email,
  phone: null,
  type: 'INDIVIDUAL',
  reference: `C-${1000 + id}`,
  state: 'NEW',
  tfa: 'DISABLED',
  agreed_with_terms: 0,
  agreed_with_risk_disclosure: 0,
  agreed_with_privacy_policy: 0,
  should_sign_isa_declaration: true,
  agreed_with_sipp_declaration: null,
  wealth_source: null,
  other_wealth_source: null,
  employment_status: null,
  third_party_notification_email: null,
  third_party_notification_email_enabled_date: null,
  avatar: null,
  impact: {},
  isa_transfer_prefilled_data: {},
})
