import type { ViewStyle } from 'react-native'
import { Platform, StyleSheet } from 'react-native'
import type { Theme } from '@/theme'
import { Metrics } from '@/theme'

const { grid, margin } = Metrics

// A browser's window can be lower than any phone. There the keypad scrolls below its title and what it has taken.
const isInBrowser = Platform.OS === 'web'
// The area of "Log out" reaches beyond the page: room for it, or the page would always scroll.
const page = (
  isInBrowser ? { overflowY: 'auto', marginBottom: -margin, paddingBottom: margin * 2 } : {}
) as ViewStyle
const top = (isInBrowser ? { flexGrow: 1, position: 'sticky', top: 0, zIndex: 1 } : { flex: 1 }) as ViewStyle

const createBase = ({ colors }: Theme) => ({
  content: { margin, ...page },
  pin: { ...top, justifyContent: 'center' as const, backgroundColor: colors.background },
  error: { marginTop: grid * 6, color: colors.statusError },
  noError: { opacity: 0 },
})

export const enterPinScreenStyleSheetCreator = (theme: Theme) =>
  StyleSheet.create({
    ...createBase(theme),
    greeting: { marginBottom: grid * 10 },
  })

export const setupPinScreenStyleSheetCreator = (theme: Theme) =>
  StyleSheet.create({
    ...createBase(theme),
    title: { marginBottom: grid * 10 },
    confirmation: { height: grid * 4, marginTop: grid * 6 },
  })
