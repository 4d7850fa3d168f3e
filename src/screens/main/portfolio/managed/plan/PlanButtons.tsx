/*
 * Draws the buttons that go with the plan: one that leads to the chart, and one place that holds
 * either a disabled notice, while the portfolio is locked, or "Apply changes".
 */
import { StyleSheet, View } from 'react-native'
import { Metrics } from '@/theme'
import { Button } from '@/ui'
import type { PlanButtonsProps } from './useManagedPerformance'

/**
 * With box-none the column itself takes no touches, so what lies behind its gaps can still be
 * pressed.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: Metrics.grid * 2, pointerEvents: 'box-none' },
  locked: { alignSelf: 'stretch' },
  // Not the least width: with a title that grows, a phone would take all there is.
  apply: { width: 225 },
})

const pill = { size: 'small', rounded: true } as const

/**
 * A lock wins over everything else about applying. While a save runs the button stays, even if
 * canApply turns false meanwhile.
 */
export const PlanButtons = ({
  hasUnseenProjection,
  isLocked,
  canApply,
  isSaving,
  onShowChart,
  onApply,
}: PlanButtonsProps) => (
  <View style={styles.column}>
    {hasUnseenProjection && <Button title="Projections updated ↓" {...pill} onPress={onShowChart} />}
    {isLocked && (
      <Button
        title="Processing allocation change request"
        type="secondary"
        {...pill}
        block
        disabled
        onPress={onApply}
        style={styles.locked}
      />
    )}
    {!isLocked && (canApply || isSaving) && (
      <Button
        title="Apply changes"
        type="secondary"
        {...pill}
        block
        loading={isSaving}
        disabled={isSaving}
        onPress={onApply}
        style={styles.apply}
      />
    )}
  </View>
)
