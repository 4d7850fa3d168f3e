import type { Portfolio, Wrapper } from '@/api'
import { compare } from '@/services'
import { getClient } from '../client/selectors'
import { createAppSelector, getOptionalId, getString } from '../createAppSelector'
import { getFeature } from '../features/selectors'
import { hasLoaded } from '../loaded/selectors'
import type { RootState } from '../types'
import { findPortfolioTitle, getPortfolioLabel } from './labels'
import {
  isCash,
  isDIY,
  isGIA,
  isISA,
  isManaged,
  isSIPP,
  isSupported,
  isSupportedPortfolioMarketplace,
  isVisible,
} from './predicates'

const getItems = (state: RootState) => state.portfolio.items
export const getPresets = (state: RootState) => state.portfolio.presets

/** All that the app knows how to handle, hidden and new ones included. */
export const getPortfolios = createAppSelector(
  [getItems, (state) => Boolean(getFeature(state, 'portfolio-marketplace'))],
  (portfolios, hasMarketplace) =>
    portfolios.filter(hasMarketplace ? isSupportedPortfolioMarketplace : isSupported),
)

export const getVisiblePortfolios = createAppSelector([getPortfolios], (portfolios) =>
  portfolios.filter(isVisible),
)

const selectVisible = (matches: (portfolio: Portfolio) => boolean) =>
  createAppSelector([getVisiblePortfolios], (portfolios) => portfolios.filter(matches))

export const getManagedPortfolios = selectVisible(
  (portfolio) => isManaged(portfolio) && !portfolio.is_default_preset_used,
)
export const getDIYPortfolios = selectVisible(isDIY)
export const getDIYISAPortfolios = selectVisible((portfolio) => isDIY(portfolio) && isISA(portfolio))
export const getISAPortfolios = selectVisible(isISA)
export const getSIPPPortfolios = selectVisible(isSIPP)
export const getGIAPortfolios = selectVisible(isGIA)
/** All that can hold ETFs. */
export const getETFPortfolios = selectVisible((portfolio) => !isCash(portfolio))

/** Finds hidden and new ones, too. */
export const getPortfolio = (state: RootState, id?: number) =>
  getPortfolios(state).find((portfolio) => portfolio.id === id) ?? null

/** Whether the client has it, but only a later app knows how to handle its kind. */
export const isUnsupportedPortfolio = (state: RootState, id?: number) =>
  getItems(state).some((portfolio) => portfolio.id === id) && !getPortfolio(state, id)

/** What a transfer must name to arrive in a portfolio, of whatever kind. */
export const getPaymentReference = (state: RootState, id: number) =>
  getItems(state).find((portfolio) => portfolio.id === id)?.reference

export const getPortfolioTitle = createAppSelector(
  [
    getItems,
    (state) => (hasLoaded(state, 'portfolio/presets') ? getPresets(state) : undefined),
    getOptionalId,
  ],
  findPortfolioTitle,
)

/**
 * The name of a portfolio that money comes from or goes to. Cash is called by its label; a business's cash has none,
 * so it is called by its title.
 */
export const getPortfolioName = (state: RootState, id: number) => {
  const portfolio = getPortfolio(state, id)
  return (isCash(portfolio) && getPortfolioLabel(portfolio, getClient(state))) || getPortfolioTitle(state, id)
}

/** The order until the client arranges the wrappers. */
const defaultOrder: Wrapper[] = ['ISA', 'GIA', 'SIPP']

/** The wrappers that the client has, in the order of the dashboard. */
export const getRegulatoryTypesPositions = createAppSelector([getPortfolios], (portfolios): Wrapper[] => {
  const places = new Map(
    portfolios.map(({ regulatory_type, display }) => [regulatory_type, display?.regulatory_type_position]),
  )
  const present = defaultOrder.filter((wrapper) => places.has(wrapper))
  const isArranged = portfolios.every(({ display }) => display?.regulatory_type_position != null)
  return isArranged
    ? present.sort((first, second) => compare(places.get(first), places.get(second)))
    : present
})

export const getPreset = (state: RootState, id?: number | null) =>
  getPresets(state).find((preset) => preset.id === id) ?? null

export const getPresetsByType = createAppSelector([getPresets, getString], (presets, type) =>
  presets.filter((preset) => preset.type === type),
)
