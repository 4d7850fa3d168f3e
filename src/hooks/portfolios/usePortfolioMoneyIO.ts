import type { Decimal, QuickStart } from '@/api'
import { isVerdict, PortfolioApi } from '@/api'
import { compare, roundDown } from '@/services'
import type { QuickStartDraft } from '@/store'
import {
  fetchPortfolioIO,
  isQuickStartActive,
  loadQuickStarts,
  NetworkActions,
  PortfolioActions,
} from '@/store'
import { messageError } from '../io/messageError'
import { useAppDispatch } from '../io/useAppDispatch'
import type { Load } from '../io/useIO'
import { useIO } from '../io/useIO'
import { useTransactionLook } from '../transactions/useTransactionLook'
import { usePortfolioPropertiesIO } from './usePortfolioPropertiesIO'

interface ForQuickStart<Fields> {
  portfolioId: number
  quickstart: Partial<Fields>
}

const holdsDraft = (held: QuickStart, draft: Partial<QuickStartDraft>) =>
  isQuickStartActive(held) &&
  compare(held.amount, draft.amount) === 0 &&
  held.frequency === (draft.frequency ?? null) &&
  compare(held.start_day_week, draft.start_day_week) === 0 &&
  compare(held.day_of_month, draft.day_of_month) === 0

export const usePortfolioMoneyIO = () => {
  const { isIO, runIO, runLoad, runOnceIO } = useIO(messageError)
  const dispatch = useAppDispatch()
  const lookForTransaction = useTransactionLook()
  const { fetchPortfolioOnboardingProgressIO } = usePortfolioPropertiesIO()

  /** Only announces a transfer: the figures change when the money arrives. */
  const topupIO = async ({ portfolioId, credit }: { portfolioId: number; credit: Decimal }) => {
    const announce = () =>
      runOnceIO(() => PortfolioApi.topup(portfolioId, credit), {
        kind: 'top-up',
        subject: portfolioId,
        // "50" and "50.0" are the same transfer.
        asked: { amount: roundDown(credit, 2) },
        pick: () => true as const,
        look: ({ asked, sentAt }) =>
          lookForTransaction({ portfolioId, type: 'topup', amount: asked.amount, since: sentAt }),
        thenReload: () => {
          dispatch(NetworkActions.setTransactionsOutdated())
          return Promise.all([
            dispatch(fetchPortfolioIO({ portfolioId })),
            // Its next step was this payment.
            fetchPortfolioOnboardingProgressIO({ portfolioId }),
          ])
        },
      })
    const outcome = await announce()
    // An earlier transfer has turned out to be announced, but this one isn't yet. The client already has the bank
    // details for it, and won't press again.
    return outcome.error?.meta?.earlier ? announce() : outcome
  }

  /** The savings plans that were set up with a portfolio. */
  const fetchQuickStartsIO = (load?: Load) => runLoad(loadQuickStarts, undefined, load)

  const keepQuickStart = (portfolioId: number) => ({
    store: (quickStart: QuickStart) => PortfolioActions.setPortfolioQuickStart({ portfolioId, quickStart }),
  })

  /** Empty for a portfolio without one, of which the platform may also say that there is none. */
  const getPortfolioQuickStartIO = ({ portfolioId }: { portfolioId: number }, load?: Load) => {
    const ask = async () => {
      const response = await PortfolioApi.fetchQuickStart(portfolioId)
      return response.status === 404 ? { ...response, ok: true, data: {} as QuickStart } : response
    }
    return runIO(ask, { ...load, ...keepQuickStart(portfolioId) })
  }

  /**
   * Stores the savings plan that is planned for a portfolio. It replaces an earlier one, so sending it twice does no
   * harm.
   */
  const createPortfolioQuickStartIO = (
    { portfolioId, quickstart }: ForQuickStart<QuickStartDraft>,
    { showError }: Load = {},
  ) =>
    runIO(() => PortfolioApi.createQuickStart(portfolioId, quickstart), {
      ...keepQuickStart(portfolioId),
      showError,
      getError: (response) => ({ ...messageError(response), meta: { isUnsettled: !isVerdict(response) } }),
      lookAgain: async () => {
        const { result: held } = await runIO(() => PortfolioApi.fetchQuickStart(portfolioId), {
          showError: false,
        })
        if (!held || !holdsDraft(held, quickstart)) return undefined
        dispatch(keepQuickStart(portfolioId).store(held))
        return held
      },
    })

  const updatePortfolioQuickStartIO = (
    { portfolioId, quickstart }: ForQuickStart<QuickStart>,
    { showError }: Load = {},
  ) =>
    runIO(() => PortfolioApi.updateQuickStart(portfolioId, quickstart), {
      ...keepQuickStart(portfolioId),
      showError,
    })

  return {
    isIO,
    topupIO,
    getPortfolioQuickStartIO,
    createPortfolioQuickStartIO,
    updatePortfolioQuickStartIO,
    fetchQuickStartsIO,
  }
}
