import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { KeyboardProvider } from 'react-native-keyboard-controller'
import type { Theme } from '@/theme'
import { useStyleSheet } from '@/theme'
import { OutsidePressProvider } from '@/ui'

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({ root: { flex: 1, backgroundColor: colors.background } })

/** What gestures, the keyboard and presses beside something need around the whole app. */
export const RootView = ({ children }: { children: ReactNode }) => {
  const styles = useStyleSheet(styleSheetCreator)
  return (
    <GestureHandlerRootView style={styles.root}>
      <KeyboardProvider>
        <OutsidePressProvider style={styles.root}>{children}</OutsidePressProvider>
      </KeyboardProvider>
    </GestureHandlerRootView>
  )
}
