import { useState } from 'react'
import { useController } from 'react-hook-form'
import { StyleSheet, View } from 'react-native'
import { useDevFeatureToggle } from '@/hooks'
import { Typography, useTheme } from '@/theme'
import { SliderControl } from '../../../ui/slider/SliderControl'
import type { PlanControl } from './planForm'

const styles = StyleSheet.create({ row: { flexDirection: 'row', justifyContent: 'space-between' } })

/** The time horizon. The form learns of it when the thumb is let go. */
export const DurationField = ({ control }: { control: PlanControl }) => {
  const { secondary, minor } = useTheme().theme.colors
  const isNewQuestionnaire = useDevFeatureToggle('new-questionnaire')
  const {
    field: { value: term, onChange },
  } = useController({ name: 'term', control })
  const [heldAt, setHeldAt] = useState<number>()
  const position = heldAt ?? term
  const years = `${position} years`

  const handleComplete = (value: number) => {
    onChange(value)
    setHeldAt(undefined)
  }
  return (
    <View>
      {isNewQuestionnaire && (
        <View style={styles.row}>
          <Typography size={14}>Time period</Typography>
          <Typography size={14} weight="semibold">
            {years}
          </Typography>
        </View>
      )}
      <SliderControl
        label="Time period"
        valueText={years}
        value={position}
        minimumValue={2}
        maximumValue={30}
        minimumTrackTintColor={secondary}
        maximumTrackTintColor={minor}
        onValueChange={setHeldAt}
        onSlidingComplete={handleComplete}
      />
      {!isNewQuestionnaire && (
        <Typography size={14} align="center">
          {years}
        </Typography>
      )}
    </View>
  )
}
