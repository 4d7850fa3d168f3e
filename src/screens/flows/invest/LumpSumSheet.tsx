/*
 * Asks for a single amount in a bottom sheet and puts it into the store as a quick-start draft.
 * The form holds the amount while the sheet is open; a valid "Continue" closes the sheet, tracks
 * the event, stores the draft and then dispatches the hand-over for the same target. Back and
 * "Continue" both go through `leave`, so whichever is pressed first wins until the sheet is
 * presented again.
 */
import type { Ref } from 'react'
import type { Control } from 'react-hook-form'
import { StyleSheet, View } from 'react-native'
import type { Decimal } from '@/api'
import type { AmountForm } from '@/fields'
import { MoneyInputField, planAmountRules, useAmountForm, useTextField } from '@/fields'
import type { QuickStartTarget } from '@/hooks'
import { handOverQuickStart, useAppStore } from '@/hooks'
import { AnalyticService } from '@/services'
import type { BottomSheetHandle } from '@/sheets'
import { BottomSheet } from '@/sheets'
import { getParameters, getPreset, PortfolioActions } from '@/store'
import { Metrics } from '@/theme'
import { Button, Footer, Heading } from '@/ui'
import { useSheetStep } from './useSheetStep'

interface LumpSumSheetProps extends QuickStartTarget {
  ref?: Ref<BottomSheetHandle>
  /** Opens the choice again that led here. */
  handleInvest: () => void
}

const { margin } = Metrics

/** In pounds. */
const minimum = 100

/**
 * There is a lower limit but no upper one. The same object serves validation and the hint under
 * the field, so the two can't drift apart.
 */
const rules = planAmountRules(minimum, Number.POSITIVE_INFINITY)

const styles = StyleSheet.create({ content: { padding: margin, gap: margin } })

/** Inside the sheet, which draws its content one step after what surrounds it: the caret would be lost on the way. */
const AmountField = ({ control }: { control: Control<AmountForm> }) => {
  const field = useTextField({ name: 'amount', control, rules })
  return (
    <MoneyInputField
      {...field}
      accessibilityLabel="Amount"
      size="big"
      inBottomSheet
      submitBehavior="submit"
      hintText={rules.required}
    />
  )
}

/** Takes the first payment of a portfolio that is still to be created. No money moves yet. */
export const LumpSumSheet = ({ ref, handleInvest, ...target }: LumpSumSheetProps) => {
  const { dispatch, getState } = useAppStore()
  const { control, handleSubmit, clearAmount } = useAmountForm()
  // `clearAmount` runs at each `present`, before the sheet opens, so an amount from an earlier
  // visit doesn't reappear.
  const { sheetRef, leave } = useSheetStep(ref, clearAmount)

  // State is read at the moment of the call, so the component needs no subscription. Without a
  // preset the event has no `preset` key at all.
  const handOver = (amount: Decimal) => {
    const { presetId } = getParameters(getState())
    const preset = presetId == null ? null : getPreset(getState(), presetId)
    AnalyticService.trackEvent('sp_ls_amount_submitted', {
      amount,
      manage_type: target.manageType,
      ...(preset && { preset: preset.title }),
    })
    // A single payment has no schedule, so the amount alone is filled. The draft is stored before
    // the hand-over is dispatched, which can then find it in the state.
    const quickStart = { start_day_week: null, frequency: null, day_of_month: null, amount }
    dispatch(PortfolioActions.setDraftQuickStart({ quickStart }))
    dispatch(handOverQuickStart(target))
  }
  // `handleSubmit` only builds the handler, hence the second call. An invalid amount never reaches
  // `leave`, so the sheet stays open and can be submitted again.
  const handleContinue = () => handleSubmit(({ amount }) => leave(() => handOver(amount)))()

  return (
    <BottomSheet
      ref={sheetRef}
      height="CONTENT_HEIGHT"
      keyboardBlurBehavior="restore"
      headerProps={{
        title: 'Add a lump sum',
        hasCancel: true,
        hasBackButton: true,
        onLeftPartClick: () => leave(handleInvest),
      }}
    >
      <View style={styles.content}>
        <Heading align="center">Amount</Heading>
        <AmountField control={control} />
      </View>
      <Footer>
        <Button title="Continue" block onPress={handleContinue} />
      </Footer>
    </BottomSheet>
  )
}
