import { StyleSheet, View } from 'react-native'
import type { Decimal } from '@/api'
import { formatPercent } from '@/services'
import { PeriodType } from '@/store'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet, useTheme } from '@/theme'
import { PoundsWithPence } from '../../../ui/PoundsWithPence'
import { Help } from '../../info/Help'

interface ReturnCardProps {
  /** Absent while unknown, as is the percentage. */
  returnMoney?: Decimal | null
  returnPercent?: Decimal | null
  color: string
  period: PeriodType
  helpContent: string
}

const { grid } = Metrics

export const returnCardHeight = 52

const nameByPeriod: Record<PeriodType, string> = {
  [PeriodType.WEEK]: 'last week',
  [PeriodType.MONTH]: 'last month',
  [PeriodType.SIX_MONTHS]: 'last six months',
  [PeriodType.YEAR]: 'last year',
  [PeriodType.MAX]: 'max available period',
}

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    card: {
      minHeight: returnCardHeight,
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      alignContent: 'center',
      columnGap: grid,
      paddingHorizontal: grid * 3,
      borderWidth: 1,
      borderColor: colors.border,
      borderRadius: 10,
    },
    part: { flexDirection: 'row', alignItems: 'center' },
    period: { color: colors.contentOnBackgroundMinor },
  })

const figure = { weight: 'semibold', lineHeight: 'small' } as const

/** What the ETF has gained or lost in the period. */
export const ReturnCard = ({ returnMoney, returnPercent, color, period, helpContent }: ReturnCardProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  const { contentOnBackgroundMinor } = useTheme().theme.colors
  return (
    <View style={styles.card}>
      {returnMoney == null ? (
        <Typography {...figure}>—</Typography>
      ) : (
        <View style={styles.part}>
          <PoundsWithPence
            amount={returnMoney}
            withPlus
            smallPence={false}
            {...figure}
            textStyle={{ color }}
          />
          <Typography {...figure} style={{ color }}>
            {` (${formatPercent(returnPercent, { withPlus: true })})`}
          </Typography>
        </View>
      )}
      <View style={styles.part}>
        <Typography size={14} lineHeight="small" style={styles.period}>
          {nameByPeriod[period]}
        </Typography>
        <Help content={helpContent} iconColor={contentOnBackgroundMinor} />
      </View>
    </View>
  )
}
