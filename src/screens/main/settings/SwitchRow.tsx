import { ListItem } from '@/components'
import { ToggleTrack } from '@/ui'

interface SwitchRowProps {
  title: string
  subtitle?: string
  isOn: boolean
  onPress: () => unknown
}

/** Row and switch are one control. */
export const SwitchRow = ({ title, subtitle, isOn, onPress }: SwitchRowProps) => (
  <ListItem
    accessibilityRole="switch"
    accessibilityLabel={title}
    accessibilityHint={subtitle}
    accessibilityState={{ checked: isOn }}
    title={title}
    subtitle={subtitle}
    rightPart={<ToggleTrack toggled={isOn} />}
    onPress={onPress}
  />
)
