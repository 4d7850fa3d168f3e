import { useRef } from 'react'
import { useAppStore } from '@/hooks'
import { trackTransferClick } from '@/services'
import type { BottomSheetHandle } from '@/sheets'
import { getClient, mustSignSIPP, NavigationActions, whenKnown } from '@/store'

/** Starts a transfer from the dashboard. For a pension the caller must draw the sheet of `transferSIPPSheetRef`. */
export const useTransferStart = (screen: 'DashboardScreen' | 'CreatePortfolioTransferSheet') => {
  const { dispatch, getState } = useAppStore()
  const transferSIPPSheetRef = useRef<BottomSheetHandle>(null)

  const handleTransferISA = () => {
    trackTransferClick('ISA', screen)
    dispatch(NavigationActions.setFlow({ flowName: 'portfolio-transfer-isa-dashboard' }))
  }

  const startTransferSIPP = () => {
    dispatch(NavigationActions.setFlow({ flowName: 'portfolio-transfer-sipp-dashboard' }))
  }

  const handleTransferSIPP = () => {
    trackTransferClick('SIPP', screen)
    return dispatch(
      whenKnown(['client'], () => {
        // A client who hasn't signed for a pension yet first reads what Brimvale's pension is.
        if (mustSignSIPP(getClient(getState()))) transferSIPPSheetRef.current?.present()
        else startTransferSIPP()
      }),
    )
  }

  return { transferSIPPSheetRef, handleTransferISA, handleTransferSIPP, startTransferSIPP }
}
