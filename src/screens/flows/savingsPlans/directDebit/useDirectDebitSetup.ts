import { useRef, useState } from 'react'
import {
  useAppSelector,
  useAppStore,
  useDirectDebitSubscription,
  useFlowReport,
  useNominatedAccount,
} from '@/hooks'
import type { TunnelsRoutes } from '@/services'
import type { BottomSheetHandle } from '@/sheets'
import { getOwner, getPortfolioDirectDebitSubscriptions, getPortfolioQuickStart } from '@/store'
import { trackPlanSubmitted } from '../planEvents'
import type { PlanForm } from '../usePlanForm'
import { usePlanForm } from '../usePlanForm'

export const useDirectDebitSetup = ({ portfolioId, amount }: TunnelsRoutes['DirectDebitSetupScreen']) => {
  const { getState } = useAppStore()
  const report = useFlowReport('DirectDebitSetupScreen')
  const { isIO, findSubscription } = useDirectDebitSubscription()
  const [plan] = useAppSelector((state) => getPortfolioDirectDebitSubscriptions(state, portfolioId))
  const quickStart = useAppSelector((state) => getPortfolioQuickStart(state, portfolioId))
  const contact = useAppSelector(getOwner)
  const { account: nominatedAccount, doubt } = useNominatedAccount()
  const directDebitGuaranteeSheetRef = useRef<BottomSheetHandle>(null)
  const isBankApproved = nominatedAccount?.state === 'APPROVED'
  const [isBankErrorVisible, setIsBankErrorVisible] = useState(false)

  const { control, scrollableRef, scrollToAnchor, submit } = usePlanForm({
    page: 'direct-debit-setup',
    initial: {
      amount: amount ?? plan?.amount ?? (quickStart.frequency === 'MONTHLY' ? quickStart.amount : null),
      day_of_month: plan?.day_of_month ?? quickStart.day_of_month,
    },
    anchors: [
      ['day_of_month', 'day-of-month'],
      ['amount', 'amount'],
      ['is_confirm', 'confirm'],
    ],
  })

  const goOn = async (values: PlanForm) => {
    if (!isBankApproved) {
      setIsBankErrorVisible(true)
      return scrollToAnchor({ name: 'day-of-month' })
    }
    const { result: held, error } = await findSubscription(portfolioId)
    if (error) return
    if (!held) trackPlanSubmitted(getState(), portfolioId, 'DD')
    // A plan may have come to light while the form was open: its day is the one shown next, and can't change.
    const day_of_month = held ? String(held.day_of_month) : values.day_of_month
    report('next', { subscription: { id: held?.id, goal: portfolioId, amount: values.amount, day_of_month } })
  }

  return {
    isIO,
    control,
    scrollableRef,
    isBankErrorVisible: isBankErrorVisible && !isBankApproved,
    planDay: plan?.day_of_month,
    contact,
    nominatedAccount,
    doubt,
    directDebitGuaranteeSheetRef,
    handleShowGuarantee: () => directDebitGuaranteeSheetRef.current?.present(),
    handleStopMonthlyPayment: () => report('cancel', { subscription: plan }),
    handleContinue: () => submit(goOn),
  }
}
