import { useScrollToTop } from '@react-navigation/native'
import { useRef } from 'react'
import type { ScrollView } from 'react-native'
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
import type { Loader } from '@/store'
import {
  dashboardKey,
  fetchFeaturesIO,
  getClientStats,
  getDataLoadedStatus,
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
  const { fetchPortfoliosISATransferProgressIO } = usePortfolioPropertiesIO()
  const { fetchClientDashboardStories } = useStory()

  const load = (loaders: Loader<void, unknown>[]) =>
    Promise.all(loaders.map((loader) => runLoad(loader, undefined)))
  const loadAll = () =>
    Promise.all([
      load(everything),
      fetchPanelsIO({ scope: 'CLIENT' }),
      fetchClientDashboardStories(),
      fetchPortfoliosISATransferProgressIO(),
    ])

  // A failure needs no handling here: the loaders try again by themselves.
  const loadFigures = async () => {
    const getTotal = () => getClientStats(getState()).current_balance
    const total = getTotal()
    await load(figures)
    // Another total is the sum of other cards.
    if (getTotal() !== total) await dispatch(loadPortfolios.join())
    return undefined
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
