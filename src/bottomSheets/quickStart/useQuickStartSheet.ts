import type { Ref } from 'react'
import { useRef, useState } from 'react'
import { useScene } from '@/device'
import type { SheetHandle, SystemSheets } from '@/services'
import { AnalyticService } from '@/services'
import type { BottomSheetHandle } from '@/sheets'
import { useBottomSheet } from '@/sheets'
import { getStepName, useQuickStartAnalytics } from './useQuickStartAnalytics'
import { useQuickStartCompletion } from './useQuickStartCompletion'
import { useQuickStartSteps } from './useQuickStartSteps'

type Parameters = SystemSheets['QuickStartSheet']

export const useQuickStartSheet = (ref?: Ref<SheetHandle<Parameters>>) => {
  const sheetRef = useRef<BottomSheetHandle>(null)
  const [parameters, setParameters] = useState<Parameters>({})
  const { isCreatePortfolio = false, handleInvest, startStep = 0, manageType = 'DIY' } = parameters
  const [wantedIndex, setWantedIndex] = useState(0)
  const { quickStartSteps } = useQuickStartSteps(isCreatePortfolio)
  const { analyticsParams } = useQuickStartAnalytics({ manageType })

  // A sheet can still be pressed while it closes: such presses are ignored.
  const isOver = useRef(false)
  const close = () => {
    isOver.current = true
    sheetRef.current?.dismiss()
  }
  const { isSaving, complete } = useQuickStartCompletion(parameters, close, () => {
    isOver.current = false
  })

  useBottomSheet({
    ref,
    sheetRef,
    setParams: (given) => {
      isOver.current = false
      setParameters(given)
      setWantedIndex(given.startStep ?? 0)
    },
  })

  // The draft may be emptied under an open sheet, as at logout.
  const currentStepIndex = Math.min(wantedIndex, quickStartSteps.length - 1)
  useScene(currentStepIndex)
  const { type = 'frequency', title = '' } = quickStartSteps[currentStepIndex] ?? {}
  /** `StepsProgress` counts the frequency as step 1. Without the promo page its index here is 0. */
  const progressOffset = isCreatePortfolio ? 1 : 0

  /** Completes only when the last step is answered: a complete draft may still be in the store from earlier. */
  const handleNext = () => {
    if (type !== 'amount') return setWantedIndex(currentStepIndex + 1)
    if (isOver.current) return
    isOver.current = true
    return complete()
  }

  const handleBack = () => {
    if (isOver.current) return
    AnalyticService.trackEvent('back', {
      sheet: 'QuickStartSheet',
      ...analyticsParams,
      step: getStepName(type),
    })
    if (currentStepIndex > startStep) return setWantedIndex(currentStepIndex - 1)
    close()
    handleInvest?.()
  }

  const handleSelectStep = (progress: number) => {
    if (!isOver.current) setWantedIndex(progress - progressOffset)
  }

  return {
    sheetRef,
    type,
    title,
    progressIndex: currentStepIndex + progressOffset,
    analyticsParams,
    isSaving,
    handleNext,
    handleBack,
    handleSelectStep,
    handleCancel: close,
  }
}
