import { fetchAuthFactorsIO, fetchRequisitesIO, fetchSecuritiesIO, fetchTransfersProvidersIO } from '@/store'
import { useBankAccountIO } from '../bankAccounts/useBankAccountIO'
import { useClient } from '../client/useClient'
import { useClientIO } from '../client/useClientIO'
import { useContactIO } from '../contacts/useContactIO'
import { useHintIO } from '../hints/useHintIO'
import { useAppDispatch } from '../io/useAppDispatch'
import { useMarketingIO } from '../marketing/useMarketingIO'
import { useNotificationIO } from '../notifications/useNotificationIO'
import { usePendingOrderIO } from '../pendingOrders/usePendingOrderIO'
import { usePortfolioIO } from '../portfolios/usePortfolioIO'
import { usePortfolioPropertiesIO } from '../portfolios/usePortfolioPropertiesIO'
import { useReportIO } from '../reports/useReportIO'
import { useSecurityIO } from '../securities/useSecurityIO'
import { useTransactionIO } from '../transactions/useTransactionIO'
import { useBatch } from './useBatch'

/** Everything of the signed-in client that belongs to no single portfolio. */
export const useClientData = () => {
  const dispatch = useAppDispatch()
  const { runBatch } = useBatch('all-contact-data')
  const { initializeClient } = useClient()
  const client = useClientIO()
  const portfolios = usePortfolioIO()
  const { fetchActiveSIPPTransfersIO } = usePortfolioPropertiesIO()
  const { fetchContactsIO } = useContactIO()
  const notifications = useNotificationIO()
  const { fetchPendingOrdersIO } = usePendingOrderIO()
  const { fetchRecentlyViewedIO } = useSecurityIO()
  const bankAccounts = useBankAccountIO()
  const transactions = useTransactionIO()
  const { fetchHintsIO } = useHintIO()
  const reports = useReportIO()
  const marketing = useMarketingIO()

  /** `flags` settles once the feature flags are there. */
  const loadClientData = (flags: Promise<unknown>) =>
    // The phone sends a few at a time: what the dashboard shows goes first.
    runBatch(() => [
      initializeClient(flags),
      portfolios.fetchPortfoliosIO(),
      client.fetchClientStatsIO(),
      notifications.fetchPanelsIO({}),
      fetchContactsIO(),
      fetchHintsIO(),
      fetchPendingOrdersIO(),
      client.fetchClientAllowancesIO(),
      dispatch(fetchSecuritiesIO()),
      portfolios.fetchPresetsIO(),
      bankAccounts.fetchBankAccountsIO(),
      bankAccounts.fetchTrueLayerAccountsIO(),
      fetchRecentlyViewedIO(),
      transactions.fetchTransactionSecuritiesIO(),
      transactions.initTransfersIO(),
      fetchActiveSIPPTransfersIO(),
      notifications.fetchNotificationsIO(),
      dispatch(fetchAuthFactorsIO()),
      dispatch(fetchRequisitesIO()),
      dispatch(fetchTransfersProvidersIO()),
      // Which list of reports there is depends on a flag.
      flags.then(() => reports.fetchReportsIO()),
      reports.fetchReportTypesIO(),
      marketing.fetchReviewIO(),
      marketing.fetchReferralCodeIO(),
    ])

  return { loadClientData }
}
