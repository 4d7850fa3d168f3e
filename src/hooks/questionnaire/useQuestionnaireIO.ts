import type { ClientAnswer, Portfolio } from '@/api'
import { noAnswer, QuestionnaireApi } from '@/api'
import { session } from '@/services'
import type { OfPortfolio, QuestionnaireType } from '@/store'
import { getAnswersKey, getClient, NetworkActions, PortfolioActions, QuestionnaireActions } from '@/store'
import { loadForPress } from '../io/loadForPress'
import { useAppStore } from '../io/useAppStore'
import type { Load } from '../io/useIO'
import { useIO } from '../io/useIO'

type Choice = Pick<ClientAnswer, 'question_id' | 'answer_ids' | 'value'>

const isSameChoice = (one: Choice, other: Choice) =>
  one.question_id === other.question_id &&
  (one.value ?? '') === (other.value ?? '') &&
  [...(one.answer_ids ?? [])].sort().join() === [...(other.answer_ids ?? [])].sort().join()

const holdsAnswers = (held: Choice[], sent: Choice[]) =>
  held.length === sent.length && sent.every((answer) => held.some((other) => isSameChoice(answer, other)))

export const useQuestionnaireIO = () => {
  const { isIO, runIO } = useIO()
  const { dispatch, getState } = useAppStore()
  const getClientType = () => getClient(getState()).type ?? 'INDIVIDUAL'

  /** Loads the questions, and then empties the current answers. A list without questions counts as a failure. */
  const fetchQuestionsIO = ({ portfolioType }: { portfolioType: QuestionnaireType }, load?: Load) =>
    runIO(() => QuestionnaireApi.fetchQuestions(portfolioType, getClientType()), {
      ...load,
      store: (questions) => {
        if (questions.length === 0) throw new Error(`No questions for ${JSON.stringify(portfolioType)}`)
        return QuestionnaireActions.setQuestions({ portfolioType, questions })
      },
    })

  const fetchPortfolioAnswersIO = ({ portfolioId }: OfPortfolio, load?: Load) =>
    runIO(() => QuestionnaireApi.fetchPortfolioAnswers(portfolioId), {
      ...load,
      store: (clientAnswers) => QuestionnaireActions.setPortfolioAnswers({ portfolioId, clientAnswers }),
    })

  /** What the platform holds. Nobody waits to hear of a failure. */
  const findAnswersIO = async ({ portfolioId }: OfPortfolio) => {
    const { result } = await runIO(() => QuestionnaireApi.fetchPortfolioAnswers(portfolioId), {
      showError: false,
    })
    return result
  }

  const deleteClientAnswersIO = ({ portfolioId }: OfPortfolio) =>
    runIO(() => QuestionnaireApi.deleteClientAnswers(portfolioId), {
      store: () => QuestionnaireActions.deleteClientAnswers(),
      // A refusal, too, may only mean that there was nothing to delete.
      isRepeat: true,
      lookAgain: async () => (await findAnswersIO({ portfolioId }))?.length === 0 || undefined,
    })

  /**
   * Adds an answer without an id, and changes one that has one. The platform would add a second record for the same
   * question, so a try that follows a failed one first asks which record there is. Only that one tells of its failure:
   * nobody waits for the first.
   */
  const sendClientAnswerIO = async ({
    clientAnswer,
    followsFailure = false,
  }: {
    clientAnswer: ClientAnswer
    followsFailure?: boolean
  }) => {
    const send = (id: number | null) =>
      runIO(() => QuestionnaireApi.setClientAnswer({ ...clientAnswer, id }), { showError: followsFailure })
    if (!followsFailure) return send(clientAnswer.id)
    const held = await loadForPress((how) =>
      runIO(() => QuestionnaireApi.fetchPortfolioAnswers(clientAnswer.goal_id), how),
    )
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

  /**
   * Saves all answers of a portfolio in the place of those that it has. The platform would add them to what is there,
   * so that is deleted first: if they then fail, it has none, and the caller keeps them for the next try. It adapts
   * the portfolio to them, so the stored record is outdated afterwards.
   */
  const clientAnswersBatchIO = ({ goal_id, answers }: { goal_id: number; answers: ClientAnswer[] }) => {
    const ofPortfolio = { portfolioId: goal_id }
    const isSignedOut = session.watch()
    const remove = () => QuestionnaireApi.deleteClientAnswers(goal_id)
    let isCleared = false
    const replace = async () => {
      // Once more if it fails: what stays counts beside the new answers. They are sent in any case.
      isCleared = (await remove()).ok || (await remove()).ok
      return isSignedOut() ? noAnswer : QuestionnaireApi.clientAnswersBatch({ goal_id, answers })
    }

    const keep = () => [
      QuestionnaireActions.setPortfolioAnswers({ ...ofPortfolio, clientAnswers: answers }),
      PortfolioActions.setPortfolioOutdated({
        ...ofPortfolio,
        failureText: 'Your answers are saved, but your portfolio can’t be shown right now',
      }),
    ]
    return runIO(replace, {
      pick: () => answers,
      store: keep,
      lookAgain: async () => {
        // If the old ones may still be there, they can't be told from these.
        const held = isCleared ? await findAnswersIO(ofPortfolio) : undefined
        if (!held || !holdsAnswers(held, answers)) return undefined
        keep().forEach(dispatch)
        return answers
      },
      // What the store holds may be gone. If it were still shown, the client might take it for saved.
      onFailure: () => {
        dispatch(NetworkActions.setIOBatchOutdated({ key: getAnswersKey(goal_id) }))
        dispatch(PortfolioActions.setPortfolioOutdated(ofPortfolio))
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
