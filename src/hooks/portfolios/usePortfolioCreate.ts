import type { Portfolio, PortfolioType } from '@/api'
import { AnalyticService, NotificationService, session } from '@/services'
import {
  getPortfolio,
  getPortfolios,
  getPresetsByType,
  isQuickStartActive,
  QuestionnaireActions,
} from '@/store'
import { loadForPress } from '../io/loadForPress'
import { useAppStore } from '../io/useAppStore'
import { useQuestionnaireIO } from '../questionnaire/useQuestionnaireIO'
import type { PortfolioKind } from './findNewPortfolio'
import { findNewPortfolio, isOfKind, presetTypes } from './findNewPortfolio'
import { usePortfolioIO } from './usePortfolioIO'
import { usePortfolioMoneyIO } from './usePortfolioMoneyIO'
import { usePortfolioPropertiesIO } from './usePortfolioPropertiesIO'

/** The request for a new portfolio. A ready-made one is only requested after the client has agreed to its terms. */
const toRequest = ({ portfolioType, preset }: PortfolioKind) => {
  const { manageType } = portfolioType
  if (manageType === 'DIY') return { portfolioType }
  const withPresetType = { portfolioType: { ...portfolioType, presetType: presetTypes[manageType] } }
  return manageType === 'SELF_SELECTED'
    ? { ...withPresetType, preset, agreedWithSelfSelectedTerms: true }
    : withPresetType
}

/**
 * Begins and completes the opening of a portfolio. In between its state is "NEW", and the client's lists don't show
 * it.
 */
export const usePortfolioCreate = () => {
  const { dispatch, getState } = useAppStore()
  const { fetchPortfoliosIO, createPortfolioIO, updatePortfolioIO, completePortfolioIO, settleCompletionIO } =
    usePortfolioIO()
  const { fetchPortfolioOnboardingProgressIO } = usePortfolioPropertiesIO()
  const { getPortfolioQuickStartIO, updatePortfolioQuickStartIO } = usePortfolioMoneyIO()
  const { fetchQuestionsIO, deleteClientAnswersIO } = useQuestionnaireIO()

  /**
   * Loads the questions, and answers whether that has worked. Nothing is asked for the default preset, which may have
   * none. Deletes the current answers, which may be those for another portfolio.
   */
  const loadQuestions = async ({ manageType, regulatoryType, isDefaultPresetUsed }: PortfolioType) => {
    if (!isDefaultPresetUsed) {
      const portfolioType = { manageType, regulatoryType, presetType: 'GROWTH' } as const
      const { error } = await loadForPress((how) => fetchQuestionsIO({ portfolioType }, how))
      if (error) return false
    }
    dispatch(QuestionnaireActions.deleteClientAnswers())
    return true
  }

  /** Deletes the answers of an unfinished portfolio. Mixed with the new ones they would influence the risk level. */
  const forgetAnswers = async ({ id: portfolioId }: Portfolio) => {
    if ((await deleteClientAnswersIO({ portfolioId })).error) return null
    await updatePortfolioIO({ portfolioId, data: { initial_deposit: null } })
    return getPortfolio(getState(), portfolioId)
  }

  /** Deletes the name and the planned payment of an unfinished portfolio, which would otherwise show on the new one. */
  const forgetPlans = async ({ id: portfolioId, title }: Portfolio) => {
    const { result: quickStart } = await loadForPress((how) => getPortfolioQuickStartIO({ portfolioId }, how))
    if (quickStart && isQuickStartActive(quickStart))
      await updatePortfolioQuickStartIO({
        portfolioId,
        quickstart: {
          amount: null,
          frequency: null,
          start_day_week: null,
          day_of_month: null,
          status: 'FINISHED',
        },
      })
    if (title) await updatePortfolioIO({ portfolioId, data: { title: null } })
    return getPortfolio(getState(), portfolioId)
  }

  /**
   * Whether this may be the second try for a portfolio whose creation seemed to fail. If it was created after all, a
   * toast says so and no second one is opened; the next press opens another.
   */
  const mayRepeatEarlier = async (kind: PortfolioKind) => {
    const { result: earlier, error } = await settleCompletionIO()
    if (error) return true
    if (!earlier || earlier.isLongAgo || !isOfKind(earlier.result, kind)) return false
    NotificationService.showInfo('Your earlier portfolio has been created, so we have not opened another')
    return true
  }

  /**
   * The portfolio that an earlier journey has left unfinished, else a new one. Null after a failure, which a toast
   * has explained.
   */
  const getNewPortfolio = async (kind: PortfolioKind): Promise<Portfolio | null> => {
    const isSignedOut = session.watch()
    if (await mayRepeatEarlier(kind)) return null
    const isManaged = kind.portfolioType.manageType === 'MANAGED'
    const findUnfinished = () => findNewPortfolio(getPortfolios(getState()), kind)
    const [canBegin, reload] = await Promise.all([
      !isManaged || loadQuestions(kind.portfolioType),
      // The unfinished one may have been completed on another device, and must not be filled anew then.
      findUnfinished() && loadForPress(fetchPortfoliosIO),
    ])
    if (!canBegin || reload?.error || isSignedOut()) return null
    const unfinished = findUnfinished()
    if (unfinished) return isManaged ? forgetAnswers(unfinished) : forgetPlans(unfinished)

    const { result: portfolio } = await createPortfolioIO(toRequest(kind))
    if (!portfolio) return null
    fetchPortfolioOnboardingProgressIO({ portfolioId: portfolio.id })
    return portfolio
  }

  /** Answers whether the portfolio is complete now. */
  const completePortfolio = async (portfolio: Portfolio | null) => {
    if (!portfolio) return false
    const { id: portfolioId, manage_type, regulatory_type, preset_type, preset } = portfolio
    const { error } = await completePortfolioIO({ portfolioId })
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
