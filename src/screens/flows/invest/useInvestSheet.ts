/*
 * Drives the choice between a savings plan and a lump sum, and opens the sheet that follows.
 * Either choice closes the current sheet, resets the draft, sends its analytics and only then
 * presents the next step. The caller has to attach both returned refs, since the hook opens the
 * two sheets through them.
 */
import type { Ref } from 'react'
import { useRef } from 'react'
import type { QuickStartTarget } from '@/hooks'
import { useAppSelector, useAppStore } from '@/hooks'
import { AnalyticService, SystemSheetService, trackSecurity } from '@/services'
import type { BottomSheetHandle } from '@/sheets'
import type { QuickStartDraft, RootState } from '@/store'
import { getClient, getNominatedAccount, getSecurity, isClientRegistered, PortfolioActions } from '@/store'
import { getItemCategory } from '../security/origin'
import { useSheetStep } from './useSheetStep'

/** Until the registration is done nobody knows the client's bank. */
const paysByDirectDebit = (state: RootState) => {
  const isRegistered = isClientRegistered(getClient(state))
  // Only an explicit `true` rules direct debit out: a registered client with no nominated account,
  // or whose bank lacks the flag, counts as paying by direct debit.
  return isRegistered && getNominatedAccount(state)?.bank?.recurring_payment_support !== true
}

export const useInvestSheet = (ref: Ref<BottomSheetHandle> | undefined, target: QuickStartTarget) => {
  const { securityId } = target
  const { dispatch, getState } = useAppStore()
  const { sheetRef, present, leave } = useSheetStep(ref)
  const lumpSumSheetRef = useRef<BottomSheetHandle>(null)
  const isDirectDebitEnabled = useAppSelector(paysByDirectDebit)

  // Writes all four fields, so nothing entered in an abandoned attempt is carried into the next
  // one.
  const resetQuickStart = (frequency: QuickStartDraft['frequency']) =>
    dispatch(
      PortfolioActions.setDraftQuickStart({
        quickStart: { amount: null, start_day_week: null, frequency, day_of_month: null },
      }),
    )

  // An order without a single security sends no event. If the security isn't in the store, its
  // bare id is sent instead.
  const sendEcommerceDiscovery = () => {
    if (securityId === undefined) return
    const state = getState()
    trackSecurity('view_cart', getSecurity(state, securityId) ?? { id: securityId }, getItemCategory(state))
  }

  // With direct debit the draft starts as 'MONTHLY' and the sheet at step 1; otherwise the
  // frequency is null and no start step is given. `present` is passed along so that the next sheet
  // can reopen this one, which also lets it take a press again.
  const handleSavingsPlan = () =>
    leave(() => {
      // A direct debit is always monthly, so that question is passed over.
      resetQuickStart(isDirectDebitEnabled ? 'MONTHLY' : null)
      AnalyticService.trackEvent('sp_investnow_sp_clicked')
      sendEcommerceDiscovery()
      SystemSheetService.present('QuickStartSheet', {
        ...target,
        isCreatePortfolio: true,
        handleInvest: present,
        startStep: isDirectDebitEnabled ? 1 : undefined,
      })
    })

  // The frequency stays null, as a lump sum doesn't repeat.
  const handleLumpSum = () =>
    leave(() => {
      resetQuickStart(null)
      AnalyticService.trackEvent('sp_investnow_ls_clicked')
      sendEcommerceDiscovery()
      lumpSumSheetRef.current?.present()
    })

  return {
    sheetRef,
    lumpSumSheetRef,
    isDirectDebitEnabled,
    handleInvest: present,
    handleSavingsPlan,
    handleLumpSum,
  }
}
