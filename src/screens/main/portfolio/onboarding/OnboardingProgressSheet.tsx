/*
 * Lists all the onboarding steps on a vertical time line, with the text or button of the current
 * one beneath it. It holds no progress of its own: the step, its link and the busy state come in
 * through the onboarding prop.
 */
import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { VerticalTimeLine } from '@/components'
import type { BottomSheetHandle } from '@/sheets'
import { InfoSheet, useSheetRef } from '@/sheets'
import { Metrics, useTheme } from '@/theme'
import { Button } from '@/ui'
import { StepText } from './StepText'
import type { Onboarding } from './useOnboardingProgress'
import { stepTitles } from './useOnboardingProgress'

type OnboardingProgressSheetProps = { ref?: Ref<BottomSheetHandle>; onboarding: Onboarding }

const { grid, margin } = Metrics

const styles = StyleSheet.create({ steps: { marginTop: grid * 8 }, description: { gap: margin } })

export const OnboardingProgressSheet = ({ ref, onboarding }: OnboardingProgressSheetProps) => {
  const { primary } = useTheme().theme.colors
  // Gives the sheet a handle of its own to dismiss itself with, next to the ref that the parent
  // presents it by.
  const sheetRef = useSheetRef(ref)
  const { isCompleted, currentStep, isIO, handleClose } = onboarding
  const { index, kind, text, link } = currentStep

  // The order depends on the step. Closing a completed onboarding is awaited first, so the button
  // can show its loading state in the open sheet. Any other step dismisses the sheet before its
  // link runs, so that what the link opens isn't started from behind it.
  const handlePress = async () => {
    if (isCompleted) await handleClose()
    sheetRef.current?.dismiss()
    if (!isCompleted) await link?.()
  }

  // When completed, the link moves to the "What happens next?" text, because the button below is
  // then the one that closes the onboarding.
  const description = (
    <View style={styles.description}>
      {isCompleted && (
        <StepText
          text="You have successfully completed all the necessary steps. The orders are now placed."
          linkTitle="What happens next?"
          link={link}
        />
      )}
      {kind === 'button' ? (
        <Button title={text} type="secondary" block loading={isIO} disabled={isIO} onPress={handlePress} />
      ) : (
        <StepText text={text} link={link} />
      )}
    </View>
  )
  return (
    <InfoSheet ref={sheetRef} headerTitle="Investment Status" contentTitle="Getting started">
      <VerticalTimeLine
        steps={stepTitles}
        activeStep={index}
        state={isCompleted ? 'DONE' : kind === 'note' ? 'PROCESSING' : undefined}
        color={primary}
        description={description}
        style={styles.steps}
      />
    </InfoSheet>
  )
}
