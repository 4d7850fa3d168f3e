/*
 * Shows a sheet with one row for relevance and, for each section, a heading with help and two rows
 * for the rising and falling order. The owner keeps the selection: a press only reports the new
 * one through `onSelect` and closes the sheet, and the marks follow `selectedValues` at the next
 * drawing.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet'
import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import type { SecurityOrdering } from '@/api'
import { formatText } from '@/services'
import { Metrics } from '@/theme'
import { NotesHelpContent } from '../../components/banner/NotesHelpContent'
import { HelpHeading } from '../../components/info/HelpHeading'
import { BottomSheet } from '../bottomSheet/BottomSheet'
import type { BottomSheetHandle } from '../bottomSheet/createSheetControl'
import { useBottomSheetFooter } from '../bottomSheet/useBottomSheetFooter'
import { useSheetRef } from '../bottomSheet/useSheetRef'
import { isAnyChosen } from './isAnyChosen'
import { OptionRow } from './OptionRow'

/** Null is relevance, the platform's own order. */
type Ordering = SecurityOrdering | null

interface SortSheetProps {
  ref?: Ref<BottomSheetHandle>
  selectedValues?: Ordering[]
  onSelect: (selection: Ordering[]) => void
}

const { grid, margin } = Metrics

const styles = StyleSheet.create({ heading: { marginHorizontal: margin, marginTop: grid * 8 } })

/**
 * A falling order is the rising one with a minus before it, as in `ter` and `-ter`. `as const`
 * keeps these as literal types, so that they can be passed on as an `Ordering` and not as any
 * string.
 */
const sections = [
  {
    name: 'TER',
    description:
      'TER stands for Total Expense Ratio and is how much in percentage (%) terms that the ETF charges for investment management and admin costs each year.',
    rising: 'ter',
    falling: '-ter',
  },
  {
    name: 'Yield',
    description: formatText(
      'Yield represent the dividend paid out from this ETF over last 12 months as a % of its current share price.\n\nNote only distributing ETFs payout dividends. Accumulating ETFs will have no yield but may achieve higher total returns.',
    ),
    rising: 'estimated_yield',
    falling: '-estimated_yield',
  },
] as const

/** Picks the order of a list of ETFs. */
export const SortSheet = ({ ref, selectedValues = [], onSelect }: SortSheetProps) => {
  const sheetRef = useSheetRef(ref)
  const { footerBottomInset } = useBottomSheetFooter()

  // Both sections use the same two titles, so a screen reader gets the section as well, as in
  // "TER: Low to high". Relevance has no section, and its label stays undefined.
  const drawOption = (title: string, value: Ordering, section?: string) => (
    <OptionRow
      title={title}
      accessibilityLabel={section && `${section}: ${title}`}
      checked={value === null ? isAnyChosen(selectedValues) : selectedValues.includes(value)}
      onPress={() => {
        // Always a list of one, which replaces the former choice: relevance is reported as
        // `[null]`, not as an empty list.
        onSelect([value])
        sheetRef.current?.dismiss()
      }}
    />
  )
  return (
    <BottomSheet ref={sheetRef} headerProps={{ title: 'Sort', hasCancel: true, rightPartText: 'Close' }}>
      <BottomSheetScrollView contentContainerStyle={{ paddingBottom: footerBottomInset }}>
        {drawOption('Relevance', null)}
        {sections.map(({ name, description, rising, falling }) => (
          <View key={name}>
            <HelpHeading
              title={name}
              content={() => <NotesHelpContent items={[{ name, description }]} />}
              style={styles.heading}
            />
            {drawOption('Low to high', rising, name)}
            {drawOption('High to low', falling, name)}
          </View>
        ))}
      </BottomSheetScrollView>
    </BottomSheet>
  )
}
