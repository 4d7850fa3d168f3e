/*
 * Keeps track of which of the two pension pages is shown. Continue goes from the first to the
 * second, and from there closes the sheet and runs onContinue or, without one, starts the
 * declaration flow. Back and dismissal both return to the first page.
 */
import type { RefObject } from 'react'
import { useState } from 'react'
import { useScene } from '@/device'
import { useAppDispatch } from '@/hooks'
import { AnalyticService } from '@/services'
import { NavigationActions } from '@/store'
import type { BottomSheetHandle } from '../bottomSheet/createSheetControl'

interface Options {
  bottomSheetRef: RefObject<BottomSheetHandle | null>
  onContinue?: () => void
}

export const useSIPPSheet = ({ bottomSheetRef, onContinue }: Options) => {
  const dispatch = useAppDispatch()
  const [isFirstStep, setIsFirstStep] = useState(true)
  useScene(isFirstStep)

  const handleNext = () => {
    // isFirstStep is the value of this render, so the event names the step being left.
    AnalyticService.trackEvent(isFirstStep ? 'sipp_promo1_continued' : 'sipp_promo2_continued')
    if (isFirstStep) return setIsFirstStep(false)
    bottomSheetRef.current?.dismiss()
    if (onContinue) onContinue()
    else dispatch(NavigationActions.setFlow({ flowName: 'client-sipp-declaration' }))
  }
  const showFirstStep = () => setIsFirstStep(true)

  return { isFirstStep, handleNext, handleBack: showFirstStep, handleDismiss: showFirstStep }
}
