import type { Portfolio } from '@/api'
import { AnalyticService, session } from '@/services'
import { getPortfolios, getPresetsByType, isNew } from '@/store'
import { useAppStore } from '../io/useAppStore'
import type { PortfolioKind } from './findNewPortfolio'
import { findNewPortfolio, presetTypes } from './findNewPortfolio'
import { usePortfolioIO } from './usePortfolioIO'
import { usePortfolioPropertiesIO } from './usePortfolioPropertiesIO'

/** A ready-made portfolio is asked for only after its terms were agreed. */
const toRequest = ({ portfolioType, preset }: PortfolioKind) => {
  const { manageType } = portfolioType
  if (manageType === 'DIY') return { portfolioType }
  const withPresetType = { portfolioType: { ...portfolioType, presetType: presetTypes[manageType] } }
  return manageType === 'SELF_SELECTED'
    ? { ...withPresetType, preset, agreedWithSelfSelectedTerms: true }
    : withPresetType
}

/** The two ends of opening a portfolio. Between them it is NEW, and the client's lists don't show it. */
export const usePortfolioCreate = () => {
  const { getState } = useAppStore()
  const { fetchPortfoliosIO, createPortfolioIO, updatePortfolioIO } = usePortfolioIO()
  const { fetchPortfolioOnboardingProgressIO } = usePortfolioPropertiesIO()

  /** The one that an earlier journey has left unfinished, else a fresh one. After null a toast has told why. */
  const getNewPortfolio = async (kind: PortfolioKind): Promise<Portfolio | null> => {
    const isSignedOut = session.watch()
    const findUnfinished = () => findNewPortfolio(getPortfolios(getState()), kind)
    // It may have been completed on another device, and must not be filled anew then.
    if (findUnfinished()) await fetchPortfoliosIO()
    if (isSignedOut()) return null
    const unfinished = findUnfinished()
    if (unfinished) return unfinished

    const { result: portfolio } = await createPortfolioIO(toRequest(kind))
    if (!portfolio) return null
    fetchPortfolioOnboardingProgressIO({ portfolioId: portfolio.id })
    return portfolio
  }

  /** Answers whether the portfolio is complete now. */
  const completePortfolio = async (portfolio: Portfolio | null) => {
    if (!portfolio) return false
    const { id: portfolioId, manage_type, regulatory_type, preset_type, preset } = portfolio
    const { error } = await updatePortfolioIO({
      portfolioId,
      data: { completed: true },
      isMade: (loaded) => !isNew(loaded),
    })
    if (error) return false
    const presets = getPresetsByType(getState(), preset_type ?? 'GROWTH')
    AnalyticService.trackEvent('portfolio_created', {
      manage_type,
      regulatory_type,
      preset_type,
      preset_selected: presets.findIndex(({ id }) => id === preset),
    })
    return true
  }

  return { getNewPortfolio, completePortfolio }
}
