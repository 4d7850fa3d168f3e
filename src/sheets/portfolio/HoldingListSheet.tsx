/*
 * Shows holdings as cards in a bottom sheet, taken either from a given list or from a search. In
 * search mode FoundHoldings filters the holdings and hands them, with a search field, to Holdings;
 * otherwise the props go there directly. Holdings owns the sheet and closes it when a card is
 * pressed, while Rows draws the list.
 */
import { BottomSheetFlatList } from '@gorhom/bottom-sheet'
import type { ReactNode, Ref } from 'react'
import { useDeferredValue } from 'react'
import { StyleSheet } from 'react-native'
import type { Decimal, Equity } from '@/api'
import type { HoldingFilterValues, HoldingSubject } from '@/hooks'
import { useAppSelector, useHoldingFiltration } from '@/hooks'
import { pluralize } from '@/services'
import { getPortfolioAnalytics } from '@/store'
import { Metrics } from '@/theme'
import { EquityCard } from '../../components/holding/EquityCard'
import { HoldingSearch } from '../../components/holding/HoldingSearch'
import { NoHoldings } from '../../components/holding/NoHoldings'
import { longList } from '../../ui/longList'
import { SheetTitle } from '../../ui/SheetTitle'
import { BottomSheet } from '../bottomSheet/BottomSheet'
import type { BottomSheetHandle } from '../bottomSheet/createSheetControl'
import { useBottomSheetFooter } from '../bottomSheet/useBottomSheetFooter'
import { useSheetRef } from '../bottomSheet/useSheetRef'

interface SheetProps {
  ref?: Ref<BottomSheetHandle>
  /** Compares the saved target weight with the new one. */
  review?: boolean
  onHoldingPress?: (id: number, type: 'HOLDING') => void
}

/**
 * isSearchMode tells the two shapes of props apart: without it the values must be given, with it
 * the subject to search.
 */
type ListProps = SheetProps & { isSearchMode?: false; values: Equity[] }

type SearchProps = SheetProps &
  HoldingSubject & {
    isSearchMode: true
    /** The search that it starts with, and again whenever this changes. */
    filterValues?: HoldingFilterValues
    /** Also says what each holding is worth. */
    showAmount?: boolean
  }

const { grid, margin } = Metrics

const styles = StyleSheet.create({
  search: { marginBottom: grid * 2 },
  content: { padding: margin, gap: grid * 3 },
})

interface RowsProps {
  values: Equity[]
  /**
   * Set only in search mode with showAmount; otherwise it stays undefined down to the cards.
   */
  total?: Decimal
  review: boolean
  onPress?: (id: number) => void
}

const Rows = ({ values, total, review, onPress }: RowsProps) => {
  const { footerBottomInset } = useBottomSheetFooter()
  // Deferred, so that drawing the cards doesn't hold up the next key.
  const rows = useDeferredValue(values)
  // The count in the header and the cards both read the deferred rows, so they agree even while
  // values is already newer. With no rows the header is left out and NoHoldings is drawn.
  return (
    <BottomSheetFlatList
      {...longList}
      data={rows}
      keyboardShouldPersistTaps="handled"
      keyExtractor={({ id }: Equity) => `holding-${id}`}
      renderItem={({ item }: { item: Equity }) => (
        <EquityCard equity={item} total={total} review={review} onPress={onPress} />
      )}
      ListHeaderComponent={
        rows.length ? <SheetTitle size={14}>{pluralize(rows.length, 'holding')}</SheetTitle> : null
      }
      ListEmptyComponent={NoHoldings}
      contentContainerStyle={[styles.content, { paddingBottom: footerBottomInset }]}
    />
  )
}

const Holdings = ({
  ref,
  values,
  review = false,
  onHoldingPress,
  search,
  total,
}: SheetProps & { values: Equity[]; total?: Decimal; search?: ReactNode }) => {
  const sheetRef = useSheetRef(ref)

  // The sheet is told to close before the id is passed on, so what the caller opens comes after
  // that. Rows gets this handler only if onHoldingPress was given; otherwise the cards have no
  // onPress and the sheet stays open.
  const handlePress = (id: number) => {
    sheetRef.current?.dismiss()
    onHoldingPress?.(id, 'HOLDING')
  }
  return (
    <BottomSheet ref={sheetRef} headerProps={{ hasCancel: true, rightPartText: search ? 'Close' : 'Cancel' }}>
      {search}
      <Rows {...{ values, total, review }} onPress={onHoldingPress && handlePress} />
    </BottomSheet>
  )
}

const FoundHoldings = ({
  ref,
  review,
  onHoldingPress,
  filterValues,
  showAmount,
  ...subject
}: SearchProps) => {
  // What is left of the props names the subject to search. HoldingSearch gets this same
  // filtration, so typing there changes foundHoldings and with it the list.
  const filtration = useHoldingFiltration({ ...subject, initialFiltersValues: filterValues })
  // Only a portfolio's id counts here. For another type of subject the selector is called with
  // undefined, not with an id that belongs to something else.
  const portfolioId = subject.type === 'portfolio' ? subject.analyticSubjectId : undefined
  const total = useAppSelector((state) =>
    showAmount ? getPortfolioAnalytics(state, portfolioId).total_value : undefined,
  )
  return (
    <Holdings
      ref={ref}
      values={filtration.foundHoldings}
      total={total}
      review={review}
      onHoldingPress={onHoldingPress}
      search={<HoldingSearch filtration={filtration} inBottomSheet style={styles.search} />}
    />
  )
}

/** The companies behind the ETFs: either a given list, or those of a breakdown with a search field. */
export const HoldingListSheet = (props: ListProps | SearchProps) =>
  props.isSearchMode ? <FoundHoldings {...props} /> : <Holdings {...props} />
