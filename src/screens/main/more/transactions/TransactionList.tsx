/*
 * Draws the transactions in one scrolling list, with portfolios that have pending orders above
 * them and a status line below. It holds no state: rows, status and handlers come from
 * `useTransactions` by way of the `list` prop.
 */
import type { ListRenderItem } from 'react-native'
import { FlatList } from 'react-native'
import type { Transaction } from '@/api'
import { longList, RefreshControl, scrollsToTop } from '@/ui'
import { ListStatus } from '../ListStatus'
import { ProcessingItem } from './ProcessingItem'
import { SectionHeader } from './SectionHeader'
import { TransactionItem } from './TransactionItem'
import type { useTransactions } from './useTransactions'

const emptyLines = ['No transactions found.', 'Try a different set of filters.']

const oneScreen = 12

/**
 * This and `renderRow` stand outside the component, so they stay the same functions between
 * renders and give the list no reason to draw its rows again.
 */
const getKey = ({ id }: Transaction) => String(id)
const renderRow: ListRenderItem<Transaction> = ({ item }) => <TransactionItem transaction={item} />

export const TransactionList = ({ list }: { list: ReturnType<typeof useTransactions> }) => {
  const { rows, total, status, portfolioPendingOrdersIds, isRefreshing } = list
  const { handleRefresh, handleLoadMore, handleRetry } = list
  // The footer goes only when there are rows and the last request has answered. With rows and
  // another status it stands below them, for example while more are loading; without rows it fills
  // in for the list and can show `emptyLines`.
  const isComplete = rows.length > 0 && status === 'answered'
  // The threshold of 4 asks for more rows once the end is within four screen heights. `longList`
  // is spread after `initialNumToRender`, so a prop of the same name in it would win, while the
  // props below it can't be overridden.
  return (
    <FlatList
      testID="transactions"
      data={rows}
      keyExtractor={getKey}
      renderItem={renderRow}
      initialNumToRender={oneScreen}
      {...longList}
      scrollsToTop={scrollsToTop}
      onEndReached={handleLoadMore}
      onEndReachedThreshold={4}
      refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={handleRefresh} />}
      ListHeaderComponent={
        <>
          {portfolioPendingOrdersIds.length > 0 && <SectionHeader title="Orders placed" />}
          {portfolioPendingOrdersIds.map((id) => (
            <ProcessingItem key={id} portfolioId={id} />
          ))}
          {rows.length > 0 && <SectionHeader title="Transactions" total={total} />}
        </>
      }
      ListFooterComponent={
        isComplete ? null : <ListStatus status={status} emptyLines={emptyLines} onRetry={handleRetry} />
      }
    />
  )
}
