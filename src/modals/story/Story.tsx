import { Image } from 'expo-image'
import { StatusBar } from 'expo-status-bar'
import { StyleSheet, View } from 'react-native'
import { Metrics, Typography } from '@/theme'
import { Announcement, Button, Footer, Heading, Icon, Layout, Touchable } from '@/ui'
import { Illustration } from './Illustration'
import { StepProgress } from './StepProgress'
import { TapZone } from './TapZone'
import { useStepAction } from './useStepAction'
import { useStepLook } from './useStepLook'
import type { StoryProps } from './useStory'
import { useStory } from './useStory'

const { grid, margin, window } = Metrics

const styles = StyleSheet.create({
  close: { alignSelf: 'flex-end', padding: grid * 2.5 },
  area: { flex: 1, overflow: 'hidden' },
  plainArea: { marginTop: grid * 8, marginBottom: grid * 32 },
  zones: { position: 'absolute', inset: 0, flexDirection: 'row' },
  content: { flex: 1, gap: grid * 6, pointerEvents: 'none' },
  spread: { justifyContent: 'space-between' },
  texts: { marginHorizontal: margin, gap: grid * 5 },
})

/** One page of the viewer: the step that its story has reached. */
export const Story = (props: StoryProps) => {
  const { story, isActiveStory, onClose } = props
  const { currentStep, currentStepIndex, isInFront, isPaused, hasScreenReader, ...steps } = useStory(props)
  const { header, text, actionButtonText, actionButtonUrl } = currentStep ?? {}
  const { isPageOpen, handleStepAction } = useStepAction({
    storyId: story.id,
    currentStepIndex,
    action: actionButtonUrl,
  })
  const look = useStepLook(currentStep)
  const ink = { color: look.text }
  return (
    <Layout safeTop style={{ backgroundColor: look.background }}>
      {isInFront && look.isFullScreen && <StatusBar style="light" />}
      {look.backgroundImage ? (
        <Image
          accessibilityLabel=""
          source={look.backgroundImage}
          cachePolicy="memory-disk"
          style={StyleSheet.absoluteFill}
        />
      ) : null}
      {currentStep && (
        <StepProgress
          count={story.steps.length}
          index={currentStepIndex}
          isActiveStory={isActiveStory}
          isPaused={isPaused || isPageOpen}
          colors={look.bars}
          onComplete={steps.handleNextStep}
        />
      )}
      <Touchable accessibilityLabel="Close" onPress={onClose} style={styles.close}>
        <Icon size={24} source="close" tintColor={look.close} />
      </Touchable>
      <View style={[styles.area, !look.isFullScreen && styles.plainArea]}>
        <View style={styles.zones}>
          <TapZone label="Previous" share={1} onTap={steps.handlePrevStep} onHold={steps.handleHold} />
          <TapZone label="Next" share={2} onTap={steps.handleNextStep} onHold={steps.handleHold} />
        </View>
        <View style={[styles.content, look.isFullScreen && styles.spread]}>
          <View style={styles.texts}>
            {header ? <Heading style={ink}>{header}</Heading> : null}
            <Typography style={ink}>{text}</Typography>
          </View>
          {look.picture ? <Illustration key={look.picture} src={look.picture} width={window.width} /> : null}
        </View>
      </View>
      {/* Announced, because a screen reader's focus stays on "Next". */}
      {hasScreenReader && isInFront && (
        <Announcement text={[header, text].filter(Boolean).join('. ')} priority="default" />
      )}
      {actionButtonText !== undefined && actionButtonUrl !== undefined && (
        <Footer type="transparent">
          <Button title={actionButtonText} type={look.button} block onPress={handleStepAction} />
        </Footer>
      )}
    </Layout>
  )
}
