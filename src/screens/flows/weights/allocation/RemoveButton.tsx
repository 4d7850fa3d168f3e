import { StyleSheet, View } from 'react-native'
import { iconStyles, Metrics, useTheme } from '@/theme'
import { Icon, Touchable } from '@/ui'

interface RemoveButtonProps {
  /** Of the ETF. */
  title: string
  /** Without it the button's place stays free, so that the rows stand in line. */
  canRemove: boolean
  onPress: () => void
}

const styles = StyleSheet.create({ place: iconStyles.size16 })

export const RemoveButton = ({ title, canRemove, onPress }: RemoveButtonProps) => {
  const { contentOnBackgroundMinor } = useTheme().theme.colors
  if (!canRemove) return <View style={styles.place} />
  return (
    <Touchable accessibilityLabel={`Remove ${title}`} hitSlop={Metrics.margin} onPress={onPress}>
      <Icon size={16} source="delete" tintColor={contentOnBackgroundMinor} />
    </Touchable>
  )
}
