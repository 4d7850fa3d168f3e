import { StyleSheet, View } from 'react-native'
import { Metrics } from '@/theme'
import { Heading, Icon } from '@/ui'
import { SupportContacts } from './SupportContacts'

const { grid } = Metrics

const styles = StyleSheet.create({ content: { alignItems: 'center', gap: grid * 6 } })

export const TradingSuspendedWarning = () => (
  <View style={styles.content}>
    <Icon size={64} source="stop" />
    <Heading align="center">{'Temporarily suspended\nfor trading'}</Heading>
    <SupportContacts />
  </View>
)
