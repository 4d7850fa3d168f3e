/*
 * Shows the income figure above the chart in one of two forms: the amount and month of the
 * selected bar, or the total of the whole period in a bordered card. The selection comes first, so
 * the total returns as soon as it is cleared.
 */
import { StyleSheet, View } from 'react-native'
import type { Decimal } from '@/api'
import { formatDate, formatMoney, isZero } from '@/services'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Placeholder, PlaceholderBlock, PoundsWithPence } from '@/ui'

interface DividendsHeaderProps {
  /** The bar under the finger. */
  selected?: { date: string; values: number[] }
  /** In the whole period. */
  paidValue: Decimal
  /**
   * Matters for the total alone; a selected bar is shown without regard to it.
   */
  isLoading: boolean
}

const { grid } = Metrics

/**
 * Shared by both forms and by the loading block, so what lies below does not jump when one
 * replaces another.
 */
const height = 80

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    header: { height, justifyContent: 'center' },
    loading: { height },
    card: {
      paddingVertical: grid * 2,
      paddingHorizontal: grid * 3,
      borderWidth: 1,
      borderColor: colors.border,
      borderRadius: 10,
    },
    label: { color: colors.contentOnBackgroundAdditional },
    gain: { color: colors.secondary },
  })

const figure = { size: 20, weight: 'semibold' } as const

/** The income of the period or, while a bar is selected, of its month. */
export const DividendsHeader = ({ selected, paidValue, isLoading }: DividendsHeaderProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  // The first entry of values is the income of the bar, so a selection must carry at least one
  // number. The date is cut down to month and year because a bar stands for a month.
  if (selected) {
    return (
      <View style={styles.header}>
        <Typography {...figure} align="center">
          {formatMoney(selected.values[0], { isFloat: true })}
        </Typography>
        <Typography size={14} lineHeight="small" align="center" style={styles.label}>
          {formatDate(selected.date, 'MMM yyyy')}
        </Typography>
      </View>
    )
  }
  // A total of zero takes the muted colour of the label, and any other total the colour of a gain.
  return (
    <View style={styles.header}>
      <Placeholder fetching={isLoading} fetchingContent={() => <PlaceholderBlock style={styles.loading} />}>
        <View style={styles.card}>
          <PoundsWithPence
            amount={paidValue}
            withPlus
            {...figure}
            textStyle={isZero(paidValue) ? styles.label : styles.gain}
          />
          <Typography size={14} lineHeight="small" style={styles.label}>
            Dividends received
          </Typography>
        </View>
      </Placeholder>
    </View>
  )
}
