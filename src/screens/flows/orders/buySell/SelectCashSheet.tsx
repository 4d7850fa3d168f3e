import { BottomSheetScrollView } from '@gorhom/bottom-sheet'
import type { RefObject } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { Portfolio } from '@/api'
import { PortfolioMoveCashCard } from '@/components'
import type { BottomSheetHandle } from '@/sheets'
import { BottomSheet } from '@/sheets'
import { getSortedPortfolioList, isClientBusiness } from '@/store'
import { Metrics, Typography } from '@/theme'
import { useSelectCashSheet } from './useSelectCashSheet'

interface SelectCashSheetProps {
  sheetRef: RefObject<BottomSheetHandle | null>
  currentPortfolioId: number
  onSelect: (portfolioId: number) => void
}

interface SectionProps {
  title: string
  portfolios: Portfolio[]
  onPress: (portfolioId: number) => void
}

const { grid, margin } = Metrics

const styles = StyleSheet.create({
  content: { paddingHorizontal: margin },
  heading: { minHeight: grid * 12, justifyContent: 'center' },
})

const Section = ({ title, portfolios, onPress }: SectionProps) =>
  portfolios.length > 0 && (
    <View>
      <View style={styles.heading}>
        {title !== '' && (
          <Typography accessibilityRole="header" size={20} weight="semibold" lineHeight="small">
            {title}
          </Typography>
        )}
      </View>
      {getSortedPortfolioList(portfolios).map(({ id }) => (
        <PortfolioMoveCashCard key={id} portfolioId={id} isVisibleBalance onPress={() => onPress(id)} />
      ))}
    </View>
  )

/** Which portfolio's cash pays. */
export const SelectCashSheet = ({ sheetRef, currentPortfolioId, onSelect }: SelectCashSheetProps) => {
  const { bottom } = useSafeAreaInsets()
  const { client, ISAPortfolios, GIAPortfolios, SIPPPortfolios } = useSelectCashSheet({ currentPortfolioId })

  const handlePress = (portfolioId: number) => {
    sheetRef.current?.dismiss()
    onSelect(portfolioId)
  }
  return (
    <BottomSheet ref={sheetRef} headerProps={{ title: 'Choose cash account' }}>
      <BottomSheetScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom }]}>
        <Section title="ISA" portfolios={ISAPortfolios} onPress={handlePress} />
        <Section
          title={isClientBusiness(client) ? '' : 'General'}
          portfolios={GIAPortfolios}
          onPress={handlePress}
        />
        <Section title="Personal Pension" portfolios={SIPPPortfolios} onPress={handlePress} />
      </BottomSheetScrollView>
    </BottomSheet>
  )
}
