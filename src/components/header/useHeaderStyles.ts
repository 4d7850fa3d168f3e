/*
 * Builds the layout shared by the header's parts and two colour schemes from the theme. `Header`
 * splits off `base` and picks a scheme by its `type`, while the two buttons need only `base`.
 */
import { I18nManager, StyleSheet } from 'react-native'
import type { Theme } from '@/theme'
import { Metrics, useStyleSheet } from '@/theme'

const { grid, margin, headerHeight } = Metrics

/**
 * The keys beside `base` have to match the values of the header's `type`, and each scheme needs a
 * title, a link and an icon colour.
 */
const styleSheetCreator = ({ colors }: Theme) => ({
  base: StyleSheet.create({
    bar: { backgroundColor: colors.background },
    // Presses beside the header's buttons reach the content under it.
    transparent: { backgroundColor: 'transparent', pointerEvents: 'box-none' },
    row: { flexDirection: 'row', alignItems: 'center', minHeight: headerHeight, pointerEvents: 'box-none' },
    title: { flex: 1, paddingHorizontal: grid * 2, pointerEvents: 'box-none' },
    atEdge: { paddingLeft: margin },
    // With these insets the letters of a text button stand one margin from the edge.
    leftPart: { marginLeft: grid * 2 },
    rightPart: { marginRight: grid * 2 },
    textButton: { minHeight: grid * 11, justifyContent: 'center', paddingHorizontal: grid * 2 },
    backButton: { width: 48, height: 48, marginLeft: 3, alignItems: 'center', justifyContent: 'center' },
  }),
  default: {
    title: colors.contentOnBackground,
    link: colors.contentOnBackgroundPrimary,
    icon: colors.primary,
  },
  color: {
    title: colors.contentOnColorWhite,
    link: colors.contentOnColorWhite,
    icon: colors.contentOnColorWhite,
  },
})

export const useHeaderStyles = () => useStyleSheet(styleSheetCreator)

/**
 * Mirrored in right-to-left layouts, so that the arrow still points back. With the button's margin
 * the icon starts 3 + (48 - 24) / 2 = 15 points from the edge.
 */
export const iconStyle = StyleSheet.create({
  backIcon: { width: 24, height: 24, margin: 3, transform: [{ scaleX: I18nManager.isRTL ? -1 : 1 }] },
})
