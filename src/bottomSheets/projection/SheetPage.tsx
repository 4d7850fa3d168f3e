/*
 * Lays out a sheet's content in a padded scroll view that leaves room for the footer.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet'
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { useBottomSheetFooter } from '@/sheets'
import { Metrics } from '@/theme'

const { margin } = Metrics

const styles = StyleSheet.create({ content: { padding: margin, gap: margin } })

/** The body of a full-height sheet with one button under it. */
export const SheetPage = ({ children }: { children: ReactNode }) => {
  // Comes after `styles.content` in the style array, so it replaces the bottom part of that
  // padding and leaves the other sides at `margin`.
  const { contentMarginBottom } = useBottomSheetFooter()
  return (
    <BottomSheetScrollView contentContainerStyle={[styles.content, { paddingBottom: contentMarginBottom }]}>
      {children}
    </BottomSheetScrollView>
  )
}
