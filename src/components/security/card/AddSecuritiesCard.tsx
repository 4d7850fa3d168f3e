import { StyleSheet } from 'react-native'
import { Metrics, Typography, useTheme } from '@/theme'
import { Card } from '../../../ui/Card'
import { Icon } from '../../../ui/Icon'

const { grid, margin } = Metrics

const styles = StyleSheet.create({
  content: { flexDirection: 'row', alignItems: 'center', gap: grid * 3, padding: margin },
})

/** Leads from a list of a portfolio's ETFs to the whole range. */
export const AddSecuritiesCard = ({ onPress }: { onPress: () => unknown }) => {
  const { contentOnBackgroundPrimary: color } = useTheme().theme.colors
  return (
    <Card onPress={onPress} contentStyle={styles.content}>
      <Icon size={24} source="plus" tintColor={color} />
      <Typography weight="semibold" lineHeight="small" style={{ color }}>
        Add securities
      </Typography>
    </Card>
  )
}
