/*
 * Starts the loads of a signed-in client's own data as one batch and has the store note when they
 * have settled. The loads begin in the order of the list without waiting for each other, except
 * for the list of reports, which waits for the feature flags. A load that fails doesn't stop the
 * others or keep the batch open.
 */
import type { Loader } from '@/store'
import {
  fetchAuthFactorsIO,
  fetchRequisitesIO,
  fetchSecuritiesIO,
  fetchTransfersProvidersIO,
  loadActiveSIPPTransfers,
  loadAllowances,
  loadBankAccounts,
  loadClient,
  loadClientStats,
  loadContacts,
  loadHints,
  loadNotifications,
  loadPendingOrders,
  loadPortfolios,
  loadPresets,
  loadTrueLayerAccounts,
} from '@/store'
import { useAppDispatch } from '../io/useAppDispatch'
import { useIO } from '../io/useIO'
import { useMarketingIO } from '../marketing/useMarketingIO'
import { useNotificationIO } from '../notifications/useNotificationIO'
import { useReportIO } from '../reports/useReportIO'
import { useSecurityIO } from '../securities/useSecurityIO'
import { useTransactionIO } from '../transactions/useTransactionIO'
import { useBatch } from './useBatch'

/** Everything of the signed-in client that belongs to no single portfolio. */
export const useClientData = () => {
  const dispatch = useAppDispatch()
  // `useAppRefresh` looks up this same key to tell whether the first full load has ended. With
  // another key here the app would never count as loaded.
  const { runBatch } = useBatch('all-contact-data')
  const { runLoad } = useIO()
  const { fetchPanelsIO } = useNotificationIO()
  const { fetchRecentlyViewedIO } = useSecurityIO()
  const transactions = useTransactionIO()
  const reports = useReportIO()
  const marketing = useMarketingIO()

  // For loaders that take no argument: `runLoad` expects one, so it is given `undefined`.
  const load = (loader: Loader<void, unknown>) => runLoad(loader, undefined)

  /** `flags` settles once the feature flags are there. */
  const loadClientData = (flags: Promise<unknown>) =>
    // The phone sends a few at a time: what the dashboard shows goes first.
    runBatch(() => [
      load(loadClient),
      load(loadPortfolios),
      load(loadClientStats),
      fetchPanelsIO(),
      load(loadContacts),
      load(loadHints),
      load(loadPendingOrders),
      load(loadAllowances),
      dispatch(fetchSecuritiesIO()),
      load(loadPresets),
      load(loadBankAccounts),
      load(loadTrueLayerAccounts),
      fetchRecentlyViewedIO(),
      transactions.fetchTransactionSecuritiesIO(),
      transactions.initTransfersIO(),
      load(loadActiveSIPPTransfers),
      load(loadNotifications),
      dispatch(fetchAuthFactorsIO()),
      dispatch(fetchRequisitesIO()),
      dispatch(fetchTransfersProvidersIO()),
      // Which list of reports there is depends on a flag.
      flags.then(() => reports.fetchReportsIO()),
      reports.fetchReportTypesIO(),
      marketing.fetchReviewIO(),
      marketing.fetchReferralCodeIO(),
    ])

  // Its promise fulfils even if loads have failed, so a caller can't tell from it what has
  // arrived. Called again meanwhile, it starts everything anew, and the end of the older run is no
  // longer noted.
  return { loadClientData }
}
