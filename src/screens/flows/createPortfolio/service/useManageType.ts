/*
 * Turns the presses of the service screen into flow reports. A choice that is open goes through
 * handleManageTypeSelect, which tracks it and then reports 'next'; one that is closed presents its
 * sheet and reports nothing.
 */
import { useRef } from 'react'
import type { Manage } from '@/api'
import { useAppDispatch, useAppSelector, useDevFeatureToggle, useFlowReport, useOnFocus } from '@/hooks'
import { AnalyticService } from '@/services'
import type { BottomSheetHandle } from '@/sheets'
import { getParameters, NavigationActions } from '@/store'

export const useManageType = () => {
  const dispatch = useAppDispatch()
  const report = useFlowReport('ManageTypeScreen')
  const regulatoryType = useAppSelector((state) => getParameters(state).regulatoryType)
  const areServicesOpen = useDevFeatureToggle('new-questionnaire')
  const managedBlockedSheetRef = useRef<BottomSheetHandle>(null)
  const selfSelectedBlockedSheetRef = useRef<BottomSheetHandle>(null)

  // Forgets the earlier choice: after a change of the account, the journey would otherwise skip this screen.
  useOnFocus(() => dispatch(NavigationActions.setFlowParameters({ parameters: { manageType: undefined } })))

  // The analytics event carries only the type, so the questionnaire route and the retirement route
  // both count as 'MANAGED'. The flow can tell them apart by isDefaultPresetUsed, which is true
  // only for retirement.
  const handleManageTypeSelect = (manageType: Manage, isDefaultPresetUsed = false) => {
    AnalyticService.trackEvent('portfolio_manage_type_selected', { manage_type: manageType })
    report('next', { manageType, isDefaultPresetUsed })
  }

  return {
    regulatoryType,
    managedBlockedSheetRef,
    selfSelectedBlockedSheetRef,
    handleDIY: () => handleManageTypeSelect('DIY'),
    handleSelfSelected: () =>
      areServicesOpen
        ? handleManageTypeSelect('SELF_SELECTED')
        : selfSelectedBlockedSheetRef.current?.present(),
    handleManaged: () =>
      areServicesOpen ? handleManageTypeSelect('MANAGED') : managedBlockedSheetRef.current?.present(),
    // Doesn't look at areServicesOpen, unlike handleManaged, so this route never presents the
    // sheet.
    handleRetirement: () => handleManageTypeSelect('MANAGED', true),
    handleCancel: () => report('cancel'),
  }
}
