/*
 * Keeps the removal sheet's ref and opens it; until the sheet is mounted a press does nothing.
 */
import { useRef } from 'react'
import type { BottomSheetHandle } from '@/sheets'

export const useRemoveAccount = () => {
  const removeAccountSheetRef = useRef<BottomSheetHandle>(null)
  return { removeAccountSheetRef, handleRemoveAccount: () => removeAccountSheetRef.current?.present() }
}
