import type { Portfolio, Preset } from '@/api'
import type { Theme } from '@/theme'
import type { AnyClient } from '../client/predicates'
import { isClientBusiness } from '../client/predicates'
import type { MaybePortfolio } from './predicates'
import { isCash, isDIY, isISA, isSelfSelected, isSIPP } from './predicates'

/** What a questionnaire is asked for. */
export const getPortfolioType = (portfolio: Portfolio) => ({
  manageType: portfolio.manage_type,
  regulatoryType: portfolio.regulatory_type,
  presetType: portfolio.preset_type,
})

export const getPortfolioTypeTile = (portfolio: MaybePortfolio, client?: AnyClient) => {
  if (isISA(portfolio)) return isCash(portfolio) ? 'Stocks & Shares ISA' : 'ISA'
  if (isSIPP(portfolio)) return 'Personal Pension'
  return isClientBusiness(client) ? 'Business' : 'General'
}

const getCashLabel = (portfolio: MaybePortfolio) => {
  if (isISA(portfolio)) return 'Stocks & Shares ISA cash'
  return isSIPP(portfolio) ? 'Personal Pension cash' : 'General cash'
}

/** Who looks after the portfolio, as shown under its title; null where nothing is shown. */
export const getPortfolioLabel = (
  portfolio: MaybePortfolio,
  client?: AnyClient,
  isShort = false,
): string | null => {
  if (isCash(portfolio)) return isClientBusiness(client) ? null : getCashLabel(portfolio)
  if (isDIY(portfolio)) return 'Self-managed'
  // The last three words stay on one line.
  if (isSelfSelected(portfolio)) return 'Picked by you, managed\u00A0by\u00A0BV'
  if (portfolio?.is_default_preset_used) return 'Retirement Portfolio by BV'
  return isShort ? 'Managed by BV' : 'Managed by Brimvale'
}

const colorNames = {
  MANAGED: 'managedPortfolio',
  DIY: 'diyPortfolio',
  CASH: 'cashPortfolio',
  SELF_SELECTED: 'selfSelectedPortfolio',
} as const

export const getPortfolioColor = (portfolio: MaybePortfolio, theme: Theme): string | undefined =>
  portfolio ? theme.colors[colorNames[portfolio.manage_type]] : undefined

/** The client's own title or, without one, what the portfolio holds. No presets: they have never loaded. */
export const findPortfolioTitle = (portfolios: Portfolio[], presets: Preset[] | undefined, id?: number) => {
  const portfolio = portfolios.find((candidate) => candidate.id === id)
  if (!portfolio) return 'Portfolio'
  if (portfolio.title) return portfolio.title
  if (isDIY(portfolio)) return 'DIY'
  if (!presets) return 'Portfolio'
  return presets.find((preset) => preset.id === portfolio.preset)?.title ?? 'Inactive portfolio'
}

/** The line under a portfolio's title where one is chosen: "Self-managed, ISA". */
export const describePortfolioKind = (portfolio: MaybePortfolio, client?: AnyClient) => {
  const tile = getPortfolioTypeTile(portfolio, client)
  return isCash(portfolio) ? tile : `${getPortfolioLabel(portfolio, client)}, ${tile}`
}
