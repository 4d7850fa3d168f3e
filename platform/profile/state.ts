import type {
  Bonus,
  Company,
  LoginRequest,
  MarketingReview,
  SignificantControl,
} from '../../src/api/records/client'
import type { Id } from '../../src/api/records/common'
import type { NotificationPanel, NotificationSetting, Report } from '../../src/api/records/content'
import type { ClientAnswer } from '../../src/api/records/portfolio'
import type { RecoveryPhrase, SecondFactor } from '../../src/api/records/twoFactor'

type CheckOutcome = 'pass' | 'fail' | 'never'
export type CheckKind = 'identity' | 'documents' | 'bank'

/** The last code sent by SMS, and what its entry will confirm. */
export interface SentCode {
  purpose: 'LOGIN' | 'SETUP' | 'PHONE'
  phone: string
  wrongKeys: number
}

/** A report and the choice it was made from. */
export interface StoredReport {
  report: Report
  portfolioIds: Id[] | null
}

/** What a test has set for this client. Absent or null: the platform's own rules. */
interface ProfileOverrides {
  flags: Record<string, boolean>
  panels: Record<string, NotificationPanel | null>
  checks: Partial<Record<CheckKind, CheckOutcome>>
  /** Fault that the next identity photo is refused for. */
  photoFault: string | null
  afterRegistration: 'APPROVED' | 'COMPLETED'
  secondFactors: string[] | null
  loginScope: string | null
  push: 'WAITING' | 'ALLOWED' | 'DENIED' | null
  loginRequest: LoginRequest | null
}

/** What the platform keeps of a client beside the record: access, settings, documents, answers. */
export interface AccountProfile {
  /** Before the registration, when there is no owner yet to note it with. */
  isEmailVerified: boolean
  /** In a row. From the tenth on, a password alone no longer does. */
  wrongPasswords: number
  /** Told to set up a second factor before going on. */
  mustSetUpFactor: boolean
  /** Asked for the mail with the set-up link. */
  isSetUpMailed: boolean
  factors: SecondFactor[]
  /** The valid recovery phrase. */
  phrase: RecoveryPhrase | null
  /** All phrases handed out; one becomes valid once confirmed. */
  offeredPhrases: RecoveryPhrase[]
  sentCode: SentCode | null

  hints: Record<string, boolean>
  notifications: Record<NotificationSetting['type'], boolean>
  review: MarketingReview
  referralLink: string
  promocodeApplied: boolean
  bonuses: Bonus[]
  company: Company | null
  significantControl: SignificantControl[]

  /** How often each check was asked for since it began: 'identity', 'documents' or 'bank' and the id. */
  checksAsked: Record<string, number>
  /** Tokens for the identity-document service, and when each ends (ms). */
  sdkTokens: Map<string, number>
  answers: ClientAnswer[]
  closedPanels: string[]
  reports: StoredReport[]
  /** Latest first. */
  recentlyViewed: Id[]
  /** Codes of the panels that only this client gets. */
  ownPanels: string[]

  overrides: ProfileOverrides
}
