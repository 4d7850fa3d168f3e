import { useRef } from 'react'
import { useAppStore } from '@/hooks'
import { trackTransferClick } from '@/services'
import type { BottomSheetHandle } from '@/sheets'
import { getClient, mustSignSIPP, NavigationActions, whenKnown } from '@/store'

/** The ways from the dashboard into a transfer. Who offers the pension's draws its sheet. */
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
        // Who hasn't signed for a pension yet first learns what ours is.
        if (mustSignSIPP(getClient(getState()))) transferSIPPSheetRef.current?.present()
        else startTransferSIPP()
      }),
    )
  }

  return { transferSIPPSheetRef, handleTransferISA, handleTransferSIPP, startTransferSIPP }
}
