import { useScrollToTop } from '@react-navigation/native'
import { useRef } from 'react'
import type { ScrollView } from 'react-native'
import type { Load } from '@/hooks'
import {
  useAppSelector,
  useAppStore,
  useFocusFetch,
  useIO,
  useNotificationIO,
  usePortfolioPropertiesIO,
  useRefreshFetch,
  useStory,
} from '@/hooks'
import { compare, sum } from '@/services'
import type { Loader } from '@/store'
import {
  dashboardKey,
  fetchFeaturesIO,
  getActiveSIPPTransfers,
  getClientStats,
  getDataLoadedStatus,
  getPortfolios,
  getRegulatoryTypesPositions,
  loadAllowances,
  loadBankAccounts,
  loadClient,
  loadClientStats,
  loadContacts,
  loadPortfolios,
  loadPresets,
  loadQuickStarts,
  loadSavingsPlans,
} from '@/store'
import { useAnchorProvider } from '@/ui'

const figures = [loadClientStats, loadAllowances]

/** All that the dashboard shows or goes by. */
const everything = [
  loadPortfolios,
  ...figures,
  loadPresets,
  loadSavingsPlans,
  loadQuickStarts,
  fetchFeaturesIO,
  loadClient,
  loadContacts,
  loadBankAccounts,
]

export const useDashboard = () => {
  const { dispatch, getState } = useAppStore()
  const { runLoad } = useIO()
  const { fetchPanelsIO } = useNotificationIO()
  const { fetchPortfoliosISATransferProgressIO, fetchActiveSIPPTransfersIO } = usePortfolioPropertiesIO()
  const { fetchClientDashboardStories } = useStory()

  const load = (loaders: Loader<void, unknown>[], how: Load) =>
    Promise.all(loaders.map((loader) => runLoad(loader, undefined, how)))
  const loadAll = (how: Load) => {
    // Not shown here: "Transfer a pension" goes by whether those on their way have arrived.
    if (getActiveSIPPTransfers(getState()).length > 0) fetchActiveSIPPTransfersIO({ showError: false })
    return Promise.all([
      load(everything, how),
      fetchPanelsIO({ scope: 'CLIENT' }, how),
      fetchClientDashboardStories(how),
      fetchPortfoliosISATransferProgressIO(how),
    ])
  }

  const getTotal = () => getClientStats(getState()).current_balance
  /** The total that belongs to the cards. */
  const summedUp = useRef(getTotal())
  const loadFigures = async (how: Load) => {
    const answers = await load(figures, how)
    const cards = getPortfolios(getState()).map(({ current_balance }) => current_balance)
    // Another total is the sum of other cards. It may also have come with an earlier load, or come only with the next.
    // Money that was only moved leaves the total, and one card may tell of it before the others.
    if (getTotal() !== summedUp.current || compare(sum(cards), getTotal()) !== 0) {
      // A notice may have asked for the money that has come. The figures don't wait for it.
      fetchPanelsIO({ scope: 'CLIENT' }, how)
      const { error } = await dispatch(loadPortfolios.join())
      if (!error) summedUp.current = getTotal()
    }
    return answers
  }
  useFocusFetch(loadFigures, dashboardKey)
  const { isRefreshFetching, handleRefresh } = useRefreshFetch(loadAll, dashboardKey)

  const { scrollableRef } = useAnchorProvider('dashboard')
  const page = useRef<ScrollView>(null)
  useScrollToTop(page)
  const scrollRef = (view: ScrollView | null) => {
    page.current = view
    return scrollableRef(view)
  }

  return {
    isDataLoaded: useAppSelector(getDataLoadedStatus),
    scrollRef,
    regulatoryTypesOrder: useAppSelector(getRegulatoryTypesPositions),
    isRefreshFetching,
    handleRefresh,
  }
}
