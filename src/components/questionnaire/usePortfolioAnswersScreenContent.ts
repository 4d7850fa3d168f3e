import type { Load } from '@/hooks'
import {
  checkQuestionnaireUpdated,
  getQuestionnaireType,
  useAppSelector,
  useFocusFetch,
  useIsDataFetched,
  useQuestionnaire,
  useRefreshFetch,
} from '@/hooks'
import {
  arePortfolioAnswersLoaded,
  getAnswersKey,
  getClient,
  getClientAnswersByPortfolio,
  getPortfolio,
  getPortfolioTitle,
  getPortfolioTypeTile,
  isBatchRunning,
} from '@/store'

/** What is known of a portfolio's answers, for the content and for the buttons under it. Loads nothing. */
export const usePortfolioAnswersState = (portfolioId: number) => {
  const key = getAnswersKey(portfolioId)
  const { isDataFetched } = useIsDataFetched(key)
  const isRunning = useAppSelector((state) => isBatchRunning(state, key))
  const answers = useAppSelector((state) => getClientAnswersByPortfolio(state, portfolioId))
  const isLoaded = useAppSelector((state) => arePortfolioAnswersLoaded(state, portfolioId))
  const isKnown = isDataFetched && isLoaded
  return {
    answers,
    isKnown,
    /** No load is on its way that would empty the current answers. */
    isSettled: isKnown && !isRunning,
    isQuestionnaireUpdated: isKnown && checkQuestionnaireUpdated(answers),
  }
}

export interface AnswersPage {
  portfolioId: number
  /** Loads what the page shows beside the answers, when the client pulls it down. */
  refreshRest?: (how: Load) => unknown
}

export const usePortfolioAnswersScreenContent = ({ portfolioId, refreshRest }: AnswersPage) => {
  const key = getAnswersKey(portfolioId)
  const portfolio = useAppSelector((state) => getPortfolio(state, portfolioId))
  const client = useAppSelector(getClient)
  const title = useAppSelector((state) => getPortfolioTitle(state, portfolioId))
  const { fetchPortfolioAnswers } = useQuestionnaire()

  const load = async (how?: Load) =>
    portfolio && fetchPortfolioAnswers({ portfolioId, portfolioType: getQuestionnaireType(portfolio) }, how)
  useFocusFetch(load, key)
  const refresh = useRefreshFetch((how) => {
    // A retake waits for the answers alone.
    refreshRest?.(how)
    return load(how)
  }, key)
  const known = usePortfolioAnswersState(portfolioId)
  return { key, portfolioTitle: `${getPortfolioTypeTile(portfolio, client)} ${title}`, ...known, ...refresh }
}
