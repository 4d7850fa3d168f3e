/*
 * Shows which portfolio pays for a purchase and opens the sheets to change it or to look at its
 * cash. The choice isn't kept here: a pick goes out through `onSelect` and comes back as
 * `cashPortfolioId`.
 */
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import type { BottomSheetHandle } from '@/sheets'
import { PortfolioCashSheet } from '@/sheets'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Notice, TextButton } from '@/ui'
import { PortfolioCard } from './PortfolioCard'
import { SelectCashSheet } from './SelectCashSheet'

/**
 * The two ids may differ. If portfolio 7 is bought for and 3 pays, the card and the breakdown show
 * 3, while the choice sheet is given 7.
 */
interface CashSourceProps {
  /** The portfolio that is bought for. */
  portfolioId: number
  /** The one that pays. */
  cashPortfolioId: number
  /**
   * Only switches the notice on; the amount itself is checked against the allowance in
   * `getBuyError`.
   */
  isTransferFromGIAToISA: boolean
  /** Takes no other choice. */
  isFixed: boolean
  onSelect: (portfolioId: number) => void
  /**
   * Offered only when the portfolio pays for itself, as added cash would otherwise not raise the
   * balance shown.
   */
  onAddCash: () => void
}

const { grid } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    block: { gap: grid * 2 },
    atEnd: { alignItems: 'flex-end' },
    caption: { color: colors.contentOnBackgroundAdditional },
    centred: { alignItems: 'center' },
  })

export const CashSource = ({
  portfolioId,
  cashPortfolioId,
  isTransferFromGIAToISA,
  isFixed,
  onSelect,
  onAddCash,
}: CashSourceProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  // Both sheets are rendered along with the block and opened through their refs, so no open or
  // closed state is needed here.
  const selectCashSheetRef = useRef<BottomSheetHandle>(null)
  const portfolioCashSheetRef = useRef<BottomSheetHandle>(null)
  return (
    <View style={styles.block}>
      <Typography size={14} lineHeight="small" style={styles.caption}>
        Available cash
      </Typography>
      <PortfolioCard
        portfolioId={cashPortfolioId}
        disabled={isFixed}
        onPress={() => selectCashSheetRef.current?.present()}
      />
      {cashPortfolioId === portfolioId && (
        <View style={styles.atEnd}>
          <TextButton title="+ Add cash" onPress={onAddCash} />
        </View>
      )}
      <View style={styles.centred}>
        <TextButton title="Show cash breakdown" onPress={() => portfolioCashSheetRef.current?.present()} />
      </View>
      {isTransferFromGIAToISA && (
        <Notice
          icon="info"
          text="Transferring cash from a non-ISA to an ISA is subject to the annual ISA subscription limit"
        />
      )}
      <SelectCashSheet sheetRef={selectCashSheetRef} currentPortfolioId={portfolioId} onSelect={onSelect} />
      <PortfolioCashSheet ref={portfolioCashSheetRef} portfolioId={cashPortfolioId} hideButtons />
    </View>
  )
}
