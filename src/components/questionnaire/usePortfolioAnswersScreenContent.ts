import { useEffect } from 'react'
import {
  checkQuestionnaireUpdated,
  getAnswersKey,
  getQuestionnaireType,
  useAppSelector,
  useAppStore,
  useFocusFetch,
  useIsDataFetched,
  useQuestionnaire,
  useRefreshFetch,
} from '@/hooks'
import {
  arePortfolioAnswersLoaded,
  getClient,
  getClientAnswersByPortfolio,
  getPortfolio,
  getPortfolioTitle,
  getPortfolioTypeTile,
  isBatchRunning,
  NetworkActions,
} from '@/store'

/** What is known of a portfolio's answers, for the content and for the buttons under it. Loads nothing. */
export const usePortfolioAnswersState = (portfolioId: number) => {
  const key = getAnswersKey(portfolioId)
  const { isDataFetched } = useIsDataFetched(key)
  const isRunning = useAppSelector((state) => isBatchRunning(state, key))
  const isLoaded = useAppSelector((state) => arePortfolioAnswersLoaded(state, portfolioId))
  const answers = useAppSelector((state) => getClientAnswersByPortfolio(state, portfolioId))
  const isKnown = isDataFetched && isLoaded
  return {
    answers,
    isKnown,
    /** No load is on its way that would empty the current answers. */
    isSettled: isKnown && !isRunning,
    hasFailed: isDataFetched && !isLoaded && !isRunning,
    isQuestionnaireUpdated: isKnown && checkQuestionnaireUpdated(answers),
  }
}

export const usePortfolioAnswersScreenContent = ({ portfolioId }: { portfolioId: number }) => {
  const { dispatch, getState } = useAppStore()
  const key = getAnswersKey(portfolioId)
  const portfolio = useAppSelector((state) => getPortfolio(state, portfolioId))
  const client = useAppSelector(getClient)
  const title = useAppSelector((state) => getPortfolioTitle(state, portfolioId))
  const { fetchPortfolioAnswers } = useQuestionnaire()

  const load = async () =>
    portfolio && fetchPortfolioAnswers({ portfolioId, portfolioType: getQuestionnaireType(portfolio) })
  useFocusFetch(load, key)
  const refresh = useRefreshFetch(load, key)
  const known = usePortfolioAnswersState(portfolioId)

  // A load that failed on an earlier visit counts as fresh all the same.
  useEffect(() => {
    const state = getState()
    if (!arePortfolioAnswersLoaded(state, portfolioId) && !isBatchRunning(state, key))
      dispatch(NetworkActions.setIOBatchOutdated({ key }))
  }, [key])

  return { portfolioTitle: `${getPortfolioTypeTile(portfolio, client)} ${title}`, ...known, ...refresh }
}
