import { Platform, StyleSheet, View } from 'react-native'
import { formatMoney, roundHalfUp } from '@/services'
import type { TypographyProps } from '@/theme'
import { Typography } from '@/theme'
import { RollingDigit } from './RollingDigit'

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'baseline' } })

// A browser has no role for a text, and reads no label of what has no role.
const role = Platform.OS === 'web' ? 'image' : 'text'

const big = { size: 32, weight: 'semibold', lineHeight: 'small' } as const
const small = { ...big, size: 18 }

/** Keys count from the right, so that from 999 to 1,000 the last three digits roll on in their places. */
const drawDigits = (digits: string, text: TypographyProps) =>
  [...digits].map((character, index) => {
    const key = digits.length - index
    return character === ',' ? (
      <Typography key={key} {...text}>
        ,
      </Typography>
    ) : (
      <RollingDigit key={key} digit={character} {...text} />
    )
  })

/** A balance in large figures, which roll to the next one. */
export const AnimatedBalance = ({ balance }: { balance: string | number | null | undefined }) => {
  // Whole pence first: 0.995 is a pound.
  const rounded = roundHalfUp(balance, 2)
  const [pounds = '', pence] = formatMoney(rounded, { isFloat: true, requiredPence: true }).split('.')
  const digitsStart = pounds.indexOf('£') + 1
  return (
    <View accessible accessibilityRole={role} accessibilityLabel={formatMoney(rounded, { isFloat: true })}>
      <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.row}>
        <Typography {...big}>{pounds.slice(0, digitsStart)}</Typography>
        {drawDigits(pounds.slice(digitsStart), big)}
        {pence && (
          <>
            <Typography {...small}>.</Typography>
            {drawDigits(pence, small)}
          </>
        )}
      </View>
    </View>
  )
}
