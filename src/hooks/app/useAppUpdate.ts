import { useEffect, useRef, useState } from 'react'
import type { SheetHandle } from '@/services'
import { TourService } from '@/services'
import type { RootState } from '@/store'
import { getFeature, getRecommendedAppVersion, isHintDue } from '@/store'
import { getDashboardTour } from '../hints/dashboardTour'
import { useAppSelector } from '../io/useAppSelector'
import { useAppStore } from '../io/useAppStore'

/** Milliseconds for which a client must have stayed on a screen before a sheet may cover it. */
const settleTime = 4000

const screens = [
  'PortfolioScreen',
  'TransactionsScreen',
  'AnalyticsScreen',
  'MoreScreen',
  'ReportsScreen',
  'ProfileScreen',
  'SettingsScreen',
  'ETFRangeScreen',
]

const mayOffer = (state: RootState, screen: string) => {
  if (screen !== 'DashboardScreen') return screens.includes(screen)
  // The tour of the dashboard goes first. From its first tip on it counts as seen, so `isRunning` is asked too.
  if (TourService.isRunning()) return false
  return !getFeature(state, 'mobile-tooltips') || !isHintDue(state, 'dashboard') || !getDashboardTour(state)
}

/** Offers a newer version of the app where it disturbs least. */
export const useAppUpdate = () => {
  const store = useAppStore()
  const otaUpdateSheetRef = useRef<SheetHandle<void>>(null)
  const storeUpdateSheetRef = useRef<SheetHandle<void>>(null)
  const screen = useRef('')
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const [isOffered, setIsOffered] = useState(false)

  const hasDownload = useAppSelector(({ app }) => Boolean(app.updateTime && app.isManualUpdatingEnabled))
  const version = useAppSelector(getRecommendedAppVersion)

  useEffect(() => {
    // The client may have moved on to a screen that nothing may cover.
    if (!isOffered || !mayOffer(store.getState(), screen.current)) return
    if (hasDownload) otaUpdateSheetRef.current?.present()
    else if (version) storeUpdateSheetRef.current?.present()
  }, [isOffered, hasDownload, version])

  useEffect(() => () => clearTimeout(timer.current), [])

  /** Told of every screen that the client reaches. */
  const handleChangeScreen = (name = '') => {
    if (name === screen.current) return
    screen.current = name
    clearTimeout(timer.current)
    timer.current = setTimeout(() => setIsOffered(mayOffer(store.getState(), name)), settleTime)
  }

  return { otaUpdateSheetRef, storeUpdateSheetRef, handleChangeScreen }
}
