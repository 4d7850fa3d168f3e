import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import type { Theme } from '@/theme'
import { useStyleSheet } from '@/theme'
import { OutsidePressProvider } from '@/ui'

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({ whole: { flex: 1, backgroundColor: colors.background } })

/** Fills the screen under the whole app with the background colour, and lets its parts know of presses beside them. */
export const Background = ({ children }: { children: ReactNode }) => {
  const styles = useStyleSheet(styleSheetCreator)
  return <OutsidePressProvider style={styles.whole}>{children}</OutsidePressProvider>
}
