import type { ViewStyle } from 'react-native'
import { Platform, StyleSheet } from 'react-native'
import type { Theme } from '@/theme'
import { Metrics } from '@/theme'

const { grid, margin } = Metrics

// A browser's window can be lower than any phone. There the page scrolls, from its title on.
const { page, top } =
  Platform.OS === 'web'
    ? { page: { overflowY: 'auto' } as ViewStyle, top: { flexGrow: 1 } }
    : { page: {}, top: { flex: 1 } }

const createBase = ({ colors }: Theme) => ({
  content: { ...page, margin },
  pin: { ...top, justifyContent: 'center' as const },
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
