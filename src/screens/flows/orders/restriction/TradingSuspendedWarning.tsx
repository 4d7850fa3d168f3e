import { StyleSheet, View } from 'react-native'
import { Metrics, Typography } from '@/theme'
import { Icon } from '@/ui'
import { SupportContacts } from './SupportContacts'

const { grid } = Metrics

const styles = StyleSheet.create({ content: { alignItems: 'center', gap: grid * 6 } })

export const TradingSuspendedWarning = () => (
  <View style={styles.content}>
    <Icon size={64} source="stop" />
    <Typography accessibilityRole="header" size={24} weight="semibold" lineHeight="small" align="center">
      {'Temporarily suspended\nfor trading'}
    </Typography>
    <SupportContacts />
  </View>
)
