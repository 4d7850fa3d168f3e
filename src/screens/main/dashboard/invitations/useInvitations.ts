/*
 * Decides which accounts are offered and what a press on each offer does. An offer needs both the
 * permission and an empty section of that type. The ISA press presents its sheet, while the SIPP
 * press depends on how far the client's registration is.
 */
import { useRef } from 'react'
import { isAllowedISA, isAllowedSIPP, useAppSelector, useAppStore } from '@/hooks'
import { AnalyticService } from '@/services'
import type { BottomSheetHandle } from '@/sheets'
import { getClient, isClientCompleted, NavigationActions } from '@/store'
import { getSectionPortfolios } from '../getSectionPortfolios'

export const useInvitations = () => {
  const { dispatch, getState } = useAppStore()
  const isaSheetRef = useRef<BottomSheetHandle>(null)
  const sippSheetRef = useRef<BottomSheetHandle>(null)
  // Reduced to a boolean, so that a change inside a filled section causes no redraw here.
  const hasISA = useAppSelector((state) => getSectionPortfolios(state, 'ISA').length > 0)
  const hasSIPP = useAppSelector((state) => getSectionPortfolios(state, 'SIPP').length > 0)

  const handleISADeclaration = () => {
    AnalyticService.trackEvent('open_acc_clicked', { regulatory_type: 'ISA' })
    isaSheetRef.current?.present()
  }

  const handleSIPPDeclaration = () => {
    // Tracked before the branch, so the click counts whichever way it leads.
    AnalyticService.trackEvent('open_acc_clicked', { regulatory_type: 'SIPP' })
    // Nothing can be opened while the platform looks at the registration.
    if (isClientCompleted(getClient(getState())))
      dispatch(NavigationActions.setFlow({ flowName: 'client-registration' }))
    else sippSheetRef.current?.present()
  }

  // The hooks stand left of && on purpose: on the right they would be skipped once the client has
  // the account.
  return {
    isISAOffered: useAppSelector(isAllowedISA) && !hasISA,
    isSIPPOffered: useAppSelector(isAllowedSIPP) && !hasSIPP,
    isaSheetRef,
    sippSheetRef,
    handleISADeclaration,
    handleSIPPDeclaration,
  }
}
