import { BottomSheetModalProvider } from '@gorhom/bottom-sheet'
import { StatusBar } from 'expo-status-bar'
import { BottomSheetsContainer } from '@/bottomSheets'
import { ModalHost } from '@/components'
import { useAppRefresh } from '@/hooks'
import { useTheme } from '@/theme'
import { AnchorProvider } from '@/ui'
import { DialogHost } from './dialogs/DialogHost'
import { useAppAuthEvents } from './lifecycle/useAppAuthEvents'
import { useAppLifecycleEvents } from './lifecycle/useAppLifecycleEvents'
import { AppLockContainer } from './lock/AppLockContainer'
import { Auth2FAContainer } from './loginApproval/Auth2FAContainer'
import { NavigationPersistenceContainer } from './navigation/NavigationPersistenceContainer'

/** Draws nothing: what changes here draws nothing else again. */
const AppEvents = ({ flush }: { flush: () => void }) => {
  useAppLifecycleEvents(flush)
  useAppRefresh()
  useAppAuthEvents()
  return null
}

/** The app itself, from here on always mounted: signing out, the lock and another look happen inside. */
export const AppContainer = ({ flush }: { flush: () => void }) => {
  const { theme } = useTheme()
  return (
    <>
      <AppEvents flush={flush} />
      <StatusBar style={theme.isDark ? 'light' : 'dark'} />
      <DialogHost isFromLock>
        <AppLockContainer>
          <DialogHost>
            <ModalHost>
              <BottomSheetModalProvider>
                <AnchorProvider>
                  <NavigationPersistenceContainer />
                  <BottomSheetsContainer />
                </AnchorProvider>
                <Auth2FAContainer />
              </BottomSheetModalProvider>
            </ModalHost>
          </DialogHost>
        </AppLockContainer>
      </DialogHost>
    </>
  )
}
