/*
 * Turns taps and the end of a step into moves through a story. The last index asked for stays in
 * state and is cut to the steps that exist; both handlers count from the cut index and pass
 * control to the parent's callbacks at either end.
 */
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { useScreenReader } from '@/device'
import { useAppLock } from '@/hooks'
import { AnalyticService } from '@/services'
import type { Story } from '@/store'

export interface StoryProps {
  story: Story
  isActiveStory: boolean
  onNextStory: () => void
  onPrevStory: () => void
  onClose: () => void
}

/** Which step of a story shows, and whether its time runs. */
export const useStory = ({ story: { id, steps }, isActiveStory, onNextStory, onPrevStory }: StoryProps) => {
  const isFocused = useIsFocused()
  const { isAppLockVisible } = useAppLock()
  const hasScreenReader = useScreenReader()
  const [isHeld, setIsHeld] = useState(false)
  const [reached, setReached] = useState(0)
  // A reload can shorten the story.
  const currentStepIndex = Math.max(0, Math.min(reached, steps.length - 1))

  const isInFront = isFocused && isActiveStory
  useEffect(() => {
    if (isInFront) AnalyticService.trackEvent('story_opened', { story_id: id, step_number: currentStepIndex })
  }, [isInFront, id, currentStepIndex])

  return {
    currentStep: steps[currentStepIndex],
    currentStepIndex,
    isInFront,
    hasScreenReader,
    // The lock also shows while the app is in the background.
    isPaused: isHeld || !isFocused || isAppLockVisible || hasScreenReader,
    handleHold: setIsHeld,
    // With reached at 4 and a story cut to 3 steps, the index is 2, so this calls onNextStory at
    // once. An empty story gives index 0 and does the same.
    handleNextStep: () =>
      currentStepIndex < steps.length - 1 ? setReached(currentStepIndex + 1) : onNextStory(),
    handlePrevStep: () => (currentStepIndex > 0 ? setReached(currentStepIndex - 1) : onPrevStory()),
  }
}
