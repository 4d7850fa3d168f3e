import { BottomSheetModalProvider } from '@gorhom/bottom-sheet'
import { StatusBar } from 'expo-status-bar'
import { useAppRefresh } from '@/hooks'
import { useTheme } from '@/theme'
import { AnchorProvider } from '@/ui'
import { useAppAuthEvents } from './lifecycle/useAppAuthEvents'
import { useAppLifecycleEvents } from './lifecycle/useAppLifecycleEvents'
import { AppLockContainer } from './lock/AppLockContainer'
import { NavigationPersistenceContainer } from './navigation/NavigationPersistenceContainer'

/** The app itself, from here on always mounted: signing out, the lock and another look happen inside. */
export const AppContainer = ({ flush }: { flush: () => void }) => {
  useAppLifecycleEvents(flush)
  useAppRefresh()
  useAppAuthEvents()
  const { theme } = useTheme()
  return (
    <>
      <StatusBar style={theme.isDark ? 'light' : 'dark'} />
      <AppLockContainer>
        <BottomSheetModalProvider>
          <AnchorProvider>
            <NavigationPersistenceContainer />
          </AnchorProvider>
        </BottomSheetModalProvider>
      </AppLockContainer>
    </>
  )
}
