import type { BottomSheetModalProps } from '@gorhom/bottom-sheet'
import type { Ref } from 'react'
import { useEffect, useImperativeHandle, useRef, useState } from 'react'
import { back } from '@/device'
import { startInteraction } from '@/services'
import type { BottomSheetHandle } from './createSheetControl'
import { createSheetControl } from './createSheetControl'

type Listeners = Pick<BottomSheetModalProps, 'onAnimate' | 'onChange' | 'onDismiss'>

const closed = -1

/** Follows the platform's sheet: what opens and closes it, "back" while it is open, and its movements. */
export const useSheetControl = (ref: Ref<BottomSheetHandle> | undefined, listeners: Listeners) => {
  const [{ modal, handle, handleOpen, handleClosed }] = useState(createSheetControl)
  const [isOpen, setIsOpen] = useState(false)
  const endMovement = useRef(() => {})
  useImperativeHandle(ref, () => handle, [handle])

  useEffect(() => {
    if (!isOpen) return
    return back.add(() => {
      handle.dismiss()
      return true
    })
  }, [isOpen])
  useEffect(() => handleClosed, [])

  const onAnimate: Listeners['onAnimate'] = (from, to, ...positions) => {
    endMovement.current()
    if (from !== to) endMovement.current = startInteraction()
    // One that begins to close has had its "back": the next press is for what lies under it.
    setIsOpen(to !== closed)
    if (to !== closed) handleOpen()
    listeners.onAnimate?.(from, to, ...positions)
  }
  const onChange: Listeners['onChange'] = (index, ...rest) => {
    endMovement.current()
    setIsOpen(index !== closed)
    listeners.onChange?.(index, ...rest)
  }
  const onDismiss = () => {
    endMovement.current()
    setIsOpen(false)
    listeners.onDismiss?.()
    handleClosed()
  }
  return { modal, handle, listeners: { onAnimate, onChange, onDismiss } }
}
