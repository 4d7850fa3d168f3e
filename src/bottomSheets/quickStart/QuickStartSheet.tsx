/*
 * Puts together the savings plan sheet: a header, a picture or the progress, and the body of the
 * current step. The state and the handlers come from `useQuickStartSheet`, so this component only
 * maps the current step type to what is shown. A body reports its answer through `onContinue`,
 * which is `handleNext`, and the hook then moves on or completes the plan.
 */
import type { Ref } from 'react'
import type { SheetHandle, SystemSheets } from '@/services'
import { BottomSheet, SavingsPlanImage } from '@/sheets'
import { StepsProgress } from './StepsProgress'
import { Amount, ChooseDate, ChooseDay, Frequency, Promo } from './steps'
import { useQuickStartSheet } from './useQuickStartSheet'
import type { StepType } from './useQuickStartSteps'
import type { StepProps } from './useStepAnswer'

const Step = ({ type, ...props }: StepProps & { type: StepType }) => {
  // Each step type needs its entry here. The bodies are different components, so a change of type
  // mounts a new one, and a form starts again from the draft.
  const Body = { promo: Promo, frequency: Frequency, day: ChooseDay, date: ChooseDate, amount: Amount }[type]
  return <Body {...props} />
}

/** Outlines a savings plan in a few steps, before the client can pay or before the portfolio exists. */
export const QuickStartSheet = ({ ref }: { ref?: Ref<SheetHandle<SystemSheets['QuickStartSheet']>> }) => {
  const {
    sheetRef,
    type,
    title,
    progressIndex,
    analyticsParams,
    isSaving,
    handleNext,
    handleBack,
    handleSelectStep,
    handleCancel,
  } = useQuickStartSheet(ref)
  // The promo page goes without the title, the back button and the progress, but it can still be
  // cancelled.
  const isPromo = type === 'promo'
  return (
    <BottomSheet
      ref={sheetRef}
      type="color"
      marginTop={0}
      headerProps={{
        title: isPromo ? undefined : 'Set up a Savings plan',
        hasCancel: true,
        hasBackButton: !isPromo,
        onLeftPartClick: handleBack,
        onRightPartClick: handleCancel,
      }}
    >
      {isPromo ? (
        <SavingsPlanImage />
      ) : (
        <StepsProgress title={title} currentStepIndex={progressIndex} onSelectStep={handleSelectStep} />
      )}
      <Step type={type} analyticsParams={analyticsParams} isSaving={isSaving} onContinue={handleNext} />
    </BottomSheet>
  )
}
