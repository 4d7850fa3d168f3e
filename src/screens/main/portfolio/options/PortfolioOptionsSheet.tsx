/*
 * Lays out the portfolio's options in two groups, followed by its reference, which can be copied.
 * usePortfolioOptionsSheet decides which buttons there are and what a press does; both lists share
 * its handlePress. The sheets for renaming and for the cash breakdown are rendered here too, and
 * the hook opens them through the refs it returns.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet'
import type { RefObject } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { Portfolio } from '@/api'
import type { BottomSheetHandle } from '@/sheets'
import { BottomSheet, PortfolioCashSheet } from '@/sheets'
import type { Theme } from '@/theme'
import { Metrics, useStyleSheet } from '@/theme'
import { CopyTypography } from '@/ui'
import { ChangePortfolioTitleSheet } from './ChangePortfolioTitleSheet'
import { OptionList } from './OptionList'
import { usePortfolioOptionsSheet } from './usePortfolioOptionsSheet'

const { grid, margin } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    content: { paddingTop: margin, gap: grid * 6 },
    reference: {
      marginHorizontal: margin,
      padding: margin,
      borderRadius: grid * 2.5,
      backgroundColor: colors.minor,
    },
  })

interface PortfolioOptionsSheetProps {
  /**
   * Has to be a ref object, not a callback: the hook reads its current value to dismiss the sheet.
   */
  ref: RefObject<BottomSheetHandle | null>
  portfolio: Portfolio
  /** Shows on the page, once the sheet has closed, that the option is at work. */
  runOption: (choose: () => unknown) => unknown
}

/** Everything that can be done with the portfolio. */
export const PortfolioOptionsSheet = ({ ref, portfolio, runOption }: PortfolioOptionsSheetProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  // Added to the padding at the end of the list, so the reference can be scrolled clear of the
  // device's bottom edge. With an inset of 34 the padding is two margins plus 34.
  const { bottom } = useSafeAreaInsets()
  const {
    fundingButtons,
    portfolioButtons,
    handlePress,
    changePortfolioTitleSheetRef,
    portfolioCashSheetRef,
  } = usePortfolioOptionsSheet(portfolio, ref, runOption)
  // The other two sheets stand beside the options and not inside them, so they don't depend on the
  // content of a sheet that is dismissed when one of them opens. runOption is handed on to the
  // title sheet, as the renaming itself only starts there.
  return (
    <>
      <BottomSheet ref={ref} headerProps={{ title: 'Options', hasCancel: true, rightPartText: 'Close' }}>
        <BottomSheetScrollView
          contentContainerStyle={[styles.content, { paddingBottom: margin * 2 + bottom }]}
        >
          <OptionList label="Funding & Withdrawals" buttons={fundingButtons} onPress={handlePress} />
          <OptionList label="Portfolio" buttons={portfolioButtons} onPress={handlePress} />
          <View style={styles.reference}>
            <CopyTypography size={14} copyValue={portfolio.reference} label="Portfolio reference">
              {`Portfolio reference: ${portfolio.reference}`}
            </CopyTypography>
          </View>
        </BottomSheetScrollView>
      </BottomSheet>
      <ChangePortfolioTitleSheet
        ref={changePortfolioTitleSheetRef}
        portfolio={portfolio}
        runOption={runOption}
      />
      <PortfolioCashSheet ref={portfolioCashSheetRef} portfolioId={portfolio.id} />
    </>
  )
}
