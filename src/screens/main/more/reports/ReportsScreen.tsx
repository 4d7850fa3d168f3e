/*
 * Switches between the list of reports and the form for a new one by a tab index held in state.
 * The form stands behind Known, which names the five kinds of data it needs, and its `onBack`
 * returns to the list.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { Known } from '@/components'
import type { ScreenProps } from '@/services'
import { ReportsTabs } from '@/services'
import { Metrics } from '@/theme'
import { Layout, SegmentedControl, SegmentedControlContent } from '@/ui'
import { CreateReportContent } from './create/CreateReportContent'
import { ReportListContent } from './list/ReportListContent'

/**
 * The order has to match the numbers in ReportsTabs, because the selected index is compared with
 * them.
 */
const tabs = ['Reports', 'Create report']

const styles = StyleSheet.create({
  tabs: { marginHorizontal: Metrics.margin, marginTop: Metrics.grid * 2 },
  pane: { flex: 1 },
})

/** The client's statements, and the way to order another. */
export const ReportsScreen = ({ route }: ScreenProps<'ReportsScreen'>) => {
  // The route's tab counts for the first render only; later changes of the parameters don't move
  // the selection.
  const [tab, setTab] = useState(route.params?.initialTab ?? ReportsTabs.ReportListTab)
  const isList = tab === ReportsTabs.ReportListTab
  return (
    <Layout safeBottom={isList}>
      <SegmentedControl tabs={tabs} selectedTabIndex={tab} selectTab={setTab} style={styles.tabs} />
      <SegmentedControlContent active={isList} style={styles.pane}>
        <ReportListContent />
      </SegmentedControlContent>
      <SegmentedControlContent active={!isList} style={styles.pane}>
        <Known needs={['client', 'portfolios', 'presets', 'reports', 'reportTypes']}>
          <CreateReportContent isActive={!isList} onBack={() => setTab(ReportsTabs.ReportListTab)} />
        </Known>
      </SegmentedControlContent>
    </Layout>
  )
}
