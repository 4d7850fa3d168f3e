/*
 * Shows a portfolio's holdings, regions and sectors under three tabs, each in a virtualised list
 * of its own. The active tab's index comes from `useTabs`; it marks the label in the control and
 * decides which of the three contents is active. Regions and sectors are listed as they are given,
 * whereas the holdings pass through a filtration that their search field and their list share.
 */
import { FlatList, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { Slice } from '@/api'
import type { HoldingFilterValues, HoldingSubject } from '@/hooks'
import { useHoldingFiltration } from '@/hooks'
import { AnalyticsPresetTabs, pluralize } from '@/services'
import { Metrics, Typography } from '@/theme'
import { longList } from '../../ui/longList'
import { SegmentedControl } from '../../ui/SegmentedControl'
import { SegmentedControlContent } from '../../ui/SegmentedControlContent'
import { scrollsToTop } from '../../ui/scrollsToTop'
import { HoldingSearch } from '../holding/HoldingSearch'
import { NoHoldings } from '../holding/NoHoldings'
import { useTabs } from '../tabs/useTabs'
import { HoldingTargetCard, SliceTargetCard } from './TargetCards'

interface HoldingsProps {
  subject: HoldingSubject
  /** The search that the holdings start with. */
  filterValues?: HoldingFilterValues
}

/**
 * Whatever is not named here belongs to the holdings and is handed on to them untouched.
 */
interface FullBreakdownProps extends HoldingsProps {
  regions: Slice[]
  sectors: Slice[]
  initialTab?: AnalyticsPresetTabs
}

const { grid, margin } = Metrics

/**
 * The order matters: a label's position is compared with the values of `AnalyticsPresetTabs`, so a
 * label that is moved here without the enum would open another tab's content.
 */
const tabs = ['Holdings', 'Regions', 'Sectors']

const styles = StyleSheet.create({
  fill: { flex: 1 },
  tabs: { marginHorizontal: margin, marginBottom: margin },
  search: { marginBottom: grid * 3 },
  rows: { paddingHorizontal: margin, gap: grid * 3 },
})

/**
 * List keys have to be strings, and the ids are numbers. They must be unique within one list.
 */
const getKey = ({ id }: { id: number }) => String(id)

/**
 * This is a hook, as it reads the safe area, so it has to be called on every render and never
 * under a condition. The inset is added to the margin: with an inset of 34 the last row can be
 * scrolled to 34 plus one margin above the bottom edge.
 */
const useRowsStyle = () => [styles.rows, { paddingBottom: useSafeAreaInsets().bottom + margin }]

const Slices = ({ slices }: { slices: Slice[] }) => (
  <FlatList
    tabIndex={0}
    scrollsToTop={scrollsToTop}
    data={slices}
    keyExtractor={getKey}
    renderItem={({ item }) => <SliceTargetCard slice={item} />}
    contentContainerStyle={useRowsStyle()}
  />
)

const Holdings = ({ subject, filterValues }: HoldingsProps) => {
  // The given values are only the start of the search; from then on `filtration` holds its state,
  // and the search field changes it through the same object.
  const filtration = useHoldingFiltration({ ...subject, initialFiltersValues: filterValues })
  // Both the count above the list and the rows come from this one array, so they can't disagree.
  // When nothing is found the count is left out and `NoHoldings` stands alone.
  const { foundHoldings } = filtration
  const rowsStyle = useRowsStyle()
  return (
    <>
      <HoldingSearch filtration={filtration} style={styles.search} />
      <FlatList
        tabIndex={0}
        scrollsToTop={scrollsToTop}
        {...longList}
        data={foundHoldings}
        keyboardDismissMode="on-drag"
        keyExtractor={getKey}
        renderItem={({ item }) => <HoldingTargetCard holding={item} />}
        ListHeaderComponent={
          foundHoldings.length > 0 ? (
            <Typography size={14}>{pluralize(foundHoldings.length, 'holding')}</Typography>
          ) : null
        }
        ListEmptyComponent={NoHoldings}
        contentContainerStyle={rowsStyle}
      />
    </>
  )
}

/** All companies, regions and sectors of a ready-made portfolio. It fills the free height, from edge to edge. */
export const FullBreakdown = ({ regions, sectors, initialTab, ...holdings }: FullBreakdownProps) => {
  const { activeTabIndex, setActiveTab } = useTabs(initialTab)
  return (
    <View style={styles.fill}>
      <SegmentedControl
        tabs={tabs}
        selectedTabIndex={activeTabIndex}
        selectTab={setActiveTab}
        style={styles.tabs}
      />
      <SegmentedControlContent active={activeTabIndex === AnalyticsPresetTabs.Holdings} style={styles.fill}>
        <Holdings {...holdings} />
      </SegmentedControlContent>
      <SegmentedControlContent active={activeTabIndex === AnalyticsPresetTabs.Regions} style={styles.fill}>
        <Slices slices={regions} />
      </SegmentedControlContent>
      <SegmentedControlContent active={activeTabIndex === AnalyticsPresetTabs.Sectors} style={styles.fill}>
        <Slices slices={sectors} />
      </SegmentedControlContent>
    </View>
  )
}
