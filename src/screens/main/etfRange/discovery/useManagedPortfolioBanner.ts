/*
 * Decides where a press on the managed banner leads: into the portfolio journey while the toggle
 * is on, otherwise to a sheet. The caller has to attach the returned ref, as without a handle the
 * press does nothing.
 */
import { useRef } from 'react'
import { useAppDispatch, useDevFeatureToggle } from '@/hooks'
import type { BottomSheetHandle } from '@/sheets'
import { NavigationActions } from '@/store'

export const useManagedPortfolioBanner = () => {
  const dispatch = useAppDispatch()
  const isOnOffer = useDevFeatureToggle('new-questionnaire')
  const temporaryBlockedSheetRef = useRef<BottomSheetHandle>(null)
  const handlePress = () => {
    if (!isOnOffer) return temporaryBlockedSheetRef.current?.present()
    return dispatch(
      NavigationActions.setFlow({
        flowName: 'portfolio-create',
        parameters: { manageType: 'MANAGED', cancelScreen: 'ETFRangeScreen' },
      }),
    )
  }
  return { handlePress, temporaryBlockedSheetRef }
}
