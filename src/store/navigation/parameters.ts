import type { Decimal, DirectDebitFields, Manage, SecurityFilters, Wrapper } from '@/api'
import type { MadeISATransfer } from '@/hooks'
import type { FlowEntry, FlowName, RestrictionType } from '@/services'

/** What a journey and its screens share. Null clears a choice. Amounts are decimal texts, as they are sent. */
export interface FlowParameters {
  portfolioId?: number
  /** Started when this journey is complete. */
  nextFlow?: FlowRequest
  /** "sipp" when a registration was started for a pension. */
  from?: 'sipp'
  skipIntro?: boolean
  /** The client has agreed to offers while signing up; the platform may not know it yet. */
  isPromoAgreed?: boolean
  /** Where the journey returns to. */
  startScreen?: 'DashboardScreen' | 'PersonalInfoScreen' | 'PhoneScreen'
  cancelScreen?: 'DashboardScreen' | 'ETFRangeScreen' | 'PortfolioScreen'
  regulatoryType?: Wrapper
  manageType?: Manage
  presetId?: number | null
  presetRecommendedId?: number | null
  securityId?: number | null
  collectionId?: number | null
  /** The search of the ETF range, kept here also while no journey runs. */
  searchQuery?: string
  searchFilters?: SecurityFilters
  credit?: Decimal
  debit?: Decimal
  amount?: Decimal
  monthlyDepositFromPortfolio?: Decimal
  monthlyDepositFromUser?: Decimal
  accountId?: number
  paymentId?: number
  transactionId?: number
  orderId?: number
  subscription?: DirectDebitFields
  type?: 'SELL'
  restrictionType?: RestrictionType
  /** The order is a sale, with which the platform switches AutoInvest off. */
  endsAutoInvest?: boolean
  status?: 'SUCCESS' | 'FAILED'
  errorMessage?: string
  isExecuting?: boolean
  isTradingWindowTime?: boolean
  isDefaultPresetUsed?: boolean
  authUri?: string
  phone?: string
  /** The code for this phone couldn't be sent, or the answer was lost. */
  isCodeUnsent?: boolean
  recoveryMethod?: 'SMS' | 'RECOVERY_CODE'
  twoFactorState?: string
  /** Whether two-factor authentication was off until the set-up link switched it on. */
  wasTwoFactorOff?: boolean
  /** The answer to the request for an ISA transfer. */
  transferISA?: MadeISATransfer
}

/** Starts a journey. With a screen it begins there, as if that screen had reported the event. */
export type FlowRequest = { flowName: FlowName; parameters?: FlowParameters } & FlowEntry
