/*
 * Gives a sheet a scrolling body with even padding and the same gap between its children.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet'
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { Metrics } from '@/theme'
import { useBottomSheetFooter } from '../bottomSheet/useBottomSheetFooter'

const { margin } = Metrics

const styles = StyleSheet.create({ content: { padding: margin, gap: margin } })

/** The body of a full-height sheet with room for one button under it. */
export const SheetPage = ({ children }: { children: ReactNode }) => {
  // Replaces the bottom padding of the style, as it comes later in the array, so the last child
  // can scroll clear of the button.
  const { contentMarginBottom } = useBottomSheetFooter()
  return (
    <BottomSheetScrollView contentContainerStyle={[styles.content, { paddingBottom: contentMarginBottom }]}>
      {children}
    </BottomSheetScrollView>
  )
}
