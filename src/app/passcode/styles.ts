import { StyleSheet } from 'react-native'
import type { Theme } from '@/theme'
import { Metrics } from '@/theme'

const { grid, margin } = Metrics

const createBase = ({ colors }: Theme) => ({
  content: { margin },
  pin: { flex: 1, justifyContent: 'center' as const },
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
