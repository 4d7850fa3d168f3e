/*
 * Shows the cash of one portfolio in a scrolling bottom sheet: the total on top, the breakdown
 * below it, then the actions unless they are hidden. The portfolio is read from the store by its
 * id, and that one object feeds the total, the figures and the funding buttons. When an action is
 * pressed, CashActions calls back to dismiss this sheet before the action itself runs.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet'
import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAppSelector, useFundingButtons } from '@/hooks'
import { getPortfolio } from '@/store'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { PoundsWithPence } from '../../ui/PoundsWithPence'
import { BottomSheet } from '../bottomSheet/BottomSheet'
import type { BottomSheetHandle } from '../bottomSheet/createSheetControl'
import { useBottomSheetFooter } from '../bottomSheet/useBottomSheetFooter'
import { useSheetRef } from '../bottomSheet/useSheetRef'
import { CashActions } from './CashActions'
import { CashBreakdown } from './CashBreakdown'
import { getCashFigures } from './cashFigures'

interface PortfolioCashSheetProps {
  ref?: Ref<BottomSheetHandle>
  /**
   * Only the id is passed in, so the sheet follows the store and not a copy made when it was
   * opened.
   */
  portfolioId: number
  /** Shows only the figures. */
  hideButtons?: boolean
}

const { grid, margin } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    total: { alignItems: 'center', marginBottom: margin * 2 },
    caption: { color: colors.contentOnBackgroundMinor },
    blocks: { gap: grid * 6 },
  })

/** Where the portfolio's cash stands, as the platform reckons it. */
export const PortfolioCashSheet = ({ ref, portfolioId, hideButtons = false }: PortfolioCashSheetProps) => {
  const sheetRef = useSheetRef(ref)
  const styles = useStyleSheet(styleSheetCreator)
  const { footerBottomInset } = useBottomSheetFooter()
  // The figures and actions below cope with there being no portfolio: the amounts come out
  // undefined, and CashActions leaves out its card of rows.
  const portfolio = useAppSelector((state) => getPortfolio(state, portfolioId))
  // Called even when hideButtons is set, because a hook must not be called conditionally. addCash
  // is kept apart for the button; the other five become rows in the order listed below, and
  // OptionRows drops those that aren't visible.
  const { addCash, autoInvest, savingsPlan, withdrawCash, moveCashIn, moveCashOut } =
    useFundingButtons(portfolio)
  return (
    <BottomSheet ref={sheetRef} headerProps={{ title: 'Portfolio cash' }}>
      <BottomSheetScrollView
        contentContainerStyle={{ padding: margin, paddingBottom: margin + footerBottomInset }}
      >
        <View style={styles.total}>
          <PoundsWithPence amount={portfolio?.total_cash} size={32} weight="semibold" lineHeight="small" />
          <Typography size={14} style={styles.caption}>
            Total
          </Typography>
        </View>
        <View style={styles.blocks}>
          <CashBreakdown figures={getCashFigures(portfolio)} />
          {!hideButtons && (
            <CashActions
              portfolio={portfolio}
              addCash={addCash}
              rows={[autoInvest, savingsPlan, withdrawCash, moveCashIn, moveCashOut]}
              onClose={() => sheetRef.current?.dismiss()}
            />
          )}
        </View>
      </BottomSheetScrollView>
    </BottomSheet>
  )
}
