/*
 * Puts the root navigator into the navigation container and dresses it in the current theme's
 * colours. The container's ready and state events go to useNavigationPersistence, which is also
 * handed the screen-change handler of useAppUpdate. The two update sheets lie beside the
 * container, so they get no navigation context from it.
 */
import { DefaultTheme, NavigationContainer } from '@react-navigation/native'
import { OTAUpdateSheet, StoreUpdateSheet } from '@/bottomSheets'
import { useAppUpdate } from '@/hooks'
import { navigationRef } from '@/services'
import { SheetOnDemand } from '@/sheets'
import type { Theme } from '@/theme'
import { useTheme } from '@/theme'
import { RootNavigator } from './RootNavigator'
import { useNavigationPersistence } from './useNavigationPersistence'

/**
 * The container takes this object as a whole and fills in no defaults, so the library's fonts are
 * passed on. Cards share the background's colour.
 */
const toNavigationTheme = ({ isDark, colors }: Theme) => ({
  dark: isDark,
  fonts: DefaultTheme.fonts,
  colors: {
    primary: colors.primary,
    background: colors.background,
    card: colors.background,
    text: colors.contentOnBackground,
    border: colors.border,
    notification: colors.statusError,
  },
})

export const NavigationPersistenceContainer = () => {
  const { theme } = useTheme()
  const { otaUpdateSheetRef, storeUpdateSheetRef, handleChangeScreen } = useAppUpdate()
  const { handleReady, handleChangeState } = useNavigationPersistence({ onChangeScreen: handleChangeScreen })
  return (
    <>
      <NavigationContainer
        ref={navigationRef}
        theme={toNavigationTheme(theme)}
        // A browser's tab would show the name of the route.
        documentTitle={{ enabled: false }}
        onReady={handleReady}
        onStateChange={handleChangeState}
      >
        <RootNavigator />
      </NavigationContainer>
      <SheetOnDemand ref={otaUpdateSheetRef} sheet={OTAUpdateSheet} />
      <SheetOnDemand ref={storeUpdateSheetRef} sheet={StoreUpdateSheet} />
    </>
  )
}
