/*
 * Shows one sum of money above the income bars: that of the selected month or, without a
 * selection, that of the whole period in a bordered card. The selection is checked first, so a
 * selected month is shown even while `fetching` is true.
 */
import { StyleSheet, View } from 'react-native'
import type { Decimal } from '@/api'
import { isZero } from '@/services'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { PoundsWithPence } from '../../ui/PoundsWithPence'
import { Placeholder } from '../../ui/placeholder/Placeholder'
import { PlaceholderBlock } from '../../ui/placeholder/PlaceholderBlock'
import { SelectedFigure } from '../SelectedFigure'
import type { IncomeBar } from './getIncomeBars'

interface IncomeHeaderProps {
  /** The bar under the finger. */
  selected?: IncomeBar
  /** In the whole period. */
  paidValue: Decimal
  label: string
  fetching: boolean
}

const { grid } = Metrics

/**
 * Shared by the selected figure, the sum and its placeholder, so that the bars below keep their
 * place when one gives way to another.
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

/** The income of the period or, while a bar is selected, of its month. */
export const IncomeHeader = ({ selected, paidValue, label, fetching }: IncomeHeaderProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  // The amount is the point's own `Decimal`, not the number in the bar's `values`, which was
  // converted for drawing.
  if (selected)
    return (
      <SelectedFigure
        amount={selected.point.paid_out}
        date={selected.date}
        pattern="MMM yyyy"
        style={styles.header}
      />
    )
  // Only a sum other than zero gets the colour of a gain; zero has the muted colour of the label.
  return (
    <View style={styles.header}>
      <Placeholder fetching={fetching} fetchingContent={() => <PlaceholderBlock style={styles.loading} />}>
        <View style={styles.card}>
          <PoundsWithPence
            amount={paidValue}
            withPlus
            size={20}
            weight="semibold"
            textStyle={isZero(paidValue) ? styles.label : styles.gain}
          />
          <Typography size={14} lineHeight="small" style={styles.label}>
            {label}
          </Typography>
        </View>
      </Placeholder>
    </View>
  )
}
