/*
 * Centres a step's content in a scroll view that fills the sheet, with an optional Continue button
 * below it. The scroll view lets its children handle a tap while the keyboard is open, so the
 * first tap on a card or button is not spent on closing it.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useBottomSheetFooter } from '@/sheets'
import type { Theme } from '@/theme'
import { Metrics, useStyleSheet } from '@/theme'
import { Button, Footer } from '@/ui'

interface StepPageProps {
  children: ReactNode
  /** Shows "Continue" at the bottom. */
  onContinue?: () => unknown
  /**
   * Reaches only the Continue button. A step that must also lock its field while saving has to do
   * so itself, as `Amount` does.
   */
  isBusy?: boolean
}

const { grid, margin } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    page: { flex: 1 },
    column: {
      flexGrow: 1,
      justifyContent: 'center',
      paddingVertical: margin,
      paddingHorizontal: grid * 10,
      gap: margin,
    },
    footer: { paddingHorizontal: grid * 10, backgroundColor: colors.backgroundBlue },
  })

/** What one step shows, in the middle of the rest of the sheet. */
export const StepPage = ({ children, onContinue, isBusy }: StepPageProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  // Used only without `onContinue`: no footer is rendered then, so the scrolled column has to keep
  // this distance from the bottom itself.
  const { footerBottomInset } = useBottomSheetFooter()
  return (
    <View style={styles.page}>
      <BottomSheetScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.column, !onContinue && { paddingBottom: footerBottomInset }]}
      >
        {children}
      </BottomSheetScrollView>
      {onContinue && (
        <Footer type="paper" style={styles.footer}>
          <Button title="Continue" type="secondary" block loading={isBusy} onPress={onContinue} />
        </Footer>
      )}
    </View>
  )
}
