/*
 * Draws a small navigator of its own, in which `List` shows the names in `screens` and a press on
 * one navigates to it through the shared `navigationRef`. The keys of `screens` serve both as
 * titles in the list and as route names, so a screen that is added there appears in both.
 */
import { NavigationContainer } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { ListItem } from '@/components'
import { ClientGroup, TwoFactorAuthGroup } from '@/screens/flows'
import { navigationRef } from '@/services'
import { Metrics } from '@/theme'
import { Layout } from '@/ui'
import { createStackNavigator } from '../navigation/createStackNavigator'

const styles = StyleSheet.create({ frame: { height: Metrics.grid * 180, margin: -Metrics.margin } })

/** Screens to which nothing in the app leads. */
const screens = {
  NotificationHelpScreen: TwoFactorAuthGroup.NotificationHelpScreen,
  Setup2FAMailScreen: ClientGroup.Setup2FAMailScreen,
}

/**
 * `Object.keys` gives plain strings, and the cast lets one pass as a route name.
 */
const List = () => (
  <Layout>
    {Object.keys(screens).map((name) => (
      <ListItem key={name} title={name} onPress={() => navigationRef.navigate(name as never)} />
    ))}
  </Layout>
)

const Stack = createStackNavigator<Record<'List' | keyof typeof screens, undefined>>({
  List: { getComponent: () => List },
  ...screens,
})

export const ScreenStates = () => (
  <View style={styles.frame}>
    <NavigationContainer ref={navigationRef} documentTitle={{ enabled: false }}>
      <Stack />
    </NavigationContainer>
  </View>
)
