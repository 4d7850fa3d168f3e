import { addMonths } from 'date-fns/addMonths'
import { differenceInBusinessDays } from 'date-fns/differenceInBusinessDays'
import { startOfDay } from 'date-fns/startOfDay'
import type { Portfolio, Preset, QuickStart } from '@/api'
import { compare } from '@/services'

export type MaybePortfolio = Portfolio | null | undefined

const supportedManageTypes = ['MANAGED', 'DIY', 'CASH']
const supportedWrappers = ['GIA', 'ISA', 'SIPP']
const visibleStates = ['APPROVED', 'COMPLETED', 'CLOSING']

/** A portfolio stays locked while the change of its allocation is carried out. */
const LOCK_BUSINESS_DAYS = 2
const REVIEW_MONTHS = 18

export const isGIA = (portfolio: MaybePortfolio) => portfolio?.regulatory_type === 'GIA'
export const isISA = (portfolio: MaybePortfolio) => portfolio?.regulatory_type === 'ISA'
export const isSIPP = (portfolio: MaybePortfolio) => portfolio?.regulatory_type === 'SIPP'

export const isManaged = (portfolio: MaybePortfolio) => portfolio?.manage_type === 'MANAGED'
export const isDIY = (portfolio: MaybePortfolio) => portfolio?.manage_type === 'DIY'
export const isCash = (portfolio: MaybePortfolio) => portfolio?.manage_type === 'CASH'
/** A ready-made one. */
export const isSelfSelected = (portfolio: MaybePortfolio) => portfolio?.manage_type === 'SELF_SELECTED'

/** We invest it by a preset: one that we chose, or a ready-made one that the client picked. */
export const hasPreset = (portfolio: MaybePortfolio) => isManaged(portfolio) || isSelfSelected(portfolio)

export const isNew = (portfolio: MaybePortfolio) => portfolio?.state === 'NEW'
export const isClosed = (portfolio: MaybePortfolio) => portfolio?.state === 'CLOSED'

/** Whether a transfer from another provider may arrive there. */
export const canReceiveTransfer = (portfolio: MaybePortfolio) =>
  portfolio?.state === 'APPROVED' || portfolio?.state === 'COMPLETED'

/** Kinds that a later version of the platform adds stay out of sight. */
export const isSupported = (portfolio: MaybePortfolio) =>
  !!portfolio &&
  supportedManageTypes.includes(portfolio.manage_type) &&
  supportedWrappers.includes(portfolio.regulatory_type)

/** As `isSupported`, for when ready-made portfolios are offered too. */
export const isSupportedPortfolioMarketplace = (portfolio: MaybePortfolio) =>
  isSupported(portfolio) ||
  (!!portfolio && isSelfSelected(portfolio) && supportedWrappers.includes(portfolio.regulatory_type))

export const isHidden = (portfolio: MaybePortfolio) => portfolio?.display?.is_hidden === true

export const isVisible = (portfolio: MaybePortfolio) =>
  !!portfolio && !isHidden(portfolio) && visibleStates.includes(portfolio.state)

export const isActive = (portfolio: MaybePortfolio) =>
  !!portfolio && (!!portfolio.first_topup || compare(portfolio.current_balance, 0) > 0)

/** Whether a change of its allocation is still being carried out. */
export const isLock = (portfolio: MaybePortfolio) =>
  !!portfolio?.preset_modified &&
  !isNew(portfolio) &&
  !!portfolio.first_topup &&
  differenceInBusinessDays(new Date(), portfolio.preset_modified) <= LOCK_BUSINESS_DAYS

/** Whether the client should look over the answers behind the portfolio again. */
export const isYearlyReviewTime = (portfolio: MaybePortfolio) =>
  !!portfolio?.data_confirmed && addMonths(startOfDay(portfolio.data_confirmed), REVIEW_MONTHS) <= new Date()

/** Whether the portfolio's preset is none of those. */
export const hasZeroPreset = (portfolio: MaybePortfolio, presets: Preset[]) =>
  !presets.some((preset) => preset.id === portfolio?.preset)

export const isQuickStartActive = (quickStart: Partial<Pick<QuickStart, 'status'>>) =>
  quickStart.status === 'ACTIVE'

/** A one-off payment. */
export const isLumpSum = (quickStart: Partial<Pick<QuickStart, 'frequency'>>) => !quickStart.frequency

/** Whether the client is still asked for a lump sum that has arrived: it was planned for a portfolio without money. */
export const isLumpSumPaid = (
  quickStart: Partial<Pick<QuickStart, 'frequency' | 'status'>>,
  portfolio: MaybePortfolio,
) => isQuickStartActive(quickStart) && isLumpSum(quickStart) && Boolean(portfolio?.first_topup)
