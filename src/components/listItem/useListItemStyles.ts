/*
 * Holds the looks of a list row, grouped by state and rebuilt from the theme's colours. The
 * disabled group has colours only, so it has to be combined with the default one.
 */
import { StyleSheet } from 'react-native'
import type { Theme } from '@/theme'
import { Metrics, useStyleSheet } from '@/theme'

const { grid, margin } = Metrics

/**
 * The line is the bottom border of the content itself. Padding therefore leaves it running from
 * edge to edge, while a margin shortens it together with the content; the texts start at the same
 * place in both cases.
 */
const styleSheetCreator = ({ colors }: Theme) => ({
  default: StyleSheet.create({
    content: {
      flexDirection: 'row',
      alignItems: 'center',
      flexGrow: 1,
      paddingVertical: 18,
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderBottomColor: colors.border,
    },
    solidBorder: { paddingHorizontal: margin },
    indentBorder: { marginHorizontal: margin },
    contentAlignTop: { alignItems: 'flex-start' },
    lastLine: { borderBottomWidth: 0 },
    leftPartContainer: { marginRight: margin / 2 },
    rightPartContainer: { marginLeft: margin / 2 },
    textContainer: { flexGrow: 1, flexShrink: 1, flexBasis: 0 },
    text: {},
    subtitle: { color: colors.contentOnBackgroundMinor, marginTop: grid * 2 },
    subtitleContainer: { marginTop: grid * 2 },
  }),
  pressed: StyleSheet.create({ container: { backgroundColor: colors.minor } }),
  disabled: StyleSheet.create({
    text: { color: colors.contentOnBackgroundMuted },
    subtitle: { color: colors.contentOnBackgroundMuted },
  }),
})

export const useListItemStyles = () => useStyleSheet(styleSheetCreator)
