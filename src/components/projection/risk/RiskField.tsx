import { useController } from 'react-hook-form'
import { StyleSheet, View } from 'react-native'
import type { Portfolio } from '@/api'
import { useAppSelector, useDevFeatureToggle } from '@/hooks'
import { getPresetsByType } from '@/store'
import { Typography } from '@/theme'
import { InputLabel } from '../../../ui/input/InputLabel'
import { Slider } from '../../../ui/slider/Slider'
import type { PlanControl } from '../form/planForm'
import { getRiskWindow } from './getRiskWindow'
import { RiskHelp } from './RiskHelp'

const styles = StyleSheet.create({
  ends: { flexDirection: 'row', alignItems: 'center' },
  low: { flex: 1 },
})

/** Chooses the form's preset among those that suit the client's answers. */
export const RiskField = ({ portfolio, control }: { portfolio: Portfolio; control: PlanControl }) => {
  const isNewQuestionnaire = useDevFeatureToggle('new-questionnaire')
  const presets = useAppSelector((state) => getPresetsByType(state, 'GROWTH'))
  const {
    field: { value: presetId, onChange },
  } = useController({ name: 'preset', control })

  const findPosition = (wanted: number | null) => presets.findIndex(({ id }) => id === wanted)
  const recommended = portfolio.preset_recommended ? findPosition(portfolio.preset_recommended) : 0
  const position = findPosition(presetId)

  const handleChange = (next: number) => {
    const preset = presets[next]
    if (preset) onChange(preset.id)
  }
  return (
    <View>
      {!isNewQuestionnaire && <InputLabel title="Risk" />}
      <View style={styles.ends}>
        <Typography size={14} style={styles.low}>
          {isNewQuestionnaire ? 'Low risk' : 'Low'}
        </Typography>
        <Typography size={14}>{isNewQuestionnaire ? 'High risk' : 'High'}</Typography>
        <RiskHelp portfolio={portfolio} iconName={isNewQuestionnaire ? 'question' : undefined} />
      </View>
      <Slider
        label="Risk"
        valueText={presets[position]?.title ?? 'Not chosen'}
        value={Math.max(position, 0)}
        minimumValue={0}
        maximumValue={presets.length - 1}
        {...getRiskWindow(recommended, presets.length, isNewQuestionnaire)}
        selectedMarks={[recommended]}
        onValueChange={handleChange}
      />
    </View>
  )
}
