/*
 * Draws progress as dots joined by bars, with the title under the active dot. Colours and ticks
 * follow from comparing each step's index with `activeStep`, and the two flags adjust the result
 * for an error or for completion. To a screen reader the whole is one image with one sentence, so
 * the dots are not read out singly.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet, View } from 'react-native'
import type { Theme } from '@/theme'
import { Typography, useStyleSheet } from '@/theme'
import { Icon } from '../../ui/Icon'

interface TimeLineProps {
  numberOfSteps: number
  /** From 0. All before it are done. */
  activeStep: number
  stepTitle: string
  isCompleted?: boolean
  isError?: boolean
  /** Keeps the title under the last step when all is done. */
  isVisibleCompletedTitle?: boolean
  style?: StyleProp<ViewStyle>
}

const dotSize = 16
const titleWidth = 116

/**
 * The numbers fit together. Bars 4 high start at 6, the middle of a dot of 16, and run from the
 * centre of the first dot to that of the last. A centred title starts at (16 - 116) / 2 = -50 from
 * its dot, which puts its middle at 8, the dot's own.
 */
const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    area: { height: 40 },
    bars: { position: 'absolute', top: 6, left: dotSize / 2, right: dotSize / 2, flexDirection: 'row' },
    bar: { flex: 1, height: 4 },
    dots: { flexDirection: 'row', justifyContent: 'space-between' },
    dot: { width: dotSize, height: dotSize, borderRadius: dotSize / 2 },
    done: { backgroundColor: colors.secondary },
    current: { backgroundColor: colors.contentOnColorWhite },
    toCome: { backgroundColor: colors.accentSurface45 },
    title: { position: 'absolute', top: 20, width: titleWidth },
    text: { color: colors.contentOnColorWhite },
    left: { left: 0 },
    center: { left: (dotSize - titleWidth) / 2 },
    right: { right: 0 },
  })

/** How far something has come, as a row of dots on a coloured panel. */
export const TimeLine = ({
  numberOfSteps,
  activeStep,
  stepTitle,
  isCompleted = false,
  isError = false,
  isVisibleCompletedTitle = false,
  style,
}: TimeLineProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  const steps = Array.from({ length: numberOfSteps }, (_, step) => step)
  const last = numberOfSteps - 1
  // The title goes only when all is done, the last step is active and nobody asked to keep it.
  const hasTitle = isVisibleCompletedTitle || !isCompleted || activeStep !== last
  // At either end the title lines up with the dot's outer edge, as a centred one would stick out
  // of the row. With a single step, `left` wins.
  const align = activeStep === 0 ? 'left' : activeStep === last ? 'right' : 'center'
  // Serves dots and bars alike, a bar having the index of the dot before it. With `activeStep` 2
  // of 4 steps, bars 0 and 1 are done and bar 2 is to come.
  const getColor = (step: number) => (step < activeStep ? styles.done : styles.toCome)
  const progress = `Step ${activeStep + 1} of ${numberOfSteps}${isError ? ' has failed' : ''}: ${stepTitle}`
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={isCompleted ? 'All steps are done' : progress}
      style={[styles.area, style]}
    >
      <View style={styles.bars}>
        {steps.slice(0, -1).map((step) => (
          <View key={step} style={[styles.bar, getColor(step)]} />
        ))}
      </View>
      <View style={styles.dots}>
        {steps.map((step) => {
          const isCurrent = step === activeStep
          // The last step has none after it to make it count as passed, so `isCompleted` ticks it.
          // A tick also keeps the error icon away.
          const isTicked = step < activeStep || (isCompleted && step === last)
          return (
            <View
              key={step}
              testID={isTicked ? 'ticked-step' : undefined}
              style={[styles.dot, isCurrent ? styles.current : getColor(step)]}
            >
              {isTicked && <Icon size={16} source="successSecondary" />}
              {!isTicked && isCurrent && isError && <Icon size={16} source="attentionOrange" />}
              {isCurrent && hasTitle && (
                <View style={[styles.title, styles[align]]}>
                  <Typography size={12} align={align} numberOfLines={1} style={styles.text}>
                    {stepTitle}
                  </Typography>
                </View>
              )}
            </View>
          )
        })}
      </View>
    </View>
  )
}
