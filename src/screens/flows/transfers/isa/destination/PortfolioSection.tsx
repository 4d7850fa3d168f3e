/*
 * Shows the chosen destination on a card and opens a sheet to change it. The form's `portfolio_id`
 * is the one source: the card draws it, and the sheet writes to it through `onChange`, which draws
 * the card again.
 */
import { useRef } from 'react'
import { useController } from 'react-hook-form'
import { StyleSheet, View } from 'react-native'
import { useAppSelector } from '@/hooks'
import type { BottomSheetHandle } from '@/sheets'
import { canReceiveTransfer, getDIYISAPortfolios } from '@/store'
import { Metrics, Typography, useTheme } from '@/theme'
import { Card, Icon } from '@/ui'
import { FieldMessage } from '../../form/FieldMessage'
import type { ISAFieldProps } from '../isaForm'
import { createNewPortfolioOptionValue } from '../isaForm'
import { Destination } from './Destination'
import { PortfolioSelectSheet } from './PortfolioSelectSheet'

const { grid, margin } = Metrics

const styles = StyleSheet.create({
  section: { gap: grid * 2 },
  card: { flexDirection: 'row', alignItems: 'center', paddingRight: margin },
})

/** Where the ISA will arrive. */
export const PortfolioSection = ({ control }: ISAFieldProps) => {
  const { colors } = useTheme().theme
  const sheetRef = useRef<BottomSheetHandle>(null)
  // Limits only what the sheet offers. A value already in the form stays, and the card still shows
  // it, even if its portfolio is not in this list.
  const portfolios = useAppSelector(getDIYISAPortfolios).filter(canReceiveTransfer)
  const {
    field: { value, onChange },
  } = useController({ control, name: 'portfolio_id' })
  // False only when the sheet would offer nothing but what is already set: no portfolios, and the
  // value for a new one. With no portfolios and null it is true, so the client can still open the
  // sheet and pick a new one.
  const hasChoice = portfolios.length > 0 || value !== createNewPortfolioOptionValue
  const look = hasChoice
    ? { onPress: () => sheetRef.current?.present() }
    : { hasShadow: false, borderWidth: 1, borderColor: colors.border }
  return (
    <View style={styles.section}>
      <FieldMessage control={control} name="portfolio_id" />
      <Typography size={14} weight="semibold">
        Destination of ISA transfer
      </Typography>
      <Card {...look} contentStyle={styles.card} testID="transfer-destination">
        <Destination value={value} />
        {hasChoice && <Icon size={24} source="arrowDown" tintColor={colors.contentOnBackgroundMinor} />}
      </Card>
      <PortfolioSelectSheet ref={sheetRef} portfolios={portfolios} onSelectPortfolio={onChange} />
    </View>
  )
}
