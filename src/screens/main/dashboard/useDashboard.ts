import { useScrollToTop } from '@react-navigation/native'
import { useRef } from 'react'
import type { ScrollView } from 'react-native'
import {
  useAppSelector,
  useClientIO,
  useFocusFetch,
  useNotificationIO,
  usePortfolioIO,
  usePortfolioMoneyIO,
  useRefreshFetch,
  useSavingsPlanIO,
  useStory,
} from '@/hooks'
import { arePortfoliosLoaded, getDataLoadedStatus, getRegulatoryTypesPositions } from '@/store'
import { useAnchorProvider } from '@/ui'

export const useDashboard = () => {
  const { fetchClientStatsIO, fetchClientAllowancesIO } = useClientIO()
  const { fetchPortfoliosIO, fetchPresetsIO } = usePortfolioIO()
  const { fetchPanelsIO } = useNotificationIO()
  const { fetchSavingsPlanIO } = useSavingsPlanIO()
  const { fetchQuickStartsIO } = usePortfolioMoneyIO()
  const { fetchClientDashboardStories } = useStory()

  const loadFigures = () => Promise.all([fetchClientStatsIO(), fetchClientAllowancesIO()])
  const loadAll = () =>
    Promise.all([
      fetchPortfoliosIO(),
      loadFigures(),
      fetchPresetsIO(),
      fetchPanelsIO({ scope: 'CLIENT' }),
      fetchSavingsPlanIO(),
      fetchQuickStartsIO(),
      fetchClientDashboardStories(),
    ])

  useFocusFetch(loadFigures, 'dashboard')
  const { isRefreshFetching, handleRefresh } = useRefreshFetch(loadAll, 'dashboard')

  const { scrollableRef } = useAnchorProvider('dashboard')
  const page = useRef<ScrollView>(null)
  useScrollToTop(page)
  const scrollRef = (view: ScrollView | null) => {
    page.current = view
    return scrollableRef(view)
  }

  return {
    isDataLoaded: useAppSelector(getDataLoadedStatus),
    /** Until then accounts that the client has would be offered as new. */
    arePortfoliosLoaded: useAppSelector(arePortfoliosLoaded),
    scrollRef,
    regulatoryTypesOrder: useAppSelector(getRegulatoryTypesPositions),
    isRefreshFetching,
    handleRefresh,
  }
}
