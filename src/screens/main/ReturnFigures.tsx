import { StyleSheet } from 'react-native'
import type { Period, Stats } from '@/api'
import { formatPercent } from '@/services'
import { Typography, useTheme } from '@/theme'
import { formatReturn, getReturnColor } from './returns'

export type ReturnStatistic = NonNullable<Stats[Period]>

// In large letters it takes two lines: a row cuts off what is wider than itself.
const styles = StyleSheet.create({ figures: { flexShrink: 1 } })

/** What a portfolio or an ETF has gained, in pounds and percent; nothing unless both are known. */
export const ReturnFigures = ({ return_money: money, return_percent: percent }: ReturnStatistic) => {
  const { theme } = useTheme()
  if (money == null || percent == null) return null
  return (
    <Typography
      size={14}
      lineHeight="small"
      align="right"
      style={[styles.figures, { color: getReturnColor(money, theme) }]}
    >
      {`${formatReturn(money)} (${formatPercent(percent, { withPlus: true })})`}
    </Typography>
  )
}
