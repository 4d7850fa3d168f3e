import { DefaultTheme, NavigationContainer } from '@react-navigation/native'
import { navigationRef } from '@/services'
import type { Theme } from '@/theme'
import { useTheme } from '@/theme'
import { RootNavigator } from './RootNavigator'
import { useNavigationPersistence } from './useNavigationPersistence'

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
  const { handleReady, handleChangeState } = useNavigationPersistence()
  return (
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
  )
}
