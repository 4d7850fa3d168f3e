/*
 * Runs the form that sets up a plan by open banking. The route's amount and the portfolio's quick
 * start fill it in, and Continue passes the checked values to send. That creates the payment and
 * lets the status of the answer decide: the plan's details, the bank's page, or the result screen.
 */
import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import type { Frequency } from '@/api'
import { defaultErrorMessage } from '@/api'
import { links } from '@/device'
import {
  useAppSelector,
  useAppStore,
  useFlowReport,
  useNominatedAccount,
  useOpenBankingPayment,
} from '@/hooks'
import type { TunnelsRoutes } from '@/services'
import { NotificationService, session } from '@/services'
import { getPortfolioQuickStart, isLumpSum } from '@/store'
import { trackPlanSubmitted } from '../planEvents'
import { useEnablesAutoInvest } from '../useEnablesAutoInvest'
import type { PlanForm } from '../usePlanForm'
import { usePlanForm } from '../usePlanForm'

export const useRecurringPaymentSetup = ({
  portfolioId,
  amount,
}: TunnelsRoutes['RecurringPaymentSetupScreen']) => {
  const { getState } = useAppStore()
  const navigation = useNavigation()
  const report = useFlowReport('RecurringPaymentSetupScreen')
  const { isIO, createPayment } = useOpenBankingPayment()
  const enablesAutoInvest = useEnablesAutoInvest(portfolioId)
  const quickStart = useAppSelector((state) => getPortfolioQuickStart(state, portfolioId))
  const { account: nominatedAccount, doubt } = useNominatedAccount()
  const isAwaitingApproval = nominatedAccount?.state === 'AWAITING_APPROVAL'
  // Stays true once set. It is returned joined with isAwaitingApproval, so the message goes by
  // itself when the account leaves that state.
  const [isBankErrorVisible, setIsBankErrorVisible] = useState(false)

  // The route's amount wins: '50' beats a quick start of 100. Without one, a lump sum leaves the
  // field empty. Both day fields share an anchor, as only one of them is shown at a time.
  const { control, scrollableRef, scrollToAnchor, submit } = usePlanForm({
    page: 'recurring-payment-setup',
    // A lump sum was meant to be paid once.
    initial: { ...quickStart, amount: amount ?? (isLumpSum(quickStart) ? null : quickStart.amount) },
    anchors: [
      ['frequency', 'frequency'],
      ['start_day_week', 'payment-day'],
      ['day_of_month', 'payment-day'],
      ['amount', 'amount'],
      ['is_confirm', 'confirm'],
    ],
  })

  /** The form stays as it is: the client may close the bank's page and try again. */
  const openBank = async (address: string) => {
    // A client who has left the form during the request isn't sent to the bank.
    if (navigation.isFocused() && !(await links.openURL(address)))
      NotificationService.showError(defaultErrorMessage)
  }

  const send = async (values: PlanForm) => {
    // Nothing is sent or tracked until the account is approved; the scroll brings the client to
    // the account that holds the plan up.
    if (isAwaitingApproval) {
      setIsBankErrorVisible(true)
      return scrollToAnchor({ name: 'nominated-account' })
    }
    // Has to start before the request, so that signing out while it runs is noticed and its answer
    // leads nowhere.
    const isSignedOut = session.watch()
    // Comes before the request, so the submission is tracked whatever the answer is.
    trackPlanSubmitted(getState(), portfolioId, 'OPEN_BANKING')
    const { result, error } = await createPayment({
      ...values,
      portfolio_id: portfolioId,
      frequency: values.frequency as Frequency,
      day_of_month: values.day_of_month || undefined,
      start_day_week: values.start_day_week || undefined,
      return_uri: links.createURL('true-layer/recurring-payment', { portfolioId }),
      enable_autoinvest: enablesAutoInvest,
    })
    // The outcome isn't known yet, so the next screen's "has not been set up" could be untrue.
    if (isSignedOut() || error?.meta?.isUnsettled) return
    if (result?.status === 'has_plan') return report('details')
    if (result?.status === 'need_authorise' && result.authorise_url) return openBank(result.authorise_url)
    // Also catches an error without a result, and 'need_authorise' without an address to open.
    if (result?.status !== 'successful') return report('next', { portfolioId, status: 'FAILED' })
    // A client who has gone back meanwhile is told by a toast.
    if (!report('next', { portfolioId, status: 'SUCCESS' }))
      NotificationService.showSuccess('Savings Plan is set up')
  }

  return {
    control,
    scrollableRef,
    isIO,
    isBankErrorVisible: isBankErrorVisible && isAwaitingApproval,
    nominatedAccount,
    doubt,
    isAwaitingApproval,
    // A fault in the form scrolls to the first matching anchor above, and send isn't called.
    handleContinue: () => submit(send),
  }
}
