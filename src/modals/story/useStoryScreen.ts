import { useIsFocused, useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useAppSelector } from '@/hooks'
import type { RootRoutes } from '@/services'
import { AnalyticService } from '@/services'
import { getStories } from '@/store'

export const useStoryScreen = ({ storyId, scope, query }: RootRoutes['StoryScreen']) => {
  const navigation = useNavigation()
  const isFocused = useIsFocused()
  const stories = useAppSelector((state) => getStories(state, scope, query))
  const [currentStoryId, setCurrentStoryId] = useState(storyId)
  const page = stories.findIndex(({ id }) => id === currentStoryId)

  const isClosed = useRef(false)
  /** Closes the viewer only once: a second tap, or the end of the step's time, would close the screen below too. */
  const handleClose = () => {
    if (isClosed.current) return
    isClosed.current = true
    navigation.goBack()
  }

  const turnTo = (index: number) => {
    const story = stories[index]
    if (story) setCurrentStoryId(story.id)
    else handleClose()
  }

  const isMissing = page < 0
  const giveUp = useEffectEvent(() => {
    AnalyticService.trackEvent('story_not_found', { story_id: currentStoryId, scope })
    handleClose()
  })
  // A first payment can take the stories away while another screen covers the viewer. Closing at once would close
  // that screen, so the viewer waits until it is in front.
  useEffect(() => {
    if (isMissing && isFocused) giveUp()
  }, [isMissing, isFocused])

  return {
    stories,
    currentStoryId,
    isMissing,
    handleSwipe: setCurrentStoryId,
    handleNextPage: () => turnTo(page + 1),
    handlePrevPage: () => turnTo(page - 1),
    handleClose,
  }
}
