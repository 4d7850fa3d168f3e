import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native'
import { Metrics, Typography } from '@/theme'
import { Card } from '@/ui'

interface DocumentTypeProps {
  title: string
  description: string
  style?: StyleProp<ViewStyle>
  onPress: () => unknown
}

const styles = StyleSheet.create({ content: { padding: Metrics.margin } })

export const DocumentType = ({ title, description, ...card }: DocumentTypeProps) => (
  <Card {...card} accessibilityLabel={`${title}, ${description}`} contentStyle={styles.content}>
    <Typography weight="semibold">{title}</Typography>
    <Typography size={14}>{description}</Typography>
  </Card>
)
