import { StyleSheet, View } from 'react-native'
import type { Theme } from '@/theme'
import { Metrics, useStyleSheet } from '@/theme'
import { Button, Footer, SpokenTypography } from '@/ui'

interface AllocationFooterProps {
  hasSecurities: boolean
  /** Of all weights, in percent. */
  total: number
  isCorrect: boolean
  onReview: () => void
}

const { grid, margin, footerHeight } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    footer: { paddingTop: grid * 2 },
    error: {
      minHeight: footerHeight,
      justifyContent: 'center',
      paddingHorizontal: margin,
      borderRadius: grid * 2,
      backgroundColor: colors.statusError10,
    },
  })

/** The way on, or what is wrong with the weights. */
export const AllocationFooter = ({ hasSecurities, total, isCorrect, onReview }: AllocationFooterProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  const error = hasSecurities
    ? !isCorrect && `Weights total ${total}%. Adjust to 100%!`
    : 'Portfolio has no securities added'
  return (
    <Footer type="paper" style={styles.footer}>
      {error ? (
        <View style={styles.error}>
          <SpokenTypography priority="low" size={14} align="center">
            {error}
          </SpokenTypography>
        </View>
      ) : (
        <Button title="Review and continue" block onPress={onReview} />
      )}
    </Footer>
  )
}
