import type { ComponentProps } from 'react'
import { useImperativeHandle, useLayoutEffect, useRef } from 'react'
import { TextInput as NativeInput, StyleSheet } from 'react-native'
import type { TextInput as phone, TextInputHandle } from './TextInput'

type Props = ComponentProps<typeof phone>

/**
 * A browser moves the caret to the end whenever the text is written anew, so that the next digit would land
 * there. Phones keep its distance from the end, which also holds while thousands are grouped.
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
    // Browsers would scroll a sheet that is still on its way in to where the field will be.
    if (autoFocus) (input.current as unknown as Partial<HTMLElement>)?.focus?.({ preventScroll: true })
  }, [])
  const handleChange: Props['onChange'] = (event) => {
    keepCaret(event?.target as unknown as HTMLInputElement)
    onChange?.(event)
  }
  return <NativeInput {...rest} ref={input} onChange={handleChange} style={[styles.input, style]} />
}
