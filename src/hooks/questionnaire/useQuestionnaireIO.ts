import type { ClientAnswer, Portfolio } from '@/api'
import { QuestionnaireApi } from '@/api'
import type { OfPortfolio, QuestionnaireType } from '@/store'
import {
  fetchPortfolioIO,
  getAnswersKey,
  getClient,
  isYearlyReviewTime,
  NetworkActions,
  PortfolioActions,
  QuestionnaireActions,
} from '@/store'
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

/**
 * Whether the portfolio shows that new answers were accepted. The stored answers alone don't tell: the client may
 * have given the same ones before.
 */
const followsAnswers = (portfolio: Portfolio) =>
  Boolean(portfolio.data_confirmed) &&
  !isYearlyReviewTime(portfolio) &&
  (!portfolio.preset_recommended || portfolio.preset === portfolio.preset_recommended)

export const useQuestionnaireIO = () => {
  const { isIO, runIO, runLoad } = useIO()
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

  const deleteClientAnswersIO = ({ portfolioId }: OfPortfolio) =>
    runIO(() => QuestionnaireApi.deleteClientAnswers(portfolioId), {
      store: () => QuestionnaireActions.deleteClientAnswers(),
      // The platform may refuse to delete answers that aren't there.
      lookAgain: async () => {
        const { result: held } = await runIO(() => QuestionnaireApi.fetchPortfolioAnswers(portfolioId), {
          showError: false,
        })
        return held?.length === 0 || undefined
      },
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
   * Saves all answers of a portfolio, in the place of those that it has. The platform adapts the portfolio to them, so
   * its stored record is outdated afterwards.
   */
  const clientAnswersBatchIO = ({ goal_id, answers }: { goal_id: number; answers: ClientAnswer[] }) => {
    const ofPortfolio = { portfolioId: goal_id }
    const replace = async () => {
      await QuestionnaireApi.deleteClientAnswers(goal_id)
      return QuestionnaireApi.clientAnswersBatch({ goal_id, answers })
    }
    return runIO(replace, {
      pick: () => answers,
      store: (clientAnswers) => [
        QuestionnaireActions.setPortfolioAnswers({ ...ofPortfolio, clientAnswers }),
        PortfolioActions.setPortfolioOutdated({
          ...ofPortfolio,
          failureText: 'Your answers are saved, but your portfolio can’t be shown right now',
        }),
      ],
      lookAgain: async () => {
        // The stored answers may be outdated now. If they were still shown, the client might confirm them over the
        // new ones.
        dispatch(NetworkActions.setIOBatchOutdated({ key: getAnswersKey(goal_id) }))
        dispatch(PortfolioActions.setPortfolioOutdated(ofPortfolio))
        const silently = { showError: false }
        const [{ result: held }, { result: portfolio }] = await Promise.all([
          runIO(() => QuestionnaireApi.fetchPortfolioAnswers(goal_id), silently),
          runLoad(fetchPortfolioIO, ofPortfolio, silently),
        ])
        if (!held || !portfolio || !holdsAnswers(held, answers) || !followsAnswers(portfolio))
          return undefined
        dispatch(QuestionnaireActions.setPortfolioAnswers({ ...ofPortfolio, clientAnswers: held }))
        return held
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
