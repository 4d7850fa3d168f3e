import type { BottomSheetFooterProps } from '@gorhom/bottom-sheet'
import { BottomSheetFooter } from '@gorhom/bottom-sheet'
import type { ReactNode } from 'react'
import { useLayoutEffect, useState, useSyncExternalStore } from 'react'

const createSlot = () => {
  let content: ReactNode
  const listeners = new Set<() => void>()
  return {
    get: () => content,
    set: (next: ReactNode) => {
      content = next
      for (const listener of listeners) listener()
    },
    subscribe: (listener: () => void) => {
      listeners.add(listener)
      return () => {
        listeners.delete(listener)
      }
    },
  }
}

type Slot = ReturnType<typeof createSlot>

const SheetFooter = ({ slot, ...rest }: BottomSheetFooterProps & { slot: Slot }) => (
  <BottomSheetFooter {...rest}>{useSyncExternalStore(slot.subscribe, slot.get)}</BottomSheetFooter>
)

// The platform wants a component: a new one at each drawing would forget that its button has been pressed.
const createFooter = () => {
  const slot = createSlot()
  return { slot, drawFooter: (props: BottomSheetFooterProps) => <SheetFooter {...props} slot={slot} /> }
}

/** Keeps an element at the bottom edge of a sheet. */
export const useSheetFooter = (footer: ReactNode) => {
  const [{ slot, drawFooter }] = useState(createFooter)
  useLayoutEffect(() => slot.set(footer), [footer])
  return footer ? drawFooter : undefined
}
