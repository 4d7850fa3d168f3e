/*
 * Puts four views of the same holdings behind a segmented control and gives each the same
 * portfolio, loading state and target switch. The index of the active tab, held by `useTabs`,
 * drives both the control and the content: each content block compares it with its own member of
 * `AnalyticsSummaryTabs`.
 */
import { Keyboard, StyleSheet, View } from 'react-native'
import { AnalyticsSummaryTabs } from '@/services'
import { Metrics } from '@/theme'
import { SegmentedControl } from '../../ui/SegmentedControl'
import { SegmentedControlContent } from '../../ui/SegmentedControlContent'
import { useTabs } from '../tabs/useTabs'
import type { PressableTab } from './AnalyticsTab'
import { AssetClass } from './AssetClass'
import { Holdings } from './Holdings'
import { Regions, Sectors } from './Slices'

type AnalyticsSummaryProps = PressableTab & { initialTab?: AnalyticsSummaryTabs }

/**
 * The position of a label is the index that the control works with, and the blocks below compare
 * that index with `AnalyticsSummaryTabs`. The labels must therefore keep the order of the enum's
 * values, or a label would open another tab's content.
 */
const tabs = ['Regions', 'Sectors', 'Holdings', 'Asset class']

const styles = StyleSheet.create({ tabs: { marginBottom: Metrics.grid * 6 } })

/** What a portfolio, or the whole account, owns through its ETFs. The screen loads it. */
export const AnalyticsSummary = ({
  initialTab = AnalyticsSummaryTabs.Regions,
  portfolioId,
  isFetching,
  showTarget,
  onHoldingPress,
}: AnalyticsSummaryProps) => {
  const { activeTabIndex, setActiveTab } = useTabs(initialTab)
  // `onHoldingPress` is left out because `AssetClass` does not take it: its rows cannot be
  // pressed. The other three tabs get it separately.
  const tab = { portfolioId, isFetching, showTarget }
  const selectTab = (index: number) => {
    // Otherwise the search field of the hidden tab would go on taking the keys.
    Keyboard.dismiss()
    setActiveTab(index)
  }
  return (
    <View>
      <SegmentedControl
        tabs={tabs}
        selectedTabIndex={activeTabIndex}
        selectTab={selectTab}
        style={styles.tabs}
      />
      <SegmentedControlContent active={activeTabIndex === AnalyticsSummaryTabs.Regions}>
        <Regions {...tab} onHoldingPress={onHoldingPress} />
      </SegmentedControlContent>
      <SegmentedControlContent active={activeTabIndex === AnalyticsSummaryTabs.Sectors}>
        <Sectors {...tab} onHoldingPress={onHoldingPress} />
      </SegmentedControlContent>
      <SegmentedControlContent active={activeTabIndex === AnalyticsSummaryTabs.Holdings} hard={false}>
        <Holdings {...tab} onHoldingPress={onHoldingPress} />
      </SegmentedControlContent>
      <SegmentedControlContent active={activeTabIndex === AnalyticsSummaryTabs.Assets}>
        <AssetClass {...tab} />
      </SegmentedControlContent>
    </View>
  )
}
