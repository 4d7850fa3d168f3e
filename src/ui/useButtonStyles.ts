/*
 * Provides the styles of buttons: `base` holds shape and spacing without any colour, and each look
 * beside it holds the colours for the default, pressed and disabled states. All looks come from
 * `createLook` and so have the same keys, which lets a button change its look without other code.
 */
import { StyleSheet } from 'react-native'
import type { ColorName, Theme } from '@/theme'
import { Metrics, useStyleSheet } from '@/theme'

const { grid } = Metrics

/**
 * Names of theme colours, not colours, so that one look serves every theme. Each state needs a
 * text colour; a background or border may be left out.
 */
type Look = {
  background?: ColorName
  border?: ColorName
  disabledBackground?: ColorName
  disabledBorder?: ColorName
  text: ColorName
  pressedText: ColorName
  disabledText: ColorName
}

/**
 * A colour that is left out adds no key at all, so in a style array the one before it stays: a
 * disabled `outline` laid over its default keeps `cardBackground`. `disabledContainer` sets no
 * border width and relies on that of `defaultContainer`.
 */
const createLook = ({ colors }: Theme, look: Look) =>
  StyleSheet.create({
    defaultContainer: {
      ...(look.background && { backgroundColor: colors[look.background] }),
      ...(look.border && { borderWidth: 1, borderColor: colors[look.border] }),
    },
    disabledContainer: {
      ...(look.disabledBackground && { backgroundColor: colors[look.disabledBackground] }),
      ...(look.disabledBorder && { borderColor: colors[look.disabledBorder] }),
    },
    defaultText: { color: colors[look.text] },
    pressedText: { color: colors[look.pressedText] },
    disabledText: { color: colors[look.disabledText] },
  })

/**
 * The title stays the same in all states, so only the container's colours tell that a button is
 * disabled. `as const` keeps the names literal; as plain strings they wouldn't fit `ColorName`.
 */
const white = {
  text: 'contentOnColorWhite',
  pressedText: 'contentOnColorWhite',
  disabledText: 'contentOnColorWhite',
} as const

/**
 * `outlineOnColor` has no background, so the coloured surface beneath shows through, whereas
 * `outline` and `text` bring their own.
 */
const styleSheetCreator = (theme: Theme) => ({
  // Heights are the least ones: a title in a larger font makes the button higher.
  base: StyleSheet.create({
    container: { flexDirection: 'row', alignItems: 'flex-start' },
    button: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      paddingVertical: grid,
      borderRadius: grid * 2,
      overflow: 'hidden',
    },
    big: { minHeight: grid * 13, paddingHorizontal: grid * 10 },
    small: { minHeight: grid * 10, paddingHorizontal: grid * 7 },
    block: { flexGrow: 1, flexShrink: 1 },
    // A title that fills its line stays off the round corners.
    wide: { paddingHorizontal: grid * 2 },
    roundedContainer: { borderRadius: grid * 5 },
    text: { fontVariant: ['tabular-nums'], flexShrink: 1 },
    icon: { marginRight: grid * 2 },
  }),
  primary: createLook(theme, { ...white, background: 'primary', disabledBackground: 'primaryDisabled' }),
  secondary: createLook(theme, {
    ...white,
    background: 'secondary',
    disabledBackground: 'secondaryDisabled',
  }),
  outline: createLook(theme, {
    background: 'cardBackground',
    border: 'contentOnBackgroundPrimary',
    disabledBorder: 'primaryDisabled',
    text: 'contentOnBackgroundPrimary',
    pressedText: 'primaryDisabled',
    disabledText: 'primaryDisabled',
  }),
  outlineOnColor: createLook(theme, {
    ...white,
    border: 'contentOnColorWhite',
    disabledBorder: 'primaryDisabled',
  }),
  text: createLook(theme, {
    background: 'background',
    text: 'contentOnBackgroundPrimary',
    pressedText: 'primaryAction',
    disabledText: 'primaryDisabled',
  }),
})

export const useButtonStyles = () => useStyleSheet(styleSheetCreator)
