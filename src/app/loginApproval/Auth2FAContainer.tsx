import { useRef } from 'react'
import type { BottomSheetHandle } from '@/sheets'
import { SheetOnDemand } from '@/sheets'
import { Confirm2FASheet } from './Confirm2FASheet'
import { useAuth2FAContainer } from './useAuth2FAContainer'
import { useSetupLink } from './useSetupLink'

/** Asks the client to allow a login on another device, and finishes a set-up that a link has begun. */
export const Auth2FAContainer = () => {
  const sheetRef = useRef<BottomSheetHandle>(null)
  useAuth2FAContainer(sheetRef)
  useSetupLink()
  return <SheetOnDemand ref={sheetRef} sheet={Confirm2FASheet} />
}
