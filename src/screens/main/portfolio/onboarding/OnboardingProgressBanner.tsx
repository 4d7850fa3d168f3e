/*
 * Shows how far a new portfolio has come and offers its next step, as a button when the client
 * must act and as a note otherwise. Pressing the banner itself opens the sheet with all the steps.
 * Banner and sheet share the result of one useOnboardingProgress call, so both show the same step
 * and the same busy state.
 */
import { useRef } from 'react'
import { InfoBanner, TimeLine } from '@/components'
import type { BottomSheetHandle } from '@/sheets'
import { useTheme } from '@/theme'
import { Button, Icon } from '@/ui'
import { ProgressNote } from '../ProgressNote'
import { OnboardingProgressSheet } from './OnboardingProgressSheet'
import { StepText } from './StepText'
import type { OnboardingProps } from './useOnboardingProgress'
import { stepTitles, useOnboardingProgress } from './useOnboardingProgress'

/** Leads the owner of a new portfolio to its first holdings. */
export const OnboardingProgressBanner = (props: OnboardingProps) => {
  const { primary, contentOnBackground } = useTheme().theme.colors
  const sheetRef = useRef<BottomSheetHandle>(null)
  const onboarding = useOnboardingProgress(props)
  const { isVisibleOnboarding, isCompleted, currentStep, isIO, handleClose } = onboarding
  // Stays below the hooks, which React needs to run in the same order on every render.
  if (!isVisibleOnboarding) return null
  // A step without a kind falls into the note branch. For an unknown state only index 3 is set, so
  // the title reads "Placing Orders" over a note without text or link. Once completed, the button
  // calls handleClose, since the link then belongs to an article.
  const { index, kind, text, link } = currentStep
  return (
    <>
      <InfoBanner
        title="Getting started"
        backgroundColor={primary}
        hasShadow={false}
        onPress={() => sheetRef.current?.present()}
      >
        <TimeLine
          numberOfSteps={stepTitles.length}
          activeStep={index}
          stepTitle={stepTitles[index] ?? ''}
          isCompleted={isCompleted}
          isVisibleCompletedTitle
        />
        {kind === 'button' ? (
          <Button
            title={text}
            type="secondary"
            block
            loading={isIO}
            disabled={isIO}
            onPress={() => (isCompleted ? handleClose() : link?.())}
          />
        ) : (
          <ProgressNote icon={<Icon size={24} source="time" tintColor={contentOnBackground} />}>
            <StepText text={text} link={link} />
          </ProgressNote>
        )}
      </InfoBanner>
      <OnboardingProgressSheet ref={sheetRef} onboarding={onboarding} />
    </>
  )
}
