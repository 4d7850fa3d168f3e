/*
 * Turns theme colours into the plain and the selected look of a chip, once for filters and once
 * for sorts. Both creators pass their colours through `toStyles`, and `Chip` picks one of the two
 * results by `isSelected`.
 */
import { StyleSheet } from 'react-native'
import type { Theme } from '@/theme'
import { useStyleSheet } from '@/theme'

type Look = { border: string; fill: string; title: string }

/**
 * `Chip` also reads `title.color` to tint its pictures, so the colour has to stay in this part.
 */
const toStyles = ({ border, fill, title }: Look) =>
  StyleSheet.create({ container: { borderColor: border, backgroundColor: fill }, title: { color: title } })

const filterStyleSheetCreator = ({ colors }: Theme) => ({
  baseStyles: toStyles({
    border: colors.border,
    fill: colors.background,
    title: colors.contentOnBackgroundAdditional,
  }),
  selectedStyles: toStyles({
    border: 'transparent',
    fill: colors.contentOnBackgroundAdditional,
    title: colors.contentOnColor,
  }),
})

/**
 * The title keeps its colour when selected; only the border and the fill change.
 */
const sortStyleSheetCreator = ({ colors }: Theme) => ({
  baseStyles: toStyles({
    border: colors.primarySurface25,
    fill: colors.background,
    title: colors.contentOnBackgroundPrimary,
  }),
  selectedStyles: toStyles({
    border: 'transparent',
    fill: colors.primarySurface10,
    title: colors.contentOnBackgroundPrimary,
  }),
})

export const useFilterStyles = () => useStyleSheet(filterStyleSheetCreator)
export const useSortStyles = () => useStyleSheet(sortStyleSheetCreator)

/**
 * Sort looks fit this type because both creators return the same shape.
 */
export type ChipLooks = ReturnType<typeof useFilterStyles>
