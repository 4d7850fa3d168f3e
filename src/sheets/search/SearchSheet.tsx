/*
 * Offers a search field above a list of results in a bottom sheet. The typed text lives in
 * useSearchSheet, which returns the matching items; pressing a row hands its item to onSelect and
 * closes the sheet. Cancelling and selecting share one delayed close, which lets the keyboard go
 * first. Any dismissal stops that timer and may empty the text.
 */
import { BottomSheetFlatList } from '@gorhom/bottom-sheet'
import type { ReactElement, Ref } from 'react'
import { useRef } from 'react'
import type { ListRenderItemInfo } from 'react-native'
import { Keyboard, Platform, StyleSheet, useWindowDimensions } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet, useTheme } from '@/theme'
import type { SearchFieldProps } from '../../fields/search/SearchField'
import { SearchField } from '../../fields/search/SearchField'
import { Touchable } from '../../ui/Touchable'
import { BottomSheet } from '../bottomSheet/BottomSheet'
import type { BottomSheetHandle } from '../bottomSheet/createSheetControl'
import { useSheetRef } from '../bottomSheet/useSheetRef'
import { useSearchSheet } from './useSearchSheet'

/**
 * Props of the search field are accepted too and reach it through rest. Its ref is left out,
 * because ref here means the handle of the sheet.
 */
type SearchSheetProps<Item> = Omit<SearchFieldProps, 'ref'> &
  Parameters<typeof useSearchSheet<Item>>[0] & {
    ref?: Ref<BottomSheetHandle>
    /** Empties the text whenever the sheet closes. */
    autoReset?: boolean
    onSelect: (item: Item) => void
    searchResultsListProps: {
      renderItem?: (row: ListRenderItemInfo<Item>) => ReactElement | null
      keyExtractor?: (item: Item, index: number) => string
      /**
       * The height at normal font size. It holds for all rows, so renderItem has to fit its
       * content into it.
       */
      rowHeight?: number
    }
  }

const { grid, margin } = Metrics
const defaultRowHeight = grid * 14

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    field: { margin },
    row: { justifyContent: 'center' },
    nothing: { marginTop: grid * 18, color: colors.contentOnBackgroundMinor },
  })

// Milliseconds until the keyboard has closed. In a browser Tab would stay in the sheet for as long.
const closeDelay = Platform.OS === 'web' ? 0 : 550

/** Picks one item from a list that gets shorter with each letter. */
export const SearchSheet = <Item,>({
  ref,
  filter,
  initialSearchQuery,
  autoReset = false,
  onSelect,
  searchResultsListProps: { renderItem, keyExtractor, rowHeight = defaultRowHeight },
  ...rest
}: SearchSheetProps<Item>) => {
  const styles = useStyleSheet(styleSheetCreator)
  const { border } = useTheme().theme.colors
  const { fontScale } = useWindowDimensions()
  const { bottom } = useSafeAreaInsets()
  const sheetRef = useSheetRef(ref)
  const { searchQuery, setSearchQuery, searchResults, fetching } = useSearchSheet({
    filter,
    initialSearchQuery,
  })
  // Rows grow with the system's font size but don't shrink below rowHeight: 60 becomes 90 at a
  // scale of 1.5 and stays 60 at 0.8. getItemLayout and the style of the row must both use this
  // value. With 60, the row at index 3 is expected at 180, and rows of another height would put
  // the list's scroll positions out.
  const height = rowHeight * Math.max(1, fontScale)

  // Kept in a ref, so that it survives redraws and both close and handleDismiss reach the same
  // timer.
  const closeTimer = useRef<ReturnType<typeof setTimeout>>(undefined)
  // Clearing first leaves at most one timer running, even if cancelling and selecting follow each
  // other quickly. The handle is read only when the timer fires, and nothing happens if it is gone
  // by then.
  const close = () => {
    Keyboard.dismiss()
    clearTimeout(closeTimer.current)
    closeTimer.current = setTimeout(() => sheetRef.current?.dismiss(), closeDelay)
  }
  const handleDismiss = () => {
    // The sheet may have been closed by hand and opened again: the old timer would close it.
    clearTimeout(closeTimer.current)
    // Sets an empty text, not initialSearchQuery, so the initial text doesn't come back when the
    // sheet is opened again.
    if (autoReset) setSearchQuery('')
  }
  // onSelect runs at once, while the sheet is still open for the length of closeDelay, so the
  // caller can't count on it being gone.
  const select = (item: Item) => {
    onSelect(item)
    close()
  }
  // rest comes last on SearchField, so a caller can replace the props above it. Passing value or
  // onChangeText would cut the field off from searchQuery. The text for no results needs a query
  // and a finished fetch; before that an empty list stays blank.
  return (
    <BottomSheet ref={sheetRef} onDismiss={handleDismiss}>
      <SearchField
        autoFocus
        inBottomSheet
        value={searchQuery}
        onChangeText={setSearchQuery}
        returnKeyType="search"
        onCancel={close}
        style={styles.field}
        testID="search-field"
        {...rest}
      />
      <BottomSheetFlatList<Item>
        data={searchResults}
        keyExtractor={keyExtractor}
        getItemLayout={(_: unknown, index: number) => ({ length: height, offset: height * index, index })}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="interactive"
        contentContainerStyle={{ paddingBottom: bottom }}
        renderItem={(row: ListRenderItemInfo<Item>) => (
          <Touchable
            android_ripple={{ color: border }}
            onPress={() => select(row.item)}
            style={[styles.row, { height }]}
          >
            {renderItem?.(row)}
          </Touchable>
        )}
        ListEmptyComponent={
          searchQuery && !fetching ? (
            <Typography align="center" style={styles.nothing}>
              No search result
            </Typography>
          ) : null
        }
      />
    </BottomSheet>
  )
}
