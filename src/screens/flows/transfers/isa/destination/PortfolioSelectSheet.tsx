/*
 * Lists the given portfolios in a bottom sheet, with a last card for creating a new one. The
 * parent opens the sheet through `ref`; a press on a card reports its value and closes the sheet.
 * No selection is kept and nothing is filtered here, so the caller must pass only portfolios that
 * may be chosen.
 */
import type { Ref } from 'react'
import type { Portfolio } from '@/api'
import { ManageTypeCard } from '@/components'
import type { BottomSheetHandle } from '@/sheets'
import { BottomSheet, SheetPage, useSheetRef } from '@/sheets'
import { getPortfolioColor, getSortedPortfolioList } from '@/store'
import { Typography, useTheme } from '@/theme'
import { Card } from '@/ui'
import { createNewPortfolioOptionValue } from '../isaForm'
import { Destination } from './Destination'

interface PortfolioSelectSheetProps {
  ref: Ref<BottomSheetHandle>
  portfolios: Portfolio[]
  /**
   * Gets a portfolio's id or `createNewPortfolioOptionValue`, never null.
   */
  onSelectPortfolio: (value: number) => void
}

export const PortfolioSelectSheet = ({ ref, portfolios, onSelectPortfolio }: PortfolioSelectSheetProps) => {
  // The sheet is handled from both sides: the parent presents it through `ref`, and `select`
  // dismisses it through this one.
  const sheetRef = useSheetRef(ref)
  const { theme } = useTheme()
  const select = (value: number) => {
    onSelectPortfolio(value)
    sheetRef.current?.dismiss()
  }
  return (
    <BottomSheet
      ref={sheetRef}
      headerProps={{ title: 'Brimvale Portfolio', hasCancel: true, rightPartText: 'Close' }}
    >
      <SheetPage>
        <Typography weight="semibold">Where would you like to receive the transferred assets?</Typography>
        {getSortedPortfolioList(portfolios).map((portfolio) => (
          <ManageTypeCard
            key={portfolio.id}
            color={getPortfolioColor(portfolio, theme)}
            onPress={() => select(portfolio.id)}
          >
            <Destination value={portfolio.id} />
          </ManageTypeCard>
        ))}
        <Card onPress={() => select(createNewPortfolioOptionValue)}>
          <Destination value={createNewPortfolioOptionValue} />
        </Card>
      </SheetPage>
    </BottomSheet>
  )
}
