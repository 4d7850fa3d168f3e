// biome-ignore-all lint/correctness/noReactNativeRawText: only browsers draw this
import { format } from 'date-fns/format'
import { parse } from 'date-fns/parse'
import type { CSSProperties } from 'react'
import { useEffect, useRef, useState } from 'react'
import { back } from './back'
import type { DatePickerProps, DatePicker as phone } from './DatePicker'
import { place } from './place'

const pattern = 'yyyy-MM-dd'
const toText = (date?: Date) => date && format(date, pattern)

const text: CSSProperties = { font: '16px Roboto_400Regular, sans-serif' }
const styles = {
  dialog: {
    ...text,
    width: 240,
    padding: '24px 24px 12px',
    // In the dark look the dialog is no lighter than the page behind it, so it needs an edge.
    border: '1px solid rgba(128, 128, 128, 0.4)',
    borderRadius: 16,
    // Darkens the page: the dialog's own backdrop takes no style from here.
    boxShadow: '0 0 0 100vmax rgba(0, 0, 0, 0.5)',
  },
  input: { ...text, boxSizing: 'border-box', width: '100%', height: 44, margin: '8px 0 16px' },
  buttons: { display: 'flex', justifyContent: 'flex-end', gap: 8 },
  button: { ...text, minWidth: 64, height: 44, border: 0, background: 'none' },
} satisfies Record<string, CSSProperties>

/** The browser's own date field, in a native dialog that is hidden whenever the view around it is. */
export const DatePicker: typeof phone = (props: DatePickerProps) => {
  const { value, minimumDate, maximumDate, isDark, accentColor, onSelect, onDismiss } = props
  const button = { ...styles.button, color: accentColor }
  const dialogRef = useRef<HTMLDialogElement>(null)
  const inputRef = useRef<HTMLInputElement>(null)
  const [opener] = useState(place.get)
  useEffect(() => {
    dialogRef.current?.showModal()
    return () => place.goBackTo(opener)
  }, [])
  useEffect(
    () =>
      back.add(() => {
        onDismiss()
        return true
      }),
    [onDismiss],
  )
  return (
    <dialog
      ref={dialogRef}
      aria-label="Choose a date"
      // "Escape" closes the dialog through the app's back handlers instead.
      onCancel={(event) => event.preventDefault()}
      style={{ ...styles.dialog, colorScheme: isDark ? 'dark' : 'light', accentColor }}
    >
      <form
        onSubmit={(event) => {
          event.preventDefault()
          onSelect(parse(inputRef.current?.value ?? '', pattern, value))
        }}
      >
        <label>
          Date
          <input
            ref={inputRef}
            type="date"
            required
            defaultValue={toText(value)}
            min={toText(minimumDate)}
            max={toText(maximumDate)}
            style={styles.input}
          />
        </label>
        <div style={styles.buttons}>
          <button type="button" onClick={onDismiss} style={button}>
            Cancel
          </button>
          <button type="submit" style={button}>
            OK
          </button>
        </div>
      </form>
    </dialog>
  )
}
