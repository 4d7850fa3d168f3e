/*
 * Lists portfolios in the scrolling body of a sheet, in one section for each kind of account, and
 * reports the id of the one pressed. The `isISA`, `isGIA` and `isSIPP` filters share them out, so
 * a portfolio that passes none of these isn't shown.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { Portfolio } from '@/api'
import { useAppSelector } from '@/hooks'
import { getClient, getSortedPortfolioList, isClientBusiness, isGIA, isISA, isSIPP } from '@/store'
import { Metrics } from '@/theme'
import { Heading } from '../../ui/Heading'
import { PortfolioMoveCashCard } from './PortfolioMoveCashCard'

interface PortfolioChoicesProps {
  portfolios: Portfolio[]
  isVisibleBalance?: boolean
  onPress: (portfolioId: number) => void
}

const { grid, margin } = Metrics

const styles = StyleSheet.create({
  content: { paddingHorizontal: margin },
  heading: { minHeight: grid * 12, justifyContent: 'center' },
})

/**
 * Gives false for an empty list, so a kind of account without portfolios leaves no heading behind.
 * The heading's box is kept even when the title is empty, and with it the space above the cards.
 */
const Section = ({
  title,
  portfolios,
  isVisibleBalance,
  onPress,
}: PortfolioChoicesProps & { title: string }) =>
  portfolios.length > 0 && (
    <View>
      <View style={styles.heading}>{title !== '' && <Heading size={20}>{title}</Heading>}</View>
      {getSortedPortfolioList(portfolios).map(({ id }) => (
        <PortfolioMoveCashCard
          key={id}
          portfolioId={id}
          isVisibleBalance={isVisibleBalance}
          onPress={() => onPress(id)}
        />
      ))}
    </View>
  )

/** The body of a sheet in which one portfolio is chosen, account by account. */
export const PortfolioChoices = ({ portfolios, ...cards }: PortfolioChoicesProps) => {
  // Added below the last card so that it can be scrolled clear of the phone's bottom edge.
  const { bottom } = useSafeAreaInsets()
  // A business client sees the general accounts without a title.
  const isBusiness = isClientBusiness(useAppSelector(getClient))
  return (
    <BottomSheetScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom }]}>
      <Section title="ISA" portfolios={portfolios.filter(isISA)} {...cards} />
      <Section title={isBusiness ? '' : 'General'} portfolios={portfolios.filter(isGIA)} {...cards} />
      <Section title="Personal Pension" portfolios={portfolios.filter(isSIPP)} {...cards} />
    </BottomSheetScrollView>
  )
}
