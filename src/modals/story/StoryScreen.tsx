import { StyleSheet, View } from 'react-native'
import { GestureDetector } from 'react-native-gesture-handler'
import Animated from 'react-native-reanimated'
import type { ScreenProps } from '@/services'
import { Layout, Pager } from '@/ui'
import { Story } from './Story'
import { useStoryAnimations } from './useStoryAnimations'
import { useStoryScreen } from './useStoryScreen'

const styles = StyleSheet.create({ whole: { flex: 1 } })

/** Plays the stories of one row, side by side. Each keeps its step while the viewer is open. */
export const StoryScreen = ({ route }: ScreenProps<'StoryScreen'>) => {
  const { stories, currentStoryId, isMissing, handleSwipe, handleNextPage, handlePrevPage, handleClose } =
    useStoryScreen(route.params)
  const { createPanGesture, animatedStyle } = useStoryAnimations({ onClose: handleClose })
  if (isMissing) return <Layout />

  const drawPage = (name: string, isShown: boolean) => {
    const story = stories.find(({ id }) => String(id) === name)
    return (
      // Inside the pager: around it, a browser would keep the finger for its own scrolling.
      <GestureDetector gesture={createPanGesture()} touchAction="pan-x">
        <View collapsable={false} style={styles.whole}>
          {story && (
            <Story
              story={story}
              isActiveStory={isShown}
              onNextStory={handleNextPage}
              onPrevStory={handlePrevPage}
              onClose={handleClose}
            />
          )}
        </View>
      </GestureDetector>
    )
  }

  return (
    <Layout testID="story-screen">
      <Animated.View style={[styles.whole, animatedStyle]}>
        <Pager
          pages={stories.map(({ id }) => String(id))}
          page={String(currentStoryId)}
          swipeable
          isForLeafing
          onPageChange={(name) => handleSwipe(Number(name))}
          renderPage={drawPage}
        />
      </Animated.View>
    </Layout>
  )
}
