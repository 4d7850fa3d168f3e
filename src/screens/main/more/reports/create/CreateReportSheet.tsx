/*
 * Lays out the steps of an order as pages of options in a bottom sheet, with one button that goes
 * on or sends the order. The form, the steps and the paging live in useCreateReport; this
 * component draws them and hands presses back. A second sheet for a range of dates stands beside
 * the first and writes into the same form. Dismissing the main sheet resets the form.
 */
import type { Ref } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import type { BottomSheetHandle } from '@/sheets'
import { BottomSheet, DateRangeSheet, OptionRow } from '@/sheets'
import { Metrics } from '@/theme'
import { Button, Footer, Pager } from '@/ui'
import type { StepKey } from './reportForm'
import type { CreateReportHandlers } from './useCreateReport'
import { useCreateReport } from './useCreateReport'

const styles = StyleSheet.create({ pager: { flex: 1 }, options: { paddingTop: Metrics.grid * 5 } })

/** Asks what a report shall hold, page by page, and orders it. */
export const CreateReportSheet = ({
  ref,
  ...handlers
}: CreateReportHandlers & { ref?: Ref<BottomSheetHandle> }) => {
  const {
    isIO,
    isValid,
    headerTitle,
    paging,
    dateRangeRef,
    isFirstStep,
    isLastStep,
    steps,
    formData,
    handleBack,
    handleNext,
    handleChangeFormValue,
    handleReset,
  } = useCreateReport(handlers)

  // Values are compared as JSON because one may be an array: a newly built [1, 2] is another
  // reference but gives the same text. Order counts, so [2, 1] doesn't match [1, 2]. An unanswered
  // step stays apart from a chosen null, which gives the text "null".
  const renderPage = (key: StepKey) => (
    <ScrollView contentContainerStyle={styles.options}>
      {steps[key].options.map(({ id, value, ...row }) => (
        <OptionRow
          key={id}
          {...row}
          checked={JSON.stringify(formData[key]) === JSON.stringify(value)}
          onPress={() => handleChangeFormValue(key, value)}
        />
      ))}
    </ScrollView>
  )

  return (
    <>
      <BottomSheet
        ref={ref}
        height="75%"
        enableContentPanningGesture={false}
        headerProps={{
          title: headerTitle,
          hasCancel: true,
          rightPartText: 'Close',
          leftPartText: isFirstStep ? undefined : 'Back',
          onLeftPartClick: handleBack,
        }}
        onDismiss={handleReset}
      >
        <Pager {...paging} renderPage={renderPage} style={styles.pager} testID="report-steps" />
        <Footer>
          <Button
            title={isLastStep ? 'Create report' : 'Continue'}
            block
            loading={isIO}
            disabled={isIO || !isValid}
            onPress={handleNext}
            testID="report-next"
          />
        </Footer>
      </BottomSheet>
      <DateRangeSheet
        ref={dateRangeRef}
        max="now"
        onSelect={(range) => handleChangeFormValue('dateRange', range)}
      />
    </>
  )
}
