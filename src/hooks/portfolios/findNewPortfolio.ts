import type { Portfolio, PortfolioType } from '@/api'
import { isNew } from '@/store'

export interface PortfolioKind {
  portfolioType: PortfolioType
  /** Of a ready-made portfolio. */
  preset?: number
}

export const presetTypes: Partial<Record<PortfolioType['manageType'], Portfolio['preset_type']>> = {
  DIY: null,
  MANAGED: 'GROWTH',
  SELF_SELECTED: 'SELF_SELECTED',
}

export const isOfKind = (portfolio: Portfolio, { portfolioType, preset }: PortfolioKind) => {
  const { manageType, regulatoryType, isDefaultPresetUsed = false } = portfolioType
  return (
    portfolio.manage_type === manageType &&
    portfolio.regulatory_type === regulatoryType &&
    (portfolio.preset_type ?? null) === presetTypes[manageType] &&
    portfolio.is_default_preset_used === isDefaultPresetUsed &&
    (manageType !== 'SELF_SELECTED' || portfolio.preset === preset)
  )
}

/** One of this kind that was opened and never completed. */
export const findNewPortfolio = (portfolios: Portfolio[], kind: PortfolioKind) =>
  portfolios.find((portfolio) => isNew(portfolio) && isOfKind(portfolio, kind))
