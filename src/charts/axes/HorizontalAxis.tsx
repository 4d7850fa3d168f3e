import type { StyleProp, ViewStyle } from 'react-native'
import { View } from 'react-native'
import { Typography, useStyleSheet } from '@/theme'
import { styleSheetCreator } from './styles'

interface HorizontalAxisProps<Value> {
  min: Value
  max: Value
  format?: (value: Value) => string
  style?: StyleProp<ViewStyle>
}

/** The first and the last label. */
export const HorizontalAxis = <Value,>({ min, max, format = String, style }: HorizontalAxisProps<Value>) => {
  const styles = useStyleSheet(styleSheetCreator)
  return (
    <View style={[styles.horizontal, style]}>
      {[min, max].map((value, index) => (
        <Typography key={index} size={10} weight="semibold" lineHeight="small" style={styles.label}>
          {format(value)}
        </Typography>
      ))}
    </View>
  )
}
