import type { TextStyle } from 'react-native'
import { Platform, StyleSheet } from 'react-native'
import type { Theme } from '@/theme'
import { Metrics, useStyleSheet } from '@/theme'

const { grid } = Metrics

/** Lengths of a field in letters of the usual size. */
export const InputMetrics = {
  inputHeight: 60,
  multilineHeight: 150,
  normalBlockHeight: 22,
  bigBlockHeight: 38,
  border: 2,
  outsideLabelFontSize: 14,
  insideLabelFontSize: 18,
  outsideLabelLineHeight: 16,
  insideLabelLineHeight: 22,
  outsideLabelTop: 8,
  normalInputFontSize: 18,
  bigInputFontSize: 32,
}

const styleSheetCreator = ({ colors }: Theme) => {
  const text = {
    fontFamily: 'Roboto_400Regular',
    color: colors.contentOnBackground,
    padding: 0,
    // With it, Android's text is higher than its field, and a finger on that would scroll the text in place of the page.
    includeFontPadding: false,
  }
  const input = { ...text, flexGrow: 1, flexShrink: 1, flexBasis: 0, minWidth: 0, marginRight: 12 }
  return {
    baseStyles: StyleSheet.create({
      container: { gap: grid },
      box: {
        flexDirection: 'row',
        borderWidth: InputMetrics.border,
        borderRadius: grid * 3,
        borderColor: colors.inputBorder,
        backgroundColor: colors.inputBackground,
      },
      error: { borderColor: colors.statusError },
      focused: { borderColor: colors.primary, backgroundColor: colors.background },
      disabled: { backgroundColor: colors.inputBackgroundDisabled },
      disabledText: { color: colors.contentOnBackgroundMinor },
      besideIcon: { marginRight: grid * 11 },
      besideIcons: { marginRight: grid * 20 },
      untouchable: { pointerEvents: 'none' },
      // A text that takes no input can't be scrolled, so a browser ends a long one with an ellipsis.
      shortened: Platform.OS === 'web' ? ({ textOverflow: 'ellipsis' } as TextStyle) : {},
      multiline: { textAlignVertical: 'top' },
      icons: {
        position: 'absolute',
        top: 16,
        right: 16,
        height: 24,
        flexDirection: 'row',
        // On a small phone the cross would touch a long label.
        gap: Metrics.isSmallDevice ? grid * 2 : Metrics.margin,
      },
      label: { position: 'absolute', left: 18, right: 18, top: 0, transformOrigin: 'left top' },
      labelBesideIcon: { right: grid * 11 },
      /** The risen label is scaled down, so its box can be wider than the field. */
      labelRisen: { right: 'auto', width: '115%' },
      labelText: { color: colors.contentOnBackgroundAdditional },
      hint: { marginHorizontal: 20, color: colors.contentOnBackgroundAdditional },
      hintOnColor: { color: colors.contentOnColorWhite },
      errorText: { color: colors.statusError },
      errorOnColor: { color: colors.statusErrorOnColor },
    }),
    normalInputStyles: StyleSheet.create({
      box: {},
      input: { ...input, fontSize: InputMetrics.normalInputFontSize, marginLeft: 18 },
      prefix: { ...text, fontSize: InputMetrics.normalInputFontSize, marginLeft: 18 },
      prefixed: { marginLeft: 1 },
    }),
    bigInputStyles: StyleSheet.create({
      box: { alignItems: 'center' },
      input: { ...input, fontSize: InputMetrics.bigInputFontSize, marginLeft: 18 },
      prefix: { ...text, fontSize: InputMetrics.bigInputFontSize, marginLeft: 18 },
      prefixed: { marginLeft: grid },
    }),
  }
}

/** `mode` "light" keeps the light look on a coloured surface. */
export const useInputStyles = (mode?: 'light') => useStyleSheet(styleSheetCreator, mode)
