/*
 * Joins the wizard, which keeps the pages outside React, to the store, the pager and the header.
 * Steps report and edit straight to the wizard, and its changes come back through
 * useSyncExternalStore to redraw the screen. A submit turns the page, hands the registration in,
 * or is ignored.
 */
import { useLayoutEffect, useState, useSyncExternalStore } from 'react'
import { Animated, Keyboard } from 'react-native'
import { useAppStore, useBackBlocker, useFlowReport, useOnFocus } from '@/hooks'
import { AnalyticService } from '@/services'
import { trackActivity } from '@/store'
import { createWizard } from './createWizard'
import { useCompletion } from './useCompletion'
import { getRegistrationSteps, registrationSteps, useRegistrationSteps } from './useRegistrationSteps'

export const useRegistration = () => {
  const { dispatch, getState } = useAppStore()
  const report = useFlowReport('RegistrationScreen')
  const { isCompleting, complete } = useCompletion()
  const [position] = useState(() => new Animated.Value(0))
  // Made once and kept while the screen lives: a new wizard would start again at the first step
  // with nothing accepted.
  const [wizard] = useState(() =>
    createWizard({
      order: registrationSteps.map(({ name }) => name),
      // Asks the store itself, not the last drawing, so what a step has just dispatched already
      // counts.
      getApplying: () => getRegistrationSteps(getState()),
    }),
  )
  const { steps, pages, page, reach } = useSyncExternalStore(wizard.subscribe, wizard.getWay)
  const currentStep = page === undefined ? 0 : steps.indexOf(page)
  // At least 1, because initialOffset divides by it.
  const count = Math.max(steps.length, 1)

  const applying = useRegistrationSteps()
  useLayoutEffect(() => wizard.followSteps(), [applying, wizard])

  useOnFocus(() => AnalyticService.trackEvent('step_view', { step: page }), page)

  const handleNext = async (name: string) => {
    const outcome = wizard.submit(name)
    if (outcome === 'ignored') return
    Keyboard.dismiss()
    if (outcome === 'finished') await complete()
    else dispatch(trackActivity())
  }

  const handleBack = () => {
    if (isCompleting) return
    // On the first page this looks up index -1, which gives undefined, so going back cancels the
    // flow.
    const previous = pages[pages.indexOf(page ?? '') - 1]
    if (previous === undefined) return report('cancel')
    wizard.turnTo(previous)
    dispatch(trackActivity())
  }
  useBackBlocker(true, handleBack)

  return {
    isEmptySteps: steps.length === 0,
    isFirstPage: currentStep === 0,
    stepLabel: `Step ${currentStep + 1} of ${count}`,
    completion: position.interpolate({ inputRange: [0, count], outputRange: [0, 1] }),
    initialOffset: 1 / count,
    paging: {
      pages,
      page,
      reach,
      swipeable: !isCompleting,
      onPageChange: wizard.turnTo,
      // Moves the progress without a redraw: with 8 steps, a value of 2 gives a completion of
      // 0.25.
      onMove: (moved: number) => position.setValue(moved),
    },
    handleNext,
    handleBack,
    handleCancel: () => report('cancel'),
    handleStepValidationStatusChange: wizard.report,
    handleEdit: wizard.edit,
  }
}
