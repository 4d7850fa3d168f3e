import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import type { Theme } from '@/theme'
import { useStyleSheet } from '@/theme'
import { OutsidePressProvider } from '@/ui'

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({ whole: { flex: 1, backgroundColor: colors.background } })

/** Lies under the whole app, in the client's look, and hears of presses beside something. */
export const Background = ({ children }: { children: ReactNode }) => {
  const styles = useStyleSheet(styleSheetCreator)
  return <OutsidePressProvider style={styles.whole}>{children}</OutsidePressProvider>
}
