import type { BottomSheetFooterProps } from '@gorhom/bottom-sheet'
import { BottomSheetFooter } from '@gorhom/bottom-sheet'
import type { ReactNode } from 'react'
import { useLayoutEffect, useState, useSyncExternalStore } from 'react'
import { createValue } from '@/device'

type Slot = ReturnType<typeof createValue<ReactNode>>

const SheetFooter = ({ slot, ...rest }: BottomSheetFooterProps & { slot: Slot }) => (
  <BottomSheetFooter {...rest}>{useSyncExternalStore(slot.subscribe, slot.get)}</BottomSheetFooter>
)

// The package takes a component. One made at each drawing would forget that its button has been pressed.
const createFooter = () => {
  const slot = createValue<ReactNode>(undefined)
  return { slot, drawFooter: (props: BottomSheetFooterProps) => <SheetFooter {...props} slot={slot} /> }
}

/** Keeps an element at the bottom edge of a sheet. */
export const useSheetFooter = (footer: ReactNode) => {
  const [{ slot, drawFooter }] = useState(createFooter)
  useLayoutEffect(() => slot.set(footer), [footer])
  return footer ? drawFooter : undefined
}
