import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { KeyboardProvider } from 'react-native-keyboard-controller'
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context'

const styles = StyleSheet.create({ root: { flex: 1 } })

/**
 * What safe areas, gestures and the keyboard need around the whole app. It needs no store, so these large libraries
 * load while the stored state is read.
 */
export const RootView = ({ children }: { children: ReactNode }) => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics}>
    <GestureHandlerRootView style={styles.root}>
      <KeyboardProvider>{children}</KeyboardProvider>
    </GestureHandlerRootView>
  </SafeAreaProvider>
)
