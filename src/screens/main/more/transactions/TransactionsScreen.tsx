/*
 * Puts the transactions screen together from tabs, filter chips and a list. The filters start from
 * the route's parameters, and their state feeds `useTransactions` together with the selected tab,
 * so a change in either decides what the list shows. If there is nothing to list and no filter is
 * on, a plain page takes the place of it all.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { TransactionTypes, transactionTypeLabels } from '@/hooks'
import type { ScreenProps } from '@/services'
import { Metrics } from '@/theme'
import { Content, Layout, RefreshControl, SegmentedControl } from '@/ui'
import { ListStatus } from '../ListStatus'
import { FilterBar } from './FilterBar'
import { TransactionList } from './TransactionList'
import { useFilters } from './useFilters'
import { useTransactions } from './useTransactions'

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  tabs: { marginHorizontal: Metrics.margin, marginTop: Metrics.grid * 2 },
})

/** The client's money history. */
export const TransactionsScreen = ({ route }: ScreenProps<'TransactionsScreen'>) => {
  // The enum's value is also used as the index of the tab, so its order must match
  // `transactionTypeLabels`.
  const [selectedTab, setSelectedTab] = useState(TransactionTypes.Transactions)
  const filtration = useFilters(route.params, selectedTab)
  const list = useTransactions(filtration.filtersState, selectedTab)

  // Both changes happen in one press, so React draws them together, and the filters chosen on one
  // tab don't narrow the other.
  const selectTab = (tab: TransactionTypes) => {
    setSelectedTab(tab)
    filtration.resetFilter()
  }

  // With a filter on, the page below is used even without data, since its chips are the way to
  // take the filter back. This return must stay after the hooks, which have to run in each render.
  if (!list.hasListData && !filtration.isFilterEnabled)
    return (
      <Layout safeBottom>
        <Content
          scrollable
          style={styles.page}
          refreshControl={<RefreshControl refreshing={list.isRefreshing} onRefresh={list.handleRefresh} />}
        >
          <ListStatus
            status="answered"
            emptyLines={['No transactions to show just yet']}
            onRetry={list.handleRetry}
          />
        </Content>
      </Layout>
    )
  // When the first rows arrive, the end of the key turns from 'false' to 'true', and the list is
  // mounted anew. Nothing is fetched again by that, as the data is held by the hook in this
  // screen.
  return (
    <Layout safeBottom>
      {list.hasTransfers && (
        <SegmentedControl
          tabs={transactionTypeLabels}
          selectedTabIndex={selectedTab}
          selectTab={selectTab}
          style={styles.tabs}
        />
      )}
      <FilterBar filtration={filtration} />
      {/* A new key makes a new list: it starts at the top, and draws its first rows in one go. */}
      <TransactionList key={`${list.question} ${list.rows.length > 0}`} list={list} />
    </Layout>
  )
}
