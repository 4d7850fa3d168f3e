/*
 * Stacks evenly spaced value labels, starting with `min` at the bottom, because the stylesheet
 * reverses the column.
 */
import type { ViewProps } from 'react-native'
import { View } from 'react-native'
import { Typography, useStyleSheet } from '@/theme'
import { styleSheetCreator } from './styles'

type VerticalAxisProps = Pick<ViewProps, 'style' | 'onLayout'> & {
  min?: number
  max: number
  format?: (value: number) => string
  /** How many labels. */
  quantity?: number
}

const getValues = (min: number, max: number, quantity: number) => {
  // Also keeps a `quantity` of 1 from the division below, where it would divide by zero.
  if (quantity < 2) return [min]
  if (quantity === 2) return [min, max]
  // There is one gap fewer than labels: 0 to 100 with 5 labels gives a step of 25 and ends on 100.
  const step = Math.abs(max - min) / (quantity - 1)
  return Array.from({ length: quantity }, (_, index) => min + index * step)
}

export const VerticalAxis = ({
  min = 0,
  max,
  format = String,
  quantity = 5,
  style,
  onLayout,
}: VerticalAxisProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  return (
    <View onLayout={onLayout} style={[styles.vertical, style]}>
      {getValues(min, max, quantity).map((value, index) => (
        <Typography key={index} size={10} lineHeight="small" style={[styles.label, styles.covering]}>
          {format(value)}
        </Typography>
      ))}
    </View>
  )
}
