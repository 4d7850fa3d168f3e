import { useScrollToTop } from '@react-navigation/native'
import { useEffect, useRef } from 'react'
import type { FlatList } from 'react-native'
import { Animated, Keyboard, Platform, StyleSheet } from 'react-native'
import type { Security } from '@/api'
import type { Theme } from '@/theme'
import { Metrics, useStyleSheet } from '@/theme'
import { useTimedValue } from '@/ui'
import { SecurityList } from '../search/SecurityList'
import { SecurityUniverseScreenMetrics } from './SecurityUniverseScreenMetrics'

interface SearchResultsProps {
  securities?: Security[]
  isAnswered: boolean
  /** The text and the filters: with each change the list starts from its top. */
  searchKey: string
  /** What stays free at the end. */
  paddingBottom: number
  showDraftPortfolio: boolean
  onSecurityPress: (securityId: number) => void
}

const { searchBarHeight, snapOffsets } = SecurityUniverseScreenMetrics
const paddingTop = searchBarHeight + Metrics.grid * 3

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, backgroundColor: colors.background } })

/** Android ends a flick where the rows drawn so far end, if there is any place to stop at. */
const snapping = Platform.OS !== 'android' && { snapToOffsets: snapOffsets, snapToEnd: false }

// Called on a drag only: when a new letter makes the list jump to its top, the keyboard must stay open.
const hideKeyboard = () => Keyboard.dismiss()

/** Lies over the discovery for as long as the client searches. */
export const SearchResults = ({
  securities,
  isAnswered,
  searchKey,
  paddingBottom,
  showDraftPortfolio,
  onSecurityPress,
}: SearchResultsProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  const opacity = useTimedValue(1, { from: 0, duration: 150 })
  const listRef = useRef<FlatList<Security>>(null)
  useScrollToTop(listRef)
  useEffect(() => {
    listRef.current?.scrollToOffset({ offset: 0, animated: false })
  }, [searchKey])
  return (
    <Animated.View style={[styles.layer, { opacity }]}>
      <SecurityList
        ref={listRef}
        securities={securities}
        isKnown={isAnswered}
        itemCategory="all-etfs"
        event="etfrange_all_etfs_etf_clicked"
        showDraftPortfolio={showDraftPortfolio}
        onSecurityPress={onSecurityPress}
        contentContainerStyle={{ paddingTop, paddingBottom }}
        onScrollBeginDrag={hideKeyboard}
        {...snapping}
        testID="search-results"
      />
    </Animated.View>
  )
}
