import { StyleSheet } from 'react-native'
import { Metrics, Typography, useTheme } from '@/theme'
import { Touchable } from '@/ui'

const styles = StyleSheet.create({
  area: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: Metrics.grid * 11 },
})

/** The one thing that can be done about the details above it. */
export const ActionText = ({ title, onPress }: { title: string; onPress: () => void }) => {
  const { contentOnBackgroundPrimary } = useTheme().theme.colors
  return (
    <Touchable onPress={onPress} style={styles.area}>
      <Typography style={{ color: contentOnBackgroundPrimary }}>{title}</Typography>
    </Touchable>
  )
}
