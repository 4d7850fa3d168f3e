import type { ReactNode } from 'react'
import { Platform, StyleSheet } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { KeyboardProvider } from 'react-native-keyboard-controller'
import type { Theme } from '@/theme'
import { Metrics, useStyleSheet } from '@/theme'
import { OutsidePressProvider } from '@/ui'

// In a wide browser window the app keeps the width of a phone.
const frame = Platform.OS === 'web' && {
  width: '100%' as const,
  maxWidth: Metrics.window.width,
  alignSelf: 'center' as const,
}

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({ root: { flex: 1, backgroundColor: colors.background } })

/** What gestures, the keyboard and presses beside something need around the whole app. */
export const RootView = ({ children }: { children: ReactNode }) => {
  const styles = useStyleSheet(styleSheetCreator)
  return (
    <GestureHandlerRootView style={styles.root}>
      <KeyboardProvider>
        <OutsidePressProvider style={[styles.root, frame]}>{children}</OutsidePressProvider>
      </KeyboardProvider>
    </GestureHandlerRootView>
  )
}
