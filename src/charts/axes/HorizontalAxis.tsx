/*
 * Sets two formatted labels at opposite ends of a row, `min` first, under a thin rule.
 */
import { View } from 'react-native'
import { Typography, useStyleSheet } from '@/theme'
import { styleSheetCreator } from './styles'

/**
 * Nothing is calculated from the values, so they may be dates or ready-made text as well as
 * numbers.
 */
interface HorizontalAxisProps<Value> {
  min: Value
  max: Value
  format?: (value: Value) => string
}

/** The first and the last label. */
export const HorizontalAxis = <Value,>({ min, max, format = String }: HorizontalAxisProps<Value>) => {
  const styles = useStyleSheet(styleSheetCreator)
  return (
    <View style={styles.horizontal}>
      {[min, max].map((value, index) => (
        <Typography key={index} size={10} weight="semibold" lineHeight="small" style={styles.label}>
          {format(value)}
        </Typography>
      ))}
    </View>
  )
}
