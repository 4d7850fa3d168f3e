/*
 * Builds the styles shared by the inputs, their labels and their helper lines from the theme. A
 * table describes how the sizes differ; `createSizeStyles` turns one entry into a style sheet, and
 * `styleSheetCreator` puts these beside the common base styles. Components take `baseStyles` and
 * pick a size by a name built from it, so "small" leads to `smallInputStyles`.
 */
import { StyleSheet } from 'react-native'
import type { ColorName, Theme } from '@/theme'
import { Metrics, useStyleSheet } from '@/theme'

const { grid } = Metrics

/**
 * A new size needs an entry in `looks` and a `<size>InputStyles` key in `styleSheetCreator`,
 * because the inputs build that key from the size.
 */
export type InputSize = 'small' | 'big' | 'important' | 'huge'

/**
 * Colours are held as names of the theme and looked up later, so one table serves light and dark.
 */
type SizeLook = {
  height: number
  fontSize: number
  borderWidth: number
  /**
   * Text colour without focus. If absent, the text keeps the base colour.
   */
  blurred?: ColorName
  /**
   * Border colour with focus; the text then takes `text`.
   */
  focused: ColorName
  text: ColorName
  /**
   * If absent, the prefix gets neither a font size nor a line height from here.
   */
  prefixLineHeight?: number
  /**
   * Colour of the selection, passed to the field as a property.
   */
  selection: ColorName
}

const looks: Record<InputSize, SizeLook> = {
  small: {
    height: grid * 9,
    fontSize: 16,
    borderWidth: 1,
    focused: 'contentOnBackgroundPrimary',
    text: 'contentOnBackground',
    selection: 'primary',
  },
  big: {
    height: grid * 10,
    fontSize: 16,
    borderWidth: 1,
    focused: 'primary',
    text: 'contentOnBackground',
    selection: 'primary',
  },
  important: {
    height: grid * 10,
    fontSize: 24,
    borderWidth: 2,
    blurred: 'contentOnBackgroundPrimary',
    focused: 'primary',
    text: 'contentOnBackgroundPrimary',
    prefixLineHeight: 32,
    selection: 'primarySurface25',
  },
  huge: {
    height: grid * 13.5,
    fontSize: 32,
    borderWidth: 2,
    focused: 'primary',
    text: 'contentOnBackground',
    prefixLineHeight: 38,
    selection: 'primary',
  },
}

const createSizeStyles = ({ colors }: Theme, size: InputSize) => {
  const look = looks[size]
  const { fontSize, prefixLineHeight: lineHeight } = look
  // The two go together: "important" gives the prefix size 24 on lines of 32, while "small" gives
  // an empty object and leaves both to the typography.
  const prefix = lineHeight ? { fontSize, lineHeight } : {}
  // The inputs put `base` before `inputError` and `focused`, which then replace only its border
  // colour and leave width and height alone.
  const styles = StyleSheet.create({
    // The least height: larger letters of the device make the field higher.
    base: { minHeight: look.height, fontSize, borderWidth: look.borderWidth, borderColor: colors.border },
    blurred: look.blurred ? { color: colors[look.blurred] } : { borderColor: colors.border },
    focused: { borderColor: colors[look.focused], color: colors[look.text] },
    prefixPlaceholder: { ...prefix, color: colors.contentOnBackgroundMinor },
    prefixContent: { ...prefix, color: colors[look.text] },
    inputError: { borderColor: colors.statusError },
  })
  // The selection colour is a plain string and no style, so it is added outside the style sheet.
  return { ...styles, selectionColor: colors[look.selection] }
}

const styleSheetCreator = (theme: Theme) => {
  const { colors } = theme
  // `appendedInput` belongs to the prefix and `prependedInput` to the field. Each removes the
  // border, corners and padding on the side where they meet, so that the two read as one box.
  return {
    baseStyles: StyleSheet.create({
      inputContainer: { flexDirection: 'row', alignItems: 'center', flexGrow: 0 },
      inputBase: {
        flexGrow: 1,
        flexShrink: 1,
        borderRadius: grid,
        paddingHorizontal: grid * 3,
        paddingVertical: 0,
        fontFamily: 'Roboto_400Regular',
        color: colors.contentOnBackground,
        backgroundColor: colors.contentOnColor,
      },
      inputText: { flexBasis: 0, minWidth: 0 },
      inputDisabled: { backgroundColor: colors.muted, color: colors.contentOnBackgroundMuted },
      prependedInput: {
        borderLeftWidth: 0,
        borderTopLeftRadius: 0,
        borderBottomLeftRadius: 0,
        paddingLeft: 0,
      },
      appendedInput: {
        borderRightWidth: 0,
        borderTopRightRadius: 0,
        borderBottomRightRadius: 0,
        paddingRight: 0,
        flexGrow: 0,
        flexShrink: 0,
      },
      inputPrefixContainer: { alignItems: 'center', justifyContent: 'center', minWidth: grid * 8 },
      inputPrefix: { flexDirection: 'row', justifyContent: 'center' },
      inputPlaceholder: { color: colors.contentOnBackgroundMinor },
      inputValue: { color: colors.contentOnBackground },
      inputLabelBase: {
        flexGrow: 0,
        flexShrink: 0,
        color: colors.contentOnBackgroundAdditional,
        marginBottom: grid * 2,
      },
      inputHelperTextBase: { color: colors.contentOnBackgroundMinor, marginTop: grid },
      inputHelperTextError: { color: colors.statusError },
    }),
    smallInputStyles: createSizeStyles(theme, 'small'),
    bigInputStyles: createSizeStyles(theme, 'big'),
    importantInputStyles: createSizeStyles(theme, 'important'),
    hugeInputStyles: createSizeStyles(theme, 'huge'),
  }
}

export const useInputStyles = () => useStyleSheet(styleSheetCreator)
