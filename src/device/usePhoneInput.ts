import { useLayoutEffect, useState } from 'react'
import { Platform } from 'react-native'
import { activity } from './activity'
import { isNumberPad, placeCaret, readKeys, toPlainDigits } from './numbers'
import type { TextInputProps } from './TextInput'

interface Change {
  text: string
  caret: number
}

/** Both phones send the caret with a change, which React Native's types don't know. */
type Selection = { selection?: { end: number } }

/** What a phone's text inputs need beyond React Native: the props for one of its own. */
export const usePhoneInput = ({ onChange, onSubmitEditing, ...rest }: TextInputProps): TextInputProps => {
  const { value = '', keyboardType, cursorColor, selectionColor, onChangeText } = rest
  const isNumber = isNumberPad(keyboardType)

  // The change that is being answered. The phone takes the new text and the caret's place together, and refuses both when
  // another key has come since. For one drawing only: a selection that stayed would hold the caret there.
  const [change, setChange] = useState<Change>()
  useLayoutEffect(() => {
    if (change) setChange(undefined)
  }, [change])
  const isLaidOut = change !== undefined && change.text !== value
  const place = isLaidOut ? placeCaret(change.text, change.caret, value) : 0

  const handleChange: TextInputProps['onChange'] = (event) => {
    const { text, selection }: typeof event.nativeEvent & Selection = event.nativeEvent
    const caret = selection?.end ?? text.length
    // Behind the last digit the caret stays there by itself. Android puts it before a text that it has filled in. What a
    // deletion leaves can still have the layout of some keys ago.
    const isFilledIn = caret === 0 && !readKeys(value).endsWith(readKeys(text))
    if (isNumber && caret < text.length) setChange({ text, caret: isFilledIn ? text.length : caret })
    onChange?.(event)
  }

  return {
    ...rest,
    ...(isLaidOut && { selection: { start: place, end: place } }),
    // An iPhone has one colour for the caret and the selection, which it makes paler by itself.
    selectionColor: Platform.OS === 'ios' ? (cursorColor ?? selectionColor) : selectionColor,
    onChange: activity.heardBy(handleChange),
    onChangeText: isNumber && onChangeText ? (text) => onChangeText(toPlainDigits(text)) : onChangeText,
    onSubmitEditing: activity.guard(onSubmitEditing),
  }
}
