/*
 * Formats an amount and splits the text at its point, so that the pence can be left out or set
 * smaller on the same line. A minus comes with the formatted pounds; the plus is added here, for
 * amounts above zero only.
 */
import type { StyleProp, TextStyle, ViewProps } from 'react-native'
import { Text, View } from 'react-native'
import { compare, formatMoney, isZero } from '@/services'
import type { TypographyProps } from '@/theme'
import { Typography } from '@/theme'

type PoundsWithPenceProps = ViewProps &
  Pick<TypographyProps, 'weight' | 'size' | 'align' | 'lineHeight'> & {
    /** Pounds: a decimal text of the platform's, or a number. */
    amount: Parameters<typeof formatMoney>[0]
    textStyle?: StyleProp<TextStyle>
    smallPence?: boolean
    withPlus?: boolean
    showPence?: boolean
  }

/**
 * A size that isn't listed, such as 15, draws its pence as large as its pounds.
 */
const penceSizes: Record<number, number> = { 36: 18, 32: 18, 24: 18, 20: 12, 18: 12, 16: 12, 14: 12 }

/** An amount whose pence are drawn smaller. */
export const PoundsWithPence = ({
  amount,
  weight,
  size = 16,
  align,
  lineHeight,
  textStyle,
  smallPence = true,
  withPlus = false,
  showPence = true,
  ...rest
}: PoundsWithPenceProps) => {
  // "£1,234.50" gives "£1,234" and "50". Zero shows no pence at all.
  const [pounds, pence = '00'] = formatMoney(amount, { isFloat: true }).split('.')
  if (!pounds) return null
  return (
    <View {...rest}>
      <Typography {...{ weight, size, align, lineHeight }} style={textStyle}>
        {withPlus && compare(amount, 0) > 0 && '+'}
        {pounds}
        {showPence && !isZero(amount) && (
          <Text style={smallPence && { fontSize: penceSizes[size] ?? size }}>{`.${pence}`}</Text>
        )}
      </Typography>
    </View>
  )
}
