import type { DisplaySettings, ISATransfer, Manage } from '@/api'
import { NotificationApi, PortfolioApi } from '@/api'
import type { FeatureName, OfPortfolio } from '@/store'
import {
  fetchApproval,
  getFeature,
  getISAPortfolios,
  getPortfolioOnboardingProgress,
  getPortfolios,
  isCash,
  loadActiveSIPPTransfers,
  loadOnboardingProgress,
  loadPortfolioISATransfers,
  PortfolioActions,
} from '@/store'
import { messageError } from '../io/messageError'
import { runInTurn } from '../io/runInTurn'
import { useAppStore } from '../io/useAppStore'
import type { Load } from '../io/useIO'
import { useIO } from '../io/useIO'
import { holdsDisplay } from './holdsDisplay'

interface TransferPanel extends OfPortfolio {
  code: string
  details: { isa_transfer_id: number }
}

/** A portfolio's kind -> the panel that tells how far its opening has come. */
const onboardingPanels: Partial<Record<Manage, string>> = {
  DIY: 'onboarding-diy',
  MANAGED: 'onboarding-managed',
  SELF_SELECTED: 'onboarding-managed',
}

/** How far transfers and openings have come, and where the dashboard shows a portfolio. */
export const usePortfolioPropertiesIO = () => {
  const { isIO, runIO, runLoad } = useIO(messageError)
  const appStore = useAppStore()
  const isOn = (name: FeatureName) => getFeature(appStore.getState(), name)

  const fetchPortfolioISATransferProgressIO = async ({ portfolioId }: OfPortfolio, load?: Load) => {
    if (!isOn('altus-progress-bar')) return { result: [] }
    return runLoad(loadPortfolioISATransfers, { portfolioId }, load)
  }

  /** Keeps what arrives, also when a part of it fails. */
  const fetchPortfoliosISATransferProgressIO = async (load?: Load) => {
    const result: Record<number, ISATransfer[]> = {}
    if (!isOn('altus-progress-bar')) return { result }
    const portfolios = getISAPortfolios(appStore.getState())
    const answers = await Promise.all(
      portfolios.map(({ id }) => fetchPortfolioISATransferProgressIO({ portfolioId: id }, load)),
    )
    portfolios.forEach(({ id }, at) => {
      result[id] = answers[at]?.result ?? []
    })
    const { error } = answers.filter((answer) => answer.error).pop() ?? {}
    return error ? { error } : { result }
  }

  const closePortfolioISATransferProgressIO = ({ portfolioId, code, details }: TransferPanel) =>
    runIO(() => NotificationApi.closeNotificationPanel(code, details), {
      store: () =>
        PortfolioActions.removePortfolioISATransfer({ portfolioId, transferId: details.isa_transfer_id }),
      thenReload: () => fetchPortfolioISATransferProgressIO({ portfolioId }),
    })

  /** A step that was ticked off meanwhile tells that the client or their bank account may be approved by now. */
  const fetchPortfolioOnboardingProgressIO = async ({ portfolioId }: OfPortfolio, load?: Load) => {
    if (!isOn('onboarding-progress-bar')) return { result: { state: 'COMPLETED' as const } }
    const getStep = () => getPortfolioOnboardingProgress(appStore.getState(), portfolioId).state
    const before = getStep()
    const answer = await runLoad(loadOnboardingProgress, { portfolioId }, load)
    if (!answer.error && getStep() !== before) appStore.dispatch(fetchApproval())
    return answer
  }

  /** Fails in silence, and keeps what arrives. */
  const fetchPortfoliosOnboardingProgressIO = async () => {
    if (!isOn('onboarding-progress-bar')) return { result: [] }
    const answers = await Promise.all(
      getPortfolios(appStore.getState())
        .filter((portfolio) => !isCash(portfolio))
        .map(async ({ id: portfolioId }) => {
          const { result: onboarding } = await runLoad(
            loadOnboardingProgress,
            { portfolioId },
            { showError: false },
          )
          return onboarding ? [{ portfolioId, onboarding }] : []
        }),
    )
    return { result: answers.flat() }
  }

  /**
   * Closes the progress panel for all portfolios of that kind. The given portfolio shows it at once, the others after
   * the reload.
   */
  const closePortfoliosOnboardingProgressIO = async ({
    portfolioType,
    portfolioId,
  }: OfPortfolio & { portfolioType: Manage }) => {
    const code = onboardingPanels[portfolioType]
    if (!code) return { error: { code: 'incorrect_portfolio_type' } }
    return runIO(() => NotificationApi.closeNotificationPanel(code), {
      store: () =>
        PortfolioActions.setPortfolioOnboardingProgress({ portfolioId, onboarding: { state: 'COMPLETED' } }),
      thenReload: fetchPortfoliosOnboardingProgressIO,
    })
  }

  /** Saves the order and visibility of the portfolios. The caller has changed the store already. */
  const changePortfoliosDisplaySettingsIO = ({ displaySettings }: { displaySettings: DisplaySettings }) =>
    runInTurn({ kind: 'display' }, () =>
      runIO(() => PortfolioApi.changePortfoliosDisplaySettings(displaySettings), {
        pick: () => displaySettings,
        // The list isn't stored, since it would undo the client's later changes that still wait to be sent.
        lookAgain: async () => {
          const { result: held } = await runIO(PortfolioApi.fetchPortfolios, { showError: false })
          return held && holdsDisplay(held, displaySettings) ? displaySettings : undefined
        },
      }),
    )

  const fetchActiveSIPPTransfersIO = (load?: Load) => runLoad(loadActiveSIPPTransfers, undefined, load)

  return {
    isIO,
    fetchPortfolioISATransferProgressIO,
    fetchPortfoliosISATransferProgressIO,
    closePortfolioISATransferProgressIO,
    fetchPortfolioOnboardingProgressIO,
    fetchPortfoliosOnboardingProgressIO,
    closePortfoliosOnboardingProgressIO,
    changePortfoliosDisplaySettingsIO,
    fetchActiveSIPPTransfersIO,
  }
}
