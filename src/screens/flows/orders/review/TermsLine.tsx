import { StyleSheet } from 'react-native'
import { useBrimvaleLinks } from '@/sheets'
import { Metrics, Typography } from '@/theme'
import { TextLink } from '@/ui'

const styles = StyleSheet.create({ line: { marginTop: Metrics.grid * 3 } })

/** What the client agrees to with an order. */
export const TermsLine = () => {
  const { handlePressOnTerms, handlePressOnOrderExecutionPolicy } = useBrimvaleLinks()
  return (
    <Typography size={12} align="center" style={styles.line}>
      <TextLink size={12} onPress={handlePressOnTerms}>
        {'Terms & Conditions'}
      </TextLink>
      {' and '}
      <TextLink size={12} onPress={handlePressOnOrderExecutionPolicy}>
        Order Execution Policy
      </TextLink>
      {' apply'}
    </Typography>
  )
}
