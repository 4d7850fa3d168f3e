import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { FocusTrap as phone } from './FocusTrap'
import { focus } from './focus'
import { keys } from './keys'
import { place } from './place'

/** The open dialogs; the last one lies on top. */
const dialogs: HTMLElement[] = []
/** Where the client was before each dialog. */
const origins = new WeakMap<HTMLElement, HTMLElement | null>()

const around = '[role=dialog], [role=alertdialog]'

const isStop = (element: HTMLElement) =>
  element.tabIndex >= 0 &&
  !element.matches(':disabled, [inert], [inert] *') &&
  element.getClientRects().length > 0

/** Beyond the dialog's last stop Tab leads to its first, and the other way round. */
const keepTabIn = (dialog: HTMLElement, event: KeyboardEvent) => {
  const stops = [...dialog.querySelectorAll<HTMLElement>('*')].filter(isStop)
  const focused = document.activeElement
  const ahead = event.shiftKey ? Node.DOCUMENT_POSITION_PRECEDING : Node.DOCUMENT_POSITION_FOLLOWING
  if (
    focused &&
    dialog.contains(focused) &&
    stops.some((stop) => focused.compareDocumentPosition(stop) & ahead)
  )
    return
  event.preventDefault()
  stops.at(event.shiftKey ? -1 : 0)?.focus()
}

/** If a dialog has opened another and closed itself, the way back leads to where the client was before both. */
const getOrigin = (dialog: HTMLElement): HTMLElement | null => {
  const origin = origins.get(dialog) ?? null
  const opener = origin?.closest<HTMLElement>(around)
  return opener && !dialogs.includes(opener) ? getOrigin(opener) : origin
}

const trapIn = (dialog: HTMLElement) => {
  const handleKey = (event: KeyboardEvent) => {
    // The lock or a question may lie over this dialog, which then must leave the key alone.
    if (event.key === 'Tab' && dialog === dialogs.at(-1) && !dialog.closest('[inert]'))
      keepTabIn(dialog, event)
  }
  dialogs.push(dialog)
  addEventListener('keydown', handleKey, { capture: true })
  // Only for those who use the keyboard: after a touch a field keeps the focus, as on phones.
  if (keys.areInUse() && !dialog.contains(document.activeElement)) focus.moveTo(dialog as unknown as View)
  return () => {
    dialogs.splice(dialogs.indexOf(dialog), 1)
    removeEventListener('keydown', handleKey, { capture: true })
    const origin = getOrigin(dialog)
    const above = dialogs.at(-1)
    // A dialog that has been opened from this one leads back itself.
    if (!above || above.contains(origin)) place.goBackTo(origin, dialog)
  }
}

const styles = StyleSheet.create({ mark: { display: 'none' } })

export const FocusTrap: typeof phone = () => {
  const mark = useRef<View>(null)
  // Read before the dialog is there: a field in it may take the focus as soon as it is.
  const [origin] = useState(() => globalThis.document && place.get())
  useEffect(() => {
    if (!globalThis.document || !(mark.current instanceof HTMLElement)) return
    const dialog = mark.current.closest<HTMLElement>(around)
    // A modal outside any dialog covers all else, which can't take the focus meanwhile.
    if (!dialog) return () => place.goBackTo(origin)
    if (!origins.has(dialog)) origins.set(dialog, origin)
    return trapIn(dialog)
  }, [])
  return <View ref={mark} style={styles.mark} />
}
