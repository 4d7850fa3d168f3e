import type { ClientAnswer, Portfolio } from '@/api'
import { PortfolioApi, QuestionnaireApi } from '@/api'
import type { OfPortfolio, QuestionnaireType } from '@/store'
import { getClient, getPortfolio, NetworkActions, QuestionnaireActions } from '@/store'
import { useAppStore } from '../io/useAppStore'
import { useIO } from '../io/useIO'
import { getAnswersKey } from '../screenData/keys'

export const useQuestionnaireIO = () => {
  const { isIO, runIO } = useIO()
  const { dispatch, getState } = useAppStore()
  const getClientType = () => getClient(getState()).type ?? 'INDIVIDUAL'

  /** Their arrival empties the current answers. No questions are no questionnaire: that load has failed. */
  const fetchQuestionsIO = ({ portfolioType }: { portfolioType: QuestionnaireType }) =>
    runIO(() => QuestionnaireApi.fetchQuestions(portfolioType, getClientType()), {
      store: (questions) => {
        if (questions.length === 0) throw new Error(`No questions for ${JSON.stringify(portfolioType)}`)
        return QuestionnaireActions.setQuestions({ portfolioType, questions })
      },
    })

  const fetchPortfolioAnswersIO = ({ portfolioId }: OfPortfolio) =>
    runIO(() => QuestionnaireApi.fetchPortfolioAnswers(portfolioId), {
      store: (clientAnswers) => QuestionnaireActions.setPortfolioAnswers({ portfolioId, clientAnswers }),
    })

  const deleteClientAnswersIO = ({ portfolioId }: OfPortfolio) =>
    runIO(() => QuestionnaireApi.deleteClientAnswers(portfolioId), {
      store: () => QuestionnaireActions.deleteClientAnswers(),
    })

  /**
   * Adds an answer without an id, and changes one that has one. The platform would add a second record for the same
   * question, so a try that follows a failed one first asks which record there is.
   */
  const sendClientAnswerIO = async ({
    clientAnswer,
    followsFailure = false,
  }: {
    clientAnswer: ClientAnswer
    followsFailure?: boolean
  }) => {
    const send = (id: number | null) => runIO(() => QuestionnaireApi.setClientAnswer({ ...clientAnswer, id }))
    if (!followsFailure) return send(clientAnswer.id)
    const held = await runIO(() => QuestionnaireApi.fetchPortfolioAnswers(clientAnswer.goal_id))
    if (held.error) return held
    return send(held.result.find(({ question_id }) => question_id === clientAnswer.question_id)?.id ?? null)
  }

  /** The result is null when no preset suits the answers. */
  const recommendedPresetIO = ({
    portfolio: { regulatory_type, preset_type },
    answers,
  }: {
    portfolio: Portfolio
    answers: ClientAnswer[]
  }) =>
    runIO(
      () =>
        QuestionnaireApi.recommendedPreset({
          client_type: getClientType(),
          regulatory_type,
          preset_type,
          answers,
        }),
      { pick: ({ preset_recommended_id }) => preset_recommended_id ?? null },
    )

  /** Without a clear answer the portfolio tells whether it has arrived: the platform notes the moment there. */
  const clientAnswersBatchIO = ({ goal_id, answers }: { goal_id: number; answers: ClientAnswer[] }) => {
    const confirmedBefore = getPortfolio(getState(), goal_id)?.data_confirmed
    const keep = (clientAnswers: ClientAnswer[]) =>
      QuestionnaireActions.setPortfolioAnswers({ portfolioId: goal_id, clientAnswers })
    return runIO(() => QuestionnaireApi.clientAnswersBatch({ goal_id, answers }), {
      store: keep,
      lookAgain: async () => {
        // Else the answers from before might be shown, and confirmed over these.
        dispatch(NetworkActions.setIOBatchOutdated({ key: getAnswersKey(goal_id) }))
        const { result } = await runIO(() => PortfolioApi.fetchPortfolio(goal_id), { showError: false })
        if (!result?.data_confirmed || result.data_confirmed === confirmedBefore) return undefined
        dispatch(keep(answers))
        return answers
      },
    })
  }

  return {
    isIO,
    fetchQuestionsIO,
    fetchPortfolioAnswersIO,
    deleteClientAnswersIO,
    sendClientAnswerIO,
    recommendedPresetIO,
    clientAnswersBatchIO,
  }
}
