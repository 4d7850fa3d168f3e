import { BottomSheetModalProvider } from '@gorhom/bottom-sheet'
import { StatusBar } from 'expo-status-bar'
import { useEffect } from 'react'
import { BottomSheetsContainer, SheetBoundary } from '@/bottomSheets'
import { ModalHost } from '@/components'
import { PageUnderSheets } from '@/sheets'
import { useTheme } from '@/theme'
import { AnchorProvider } from '@/ui'
import { DialogHost } from './dialogs/DialogHost'
import { AppBoundary } from './failures/AppBoundary'
import { DataRefresh } from './lifecycle/DataRefresh'
import { useAppAuthEvents } from './lifecycle/useAppAuthEvents'
import { useAppLifecycleEvents } from './lifecycle/useAppLifecycleEvents'
import { followLinks } from './links/followLinks'
import { AppLockContainer } from './lock/AppLockContainer'
import { Auth2FAContainer } from './loginApproval/Auth2FAContainer'
import { NavigationPersistenceContainer } from './navigation/NavigationPersistenceContainer'
import { Offers } from './navigation/Offers'

/** Draws nothing, so that a change in these hooks redraws nothing else. */
const AppEvents = ({ flush }: { flush: () => void }) => {
  useAppLifecycleEvents(flush)
  useAppAuthEvents()
  return null
}

/** All that the lock covers. */
const ClientApp = () => (
  <DialogHost>
    <ModalHost>
      <BottomSheetModalProvider>
        <AnchorProvider>
          <PageUnderSheets>
            <NavigationPersistenceContainer />
          </PageUnderSheets>
          <BottomSheetsContainer />
          <Offers />
        </AnchorProvider>
        <SheetBoundary>
          <Auth2FAContainer />
        </SheetBoundary>
      </BottomSheetModalProvider>
    </ModalHost>
  </DialogHost>
)

/** The app itself, from here on always mounted: signing out, the lock and another look happen inside. */
export const AppContainer = ({ flush }: { flush: () => void }) => {
  const { theme } = useTheme()
  // Links are listened for from the start. One that arrives while the app is still being drawn waits for that.
  useEffect(followLinks, [])
  return (
    <>
      <StatusBar style={theme.isDark ? 'light' : 'dark'} />
      <DialogHost isFromLock>
        <AppBoundary>
          <AppLockContainer>
            <DataRefresh />
            <AppEvents flush={flush} />
            <ClientApp />
          </AppLockContainer>
        </AppBoundary>
      </DialogHost>
    </>
  )
}
