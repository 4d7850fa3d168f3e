import { ListItem } from '@/components'
import { ToggleTrack } from '@/ui'

interface SwitchRowProps {
  title: string
  subtitle?: string
  isOn: boolean
  /** Shows that a change is being saved. */
  loading?: boolean
  onPress: () => unknown
}

/** Row and switch are one control. */
export const SwitchRow = ({ title, subtitle, isOn, loading, onPress }: SwitchRowProps) => (
  <ListItem
    accessibilityRole="switch"
    accessibilityLabel={title}
    accessibilityHint={subtitle}
    accessibilityState={{ checked: isOn, busy: loading }}
    title={title}
    subtitle={subtitle}
    rightPart={<ToggleTrack toggled={isOn} loading={loading} />}
    onPress={onPress}
  />
)
