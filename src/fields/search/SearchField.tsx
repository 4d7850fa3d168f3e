/*
 * Draws a search bar with a loupe, a cross that clears the text and a "Cancel" button beside it.
 * The owner holds the value, but the field shows typed text before that value comes back, in one
 * of two ways: on a page as an optimistic state within a transition, in a sheet through
 * useTypedText. Typing, the cross and "Cancel" all go through one handler, so the owner hears of
 * each in the same manner. A ref gives the owner the same cancel as the button.
 */
import type { Ref } from 'react'
import { startTransition, useImperativeHandle, useOptimistic, useRef, useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { Keyboard, StyleSheet, View } from 'react-native'
import type { TextInputHandle } from '@/device'
import { openKeyboard } from '@/device'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import type { InputProps } from '../../ui/input/Input'
import { Input } from '../../ui/input/Input'
import { keepFocus } from '../../ui/keepFocus'
import { Picture } from '../../ui/Picture'
import { Touchable } from '../../ui/Touchable'
import { useTypedText } from './useTypedText'

export interface SearchFieldHandle {
  /** As a press on "Cancel". */
  cancel: () => void
  focus: () => void
  blur: () => void
  isFocused: () => boolean
}

/**
 * The ref gives the handle above instead of the input's own, and the style goes to the whole row,
 * not to the input.
 */
export type SearchFieldProps = Omit<InputProps, 'ref' | 'style'> & {
  ref?: Ref<SearchFieldHandle>
  onCancel?: () => void
  /** Whether "Cancel" empties the text. */
  resetOnCancel?: boolean
  style?: StyleProp<ViewStyle>
}

const { grid, margin } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center' },
    field: { flex: 1 },
    input: { paddingLeft: grid * 11, paddingRight: grid * 7, borderWidth: 0, backgroundColor: colors.minor },
    loupe: { position: 'absolute', left: grid * 2, top: 6, width: 24, height: 24, pointerEvents: 'none' },
    cross: { position: 'absolute', right: grid * 2, top: grid * 2.5 },
    crossPicture: { width: 16, height: 16 },
    cancel: { paddingLeft: margin, color: colors.contentOnBackgroundPrimary },
    pressed: { color: colors.primaryAction },
  })

// Milliseconds between "Cancel" and the closing of the keyboard: the text is emptied before the page may move.
const blurDelay = 100

/** The search bar of lists and of the search sheet. */
export const SearchField = ({
  ref,
  value = '',
  onChangeText,
  onCancel,
  resetOnCancel = true,
  onFocus,
  onBlur,
  style,
  ...rest
}: SearchFieldProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  const inputRef = useRef<TextInputHandle>(null)
  const [isActive, setIsActive] = useState(false)

  // A typed letter shows at once. The list is redrawn in a transition, which the next key interrupts.
  const [pageText, showText] = useOptimistic(value)
  // Both hooks run at each drawing, since hooks can't be called conditionally; the next line picks
  // the text that counts.
  const [sheetText, showInSheet] = useTypedText(value)
  const text = rest.inBottomSheet ? sheetText : pageText
  const handleChangeText = (typed: string) => {
    // No transition here: the text is noted before the owner is told, so that its return as a
    // value is recognised as the field's own.
    if (rest.inBottomSheet) {
      showInSheet(typed)
      return onChangeText?.(typed)
    }
    // The optimistic text lasts only as long as this transition. An owner that doesn't take over
    // the typed text as its value gets the old value back in the field.
    startTransition(() => {
      showText(typed)
      onChangeText?.(typed)
    })
  }
  const hasText = text !== ''

  const focus = () => openKeyboard(inputRef.current)
  const blur = () => inputRef.current?.blur()
  const cancel = () => {
    setIsActive(false)
    // Comes before onCancel, so the owner has already been told of the empty text when it hears of
    // the cancelling.
    if (resetOnCancel) handleChangeText('')
    onCancel?.()
    // The field may be gone when the time is up, which the optional call in blur allows for.
    setTimeout(() => {
      blur()
      Keyboard.dismiss()
    }, blurDelay)
  }
  const clear = () => {
    handleChangeText('')
    // Keeps the keyboard open for the next search, unlike "Cancel".
    focus()
  }
  // Without a list of dependencies the handle is renewed at each drawing, so cancel works with the
  // latest onCancel and resetOnCancel.
  useImperativeHandle(ref, () => ({
    cancel,
    focus,
    blur,
    isFocused: () => inputRef.current?.isFocused() ?? false,
  }))

  return (
    <View style={[styles.row, style]}>
      <View style={styles.field}>
        <Input
          ref={inputRef}
          accessibilityLabel={rest.placeholder ?? 'Search'}
          autoCorrect={false}
          placeholder="Search"
          value={text}
          onChangeText={handleChangeText}
          onFocus={(event) => {
            // Leaving the field doesn't undo the next step. Only cancel does, so the button stays
            // after the keyboard has closed, even with no text.
            onFocus?.(event)
            setIsActive(true)
          }}
          onBlur={onBlur}
          style={styles.input}
          {...rest}
        />
        <Picture source="components.search.loupe" contentFit="contain" style={styles.loupe} />
        {hasText && (
          <Touchable
            {...keepFocus}
            accessibilityLabel="Clear"
            hitSlop={14}
            onPress={clear}
            style={styles.cross}
            testID="clear-search"
          >
            <Picture source="components.search.cross" contentFit="contain" style={styles.crossPicture} />
          </Touchable>
        )}
      </View>
      {(isActive || hasText) && (
        <Touchable accessibilityLabel="Cancel" hitSlop={12} onPress={cancel} testID="cancel-search">
          {({ pressed }) => (
            <Typography lineHeight="small" style={[styles.cancel, pressed && styles.pressed]}>
              Cancel
            </Typography>
          )}
        </Touchable>
      )}
    </View>
  )
}
