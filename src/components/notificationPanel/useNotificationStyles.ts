/*
 * Makes two style sheets from the theme, one for plain text rows and one for cards, and returns
 * both from one hook.
 */
import { StyleSheet } from 'react-native'
import type { Theme } from '@/theme'
import { Metrics, useStyleSheet } from '@/theme'

const { grid, margin } = Metrics

/**
 * `text` and `link` must exist in both sheets, since PanelContent picks one sheet and reads these
 * names from it. `row` and `column` are in `baseStyles` only and lay out cards too.
 */
const styleSheetCreator = ({ colors }: Theme) => ({
  baseStyles: StyleSheet.create({
    row: { flexDirection: 'row', gap: grid * 3, padding: margin },
    column: { flex: 1, justifyContent: 'center', gap: grid },
    text: { color: colors.contentOnBackground },
    link: { color: colors.contentOnBackgroundPrimary },
  }),
  card: StyleSheet.create({
    box: { borderRadius: grid * 2, backgroundColor: colors.primarySurface85 },
    pressed: { backgroundColor: colors.primarySurface45 },
    disabled: { backgroundColor: colors.primaryDisabled },
    text: { color: colors.contentOnColorWhite },
    link: { color: colors.contentOnColorWhite, textDecorationLine: 'underline' },
  }),
})

/** Of the two panels that show text: the plain row and the card. */
export const useNotificationStyles = () => useStyleSheet(styleSheetCreator)
