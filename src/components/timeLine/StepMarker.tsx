/*
 * Picks the mark of a step by its status: an icon for three of them, and a ring for the other two,
 * filled for the current step.
 */
import { StyleSheet, View } from 'react-native'
import { Icon } from '../../ui/Icon'

/** In the words that a screen reader says. */
export type StepStatus = 'done' | 'in progress' | 'failed' | 'current step' | 'to do'

/**
 * 20 plus a margin of 2 on each side makes 24, the size of the icons.
 */
const styles = StyleSheet.create({
  ring: { width: 20, height: 20, margin: 2, borderRadius: 10, borderWidth: 2 },
})

export const StepMarker = ({ status, color }: { status: StepStatus; color: string }) => {
  if (status === 'done') return <Icon size={24} source="success" />
  if (status === 'in progress') return <Icon size={24} source="time" tintColor={color} />
  if (status === 'failed') return <Icon size={24} source="attentionOrange" />
  return (
    <View
      style={[styles.ring, { borderColor: color }, status === 'current step' && { backgroundColor: color }]}
    />
  )
}
