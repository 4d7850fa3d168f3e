import type { ComponentProps } from 'react'
import { useImperativeHandle, useLayoutEffect, useRef } from 'react'
import { TextInput as NativeInput, StyleSheet } from 'react-native'
import { isNumberPad, placeCaret, toPlainDigits } from './numbers'
import type { TextInput as phone, TextInputHandle } from './TextInput'

type Props = ComponentProps<typeof phone>
type Element = Partial<HTMLInputElement> | null | undefined

/** When the app changes a typed text, a browser moves the caret to the end, and the next key would land there. */
const keepCaret = (input: Element, place: (typed: string, caret: number, shown: string) => number) => {
  const { value: typed, selectionEnd: caret } = input ?? {}
  if (!input?.setSelectionRange || typed === undefined || typeof caret !== 'number') return
  queueMicrotask(() => {
    const { value: shown } = input
    if (shown === undefined || shown === typed) return
    const next = place(typed, caret, shown)
    input.setSelectionRange?.(next, next)
  })
}

const keepDistanceFromEnd = (typed: string, caret: number, shown: string) =>
  Math.max(0, shown.length - (typed.length - caret))

// Of the style "auto" Firefox and today's Chrome draw their ring whatever its width.
const styles = StyleSheet.create({ input: { outlineStyle: 'solid', outlineWidth: 0 } })

export const TextInput: typeof phone = ({
  ref,
  autoFocus = false,
  onChange,
  onChangeText,
  style,
  ...rest
}: Props) => {
  const isNumber = isNumberPad(rest.keyboardType)
  const input = useRef<TextInputHandle>(null)
  useImperativeHandle(ref, () => input.current as TextInputHandle, [])
  useLayoutEffect(() => {
    // With a plain `autoFocus` the browser would scroll to the field while its sheet is still sliding in.
    if (autoFocus) (input.current as unknown as Partial<HTMLElement>)?.focus?.({ preventScroll: true })
  }, [])

  // A browser undoes its own steps, which no longer fit once the app has laid out the number.
  const isLaidOut = useRef(false)
  useLayoutEffect(() => {
    const element = input.current as unknown as Partial<HTMLInputElement> | null
    const refuse = (event: InputEvent) => {
      if (isLaidOut.current && event.inputType.startsWith('history')) event.preventDefault()
    }
    element?.addEventListener?.('beforeinput', refuse)
    return () => element?.removeEventListener?.('beforeinput', refuse)
  }, [])

  const handleChange: Props['onChange'] = (event) => {
    const { inputType = '' } = (event?.nativeEvent ?? {}) as { inputType?: string }
    keepCaret(event?.target as unknown as HTMLInputElement, (...change) => {
      if (!isNumber) return keepDistanceFromEnd(...change)
      isLaidOut.current = true
      return placeCaret(...change, inputType.endsWith('Forward'))
    })
    onChange?.(event)
  }
  return (
    <NativeInput
      {...rest}
      ref={input}
      onChange={handleChange}
      onChangeText={isNumber && onChangeText ? (text) => onChangeText(toPlainDigits(text)) : onChangeText}
      style={[styles.input, style]}
    />
  )
}
