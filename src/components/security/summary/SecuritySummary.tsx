/*
 * Splits the make-up of an ETF over three tabs: holdings, regions and sectors. `useTabs` keeps the
 * active index, the control changes it, and each pane compares it with its own member of the enum.
 * Regions and sectors are read from the store here and drawn by the same `Slices`, while
 * `Holdings` gets only the id and finds its own rows.
 */
import { StyleSheet, View } from 'react-native'
import { useAppSelector } from '@/hooks'
import { getSecurityRegionsAnalytics, getSecuritySectorsAnalytics } from '@/store'
import { Metrics } from '@/theme'
import { SegmentedControl } from '../../../ui/SegmentedControl'
import { SegmentedControlContent } from '../../../ui/SegmentedControlContent'
import { useTabs } from '../../tabs/useTabs'
import { Holdings } from './Holdings'
import type { Pane } from './Pane'
import { Slices } from './Slices'

/**
 * The values are places in `tabs`: 0, 1 and 2. Keep both in the same order, or a title will open
 * another tab's pane.
 */
enum SummaryTab {
  HoldingsTab,
  RegionsTab,
  SectorsTab,
}

const tabs = ['Holdings', 'Regions', 'Sectors']

const styles = StyleSheet.create({ pane: { marginTop: Metrics.margin } })

/** What one ETF holds underneath. The page loads it. */
export const SecuritySummary = ({ securityId, review, onHoldingPress }: Pane & { review?: boolean }) => {
  const { activeTabIndex, setActiveTab } = useTabs(SummaryTab.HoldingsTab)
  // Both selectors run whichever tab is active, as hooks can't depend on the choice.
  const regions = useAppSelector((state) => getSecurityRegionsAnalytics(state, securityId))
  const sectors = useAppSelector((state) => getSecuritySectorsAnalytics(state, securityId))
  return (
    <View>
      <SegmentedControl tabs={tabs} selectedTabIndex={activeTabIndex} selectTab={setActiveTab} />
      <SegmentedControlContent active={activeTabIndex === SummaryTab.HoldingsTab} style={styles.pane}>
        <Holdings securityId={securityId} review={review} onHoldingPress={onHoldingPress} />
      </SegmentedControlContent>
      <SegmentedControlContent active={activeTabIndex === SummaryTab.RegionsTab} style={styles.pane}>
        <Slices slices={regions} kind="REGION" onHoldingPress={onHoldingPress} />
      </SegmentedControlContent>
      <SegmentedControlContent active={activeTabIndex === SummaryTab.SectorsTab} style={styles.pane}>
        <Slices slices={sectors} kind="SECTOR" onHoldingPress={onHoldingPress} />
      </SegmentedControlContent>
    </View>
  )
}
