/*
 * Shows a chip with the cash ready to invest and the state of AutoInvest. A press opens the cash
 * sheet through a ref and is recorded as a click on the page.
 */
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Portfolio } from '@/api'
import { formatMoney, trackPageClick } from '@/services'
import type { BottomSheetHandle } from '@/sheets'
import { PortfolioCashSheet, SheetOnDemand } from '@/sheets'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { EnabledTypography } from '@/ui'
import { FactChip } from './FactChip'
import { FactText } from './FactText'

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({ divider: { width: 1, height: Metrics.grid * 5, backgroundColor: colors.border } })

/** The cash that waits to be invested, and whether it is invested by itself. */
export const CashFact = ({ portfolio }: { portfolio: Portfolio }) => {
  const styles = useStyleSheet(styleSheetCreator)
  // Empty until a sheet handle is attached, hence the optional call below; the click is recorded
  // either way.
  const sheetRef = useRef<BottomSheetHandle>(null)
  const handlePress = () => {
    sheetRef.current?.present()
    trackPageClick(portfolio, 'Cash balance breakdown')
  }
  // This is the amount available to invest, not the total_cash that the cash page shows. Pence are
  // required, so a whole sum keeps its decimals too.
  const cash = formatMoney(portfolio.available_to_invest_cash, { isFloat: true, requiredPence: true })
  return (
    <>
      <FactChip onPress={handlePress}>
        <FactText figure={cash} label="Cash" />
        <View style={styles.divider} />
        <Typography size={14} lineHeight="small">
          AutoInvest
        </Typography>
        <EnabledTypography enabled={portfolio.is_autoinvest_enabled} size={14} />
      </FactChip>
      <SheetOnDemand ref={sheetRef} sheet={PortfolioCashSheet} portfolioId={portfolio.id} />
    </>
  )
}
