import type { Decimal, IOResult, ISATransferForm, PortfolioChanges } from '@/api'
import { forgotten } from '@/api'
import {
  AnalyticService,
  AppsFlyerService,
  compare,
  NotificationService,
  session,
  watchShownScreen,
} from '@/services'
import { getClient, getPortfolio, isClientApproved, isClientRegistering, NavigationActions } from '@/store'
import { useAppSelector } from '../io/useAppSelector'
import { useAppStore } from '../io/useAppStore'
import { useNotificationIO } from '../notifications/useNotificationIO'
import type { PortfolioUpdate } from './usePortfolioIO'
import { usePortfolioIO } from './usePortfolioIO'
import { usePortfolioOperationsIO } from './usePortfolioOperationsIO'
import type { MadeISATransfer } from './useTransferChanges'

type Of<Fields> = Fields & { portfolioId: number }

/** A portfolio's AutoInvest, and transfers into an ISA. */
export const usePortfolioOperations = () => {
  const { dispatch, getState } = useAppStore()
  const { isIO: isPortfolioIO, fetchPortfoliosIO, updatePortfolioIO } = usePortfolioIO()
  const { isIO, changeISAActiveStatusIO, sendTransferISAFormIO } = usePortfolioOperationsIO()
  const { fetchPanelsIO } = useNotificationIO()
  const isClientNotRegistered = useAppSelector((state) => isClientRegistering(getClient(state)))

  /** Changes the portfolio, and reloads its panels, which may depend on the change. */
  const update = async (
    { portfolioId, ...data }: Of<PortfolioChanges>,
    isMade?: PortfolioUpdate['isMade'],
  ) => {
    const outcome = await updatePortfolioIO({ portfolioId, data, isMade })
    if (!outcome.error) fetchPanelsIO({ scope: 'PORTFOLIO', portfolio_id: portfolioId })
    return outcome
  }

  const changeAutoInvestStatus = async (change: Of<{ is_autoinvest_enabled: boolean }>) => {
    // After a lost answer the record tells whether it has worked: the switch must not say "OFF" while the cash is
    // being invested.
    const { error } = await update(
      change,
      (held) => held.is_autoinvest_enabled === change.is_autoinvest_enabled,
    )
    if (error) return
    if (!change.is_autoinvest_enabled) return NotificationService.showSuccess('AutoInvest deactivated')
    NotificationService.showSuccess('AutoInvest activated')
    AnalyticService.trackEvent('autoinvest_activated')
    AppsFlyerService.logEvent('autoinvest_activated')
  }

  /** The cash that AutoInvest leaves alone. */
  const setMinAutoInvestAmount = (change: Of<{ min_autoinvest_amount: Decimal }>) =>
    update(change, (held) => compare(held.min_autoinvest_amount, change.min_autoinvest_amount) === 0)

  /** Marks the portfolio for a transfer, and begins it. A client who isn't approved registers first. */
  const changeISAActiveStatus = async (change: Of<{ is_isa_transfer: boolean }>) => {
    const { portfolioId } = change
    const nextFlow = { flowName: 'portfolio-transfer-isa' as const, parameters: { portfolioId } }
    if (!isClientApproved(getClient(getState()))) {
      const parameters = { portfolioId, nextFlow }
      dispatch(NavigationActions.setFlow({ flowName: 'client-registration', parameters }))
      return
    }
    const hasMovedOn = watchShownScreen()
    const { error } = await changeISAActiveStatusIO(change)
    if (!error && change.is_isa_transfer && !hasMovedOn()) dispatch(NavigationActions.setFlow(nextFlow))
  }

  const sendTransferISAForm = async (form: ISATransferForm): Promise<IOResult<MadeISATransfer>> => {
    const isSignedOut = session.watch()
    const answer = await sendTransferISAFormIO(form)
    if (answer.error) return answer
    // When the platform has opened a new ISA for the transfer, the list must have it: the ISA's page would otherwise
    // lead back to the dashboard.
    if (!getPortfolio(getState(), answer.result.portfolio_id)) await fetchPortfoliosIO()
    return isSignedOut() ? { error: forgotten } : answer
  }

  return {
    isIO,
    isPortfolioIO,
    isClientNotRegistered,
    changeISAActiveStatus,
    changeAutoInvestStatus,
    setMinAutoInvestAmount,
    sendTransferISAForm,
  }
}
