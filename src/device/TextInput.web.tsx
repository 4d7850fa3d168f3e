import type { ComponentProps } from 'react'
import { useImperativeHandle, useLayoutEffect, useRef } from 'react'
import { TextInput as NativeInput, StyleSheet } from 'react-native'
import type { TextInput as phone, TextInputHandle } from './TextInput'

type Props = ComponentProps<typeof phone>

/**
 * When the app formats a typed text, a browser moves the caret to the end, and the next digit would land there.
 * Like phones, this keeps the caret's distance from the end, also when a thousands separator is added.
 */
const keepCaret = (input: Partial<HTMLInputElement> | null | undefined) => {
  const { value: typed, selectionEnd: caret } = input ?? {}
  if (!input?.setSelectionRange || typed === undefined || typeof caret !== 'number') return
  const fromEnd = typed.length - caret
  queueMicrotask(() => {
    if (input.value === undefined || input.value === typed) return
    const place = Math.max(0, input.value.length - fromEnd)
    input.setSelectionRange?.(place, place)
  })
}

const styles = StyleSheet.create({ input: { outlineWidth: 0 } })

export const TextInput: typeof phone = ({ ref, autoFocus = false, onChange, style, ...rest }: Props) => {
  const input = useRef<TextInputHandle>(null)
  useImperativeHandle(ref, () => input.current as TextInputHandle, [])
  useLayoutEffect(() => {
    // With a plain `autoFocus` the browser would scroll to the field while its sheet is still sliding in.
    if (autoFocus) (input.current as unknown as Partial<HTMLElement>)?.focus?.({ preventScroll: true })
  }, [])
  const handleChange: Props['onChange'] = (event) => {
    keepCaret(event?.target as unknown as HTMLInputElement)
    onChange?.(event)
  }
  return <NativeInput {...rest} ref={input} onChange={handleChange} style={[styles.input, style]} />
}
