/*
 * A row with a small toggle and its text, which holds no state of its own: the caller passes
 * `toggled` and changes it in `onToggle`. The figure joins the visible text only, while the
 * toggle's accessibility label stays the bare label.
 */
import { StyleSheet, View } from 'react-native'
import { Metrics, Typography, useTheme } from '@/theme'
import { Toggle } from '../ui/Toggle'

const { grid } = Metrics

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: grid * 2, minHeight: grid * 11 },
  label: { flex: 1 },
})

interface ChartSwitchProps {
  /**
   * Also names the toggle for screen readers, so it has to make sense without the figure.
   */
  label: string
  /** Stands right after the label. */
  figure?: string
  toggled: boolean
  disabled?: boolean
  onToggle: () => void
}

/** Shows or hides a part of the chart. */
export const ChartSwitch = ({ label, figure, toggled, disabled, onToggle }: ChartSwitchProps) => {
  const { primary } = useTheme().theme.colors
  return (
    <View style={styles.row}>
      <Toggle
        size="small"
        color={primary}
        accessibilityLabel={label}
        toggled={toggled}
        disabled={disabled}
        onToggle={onToggle}
      />
      <Typography size={14} lineHeight="small" style={styles.label}>
        {figure ? `${label} ${figure}` : label}
      </Typography>
    </View>
  )
}
