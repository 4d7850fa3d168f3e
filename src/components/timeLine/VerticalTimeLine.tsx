import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet, View } from 'react-native'
import { Metrics, Typography, useTheme } from '@/theme'
import type { StepStatus } from './StepMarker'
import { StepMarker } from './StepMarker'

interface VerticalTimeLineProps {
  /** Their titles, from the top. */
  steps: string[]
  activeStep: number
  /** Of the current step. "DONE" ticks the last step, whichever is the current one. */
  state?: 'DONE' | 'ERROR' | 'PROCESSING'
  color: string
  /** Stands in the frame of the current step. */
  description?: ReactNode
  /** Stands under the last step until that is done. */
  comment?: string
  style?: StyleProp<ViewStyle>
}

const { grid } = Metrics

const currentStatus = { DONE: 'current step', ERROR: 'failed', PROCESSING: 'in progress' } as const

const styles = StyleSheet.create({
  box: { marginHorizontal: grid * 3 },
  // Border and padding take the margin's place: all markers stand on one line.
  frame: { marginHorizontal: 0, padding: grid * 3 - 2, borderWidth: 2, borderRadius: grid * 2 },
  header: { flexDirection: 'row', alignItems: 'center', gap: grid * 2, minHeight: grid * 6 },
  title: { flex: 1 },
  below: { marginLeft: grid * 8, marginTop: grid * 2 },
  gap: { height: grid * 8 },
  connector: { position: 'absolute', top: -2, bottom: -2, left: grid * 6 - 1, width: 2 },
})

/** All steps of something that takes time, and where it stands. */
export const VerticalTimeLine = ({
  steps,
  activeStep,
  state,
  color,
  description,
  comment,
  style,
}: VerticalTimeLineProps) => {
  const { sand, secondary } = useTheme().theme.colors
  const last = steps.length - 1
  const getStatus = (step: number): StepStatus => {
    if (step < activeStep || (step === last && state === 'DONE')) return 'done'
    if (step !== activeStep) return 'to do'
    return state ? currentStatus[state] : 'current step'
  }
  return (
    <View style={style}>
      {[...steps.entries()].map(([step, title]) => {
        const status = getStatus(step)
        const isCurrent = step === activeStep
        const isDone = status === 'done'
        const isFramed = isCurrent && (!isDone || Boolean(description))
        return (
          <View key={step}>
            <View
              style={[
                styles.box,
                isFramed && [styles.frame, { borderColor: status === 'failed' ? sand : color }],
              ]}
            >
              <View
                accessible
                accessibilityRole="image"
                accessibilityLabel={`${title}: ${status}`}
                style={styles.header}
              >
                <StepMarker status={status} color={color} />
                <Typography
                  lineHeight="small"
                  weight={isCurrent && !isDone ? 'semibold' : 'regular'}
                  style={styles.title}
                >
                  {title}
                </Typography>
              </View>
              {isCurrent && Boolean(description) && <View style={styles.below}>{description}</View>}
              {step === last && !isDone && Boolean(comment) && (
                <Typography size={14} style={styles.below}>
                  {comment}
                </Typography>
              )}
            </View>
            <View style={styles.gap}>
              {step !== last && (
                <View style={[styles.connector, { backgroundColor: isDone ? secondary : color }]} />
              )}
            </View>
          </View>
        )
      })}
    </View>
  )
}
