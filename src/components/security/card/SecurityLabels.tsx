import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet, View } from 'react-native'
import type { Decimal } from '@/api'
import { formatPercent } from '@/services'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'

interface SecurityProperties {
  ter?: Decimal | null
  dividends_type?: string | null
  estimated_yield?: Decimal | null
}

interface SecurityLabelsProps {
  securityProperties?: SecurityProperties
  style?: StyleProp<ViewStyle>
}

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: Metrics.grid * 3 },
    label: { color: colors.contentOnBackgroundAdditional },
  })

const toLabel = (name: string, percent?: Decimal | null) => {
  const text = formatPercent(percent, { fullFractionalLength: true })
  return text && `${name} ${text}`
}

const getLabels = ({ ter, dividends_type, estimated_yield }: SecurityProperties = {}) =>
  [
    toLabel('TER', ter),
    dividends_type === 'ACCUMULATING' ? 'Accumulating' : '',
    dividends_type === 'DISTRIBUTING' ? toLabel('Yield', estimated_yield) : '',
  ].filter(Boolean)

/** What an ETF costs, and what it does with its dividends. */
export const SecurityLabels = ({ securityProperties, style }: SecurityLabelsProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  return (
    <View style={[styles.row, style]}>
      {getLabels(securityProperties).map((label) => (
        <Typography key={label} size={14} style={styles.label}>
          {label}
        </Typography>
      ))}
    </View>
  )
}
