import type { DirectDebitFields } from '@/api'
import {
  useAppSelector,
  useAppStore,
  useDirectDebitSubscription,
  useFlowReport,
  useNominatedAccount,
} from '@/hooks'
import { NotificationService, session, trackPortfolio } from '@/services'
import { getOwner, getPortfolio, getPortfolioName } from '@/store'
import { useEnablesAutoInvest } from '../useEnablesAutoInvest'

export const useCheckDetails = ({ goal, amount, day_of_month }: DirectDebitFields) => {
  const { getState } = useAppStore()
  const report = useFlowReport('CheckDetailsScreen')
  const { isIO, saveSubscription } = useDirectDebitSubscription()
  const enable_autoinvest = useEnablesAutoInvest(goal)
  const owner = useAppSelector(getOwner)
  const { account: nominatedAccount, doubt } = useNominatedAccount()
  const destination = useAppSelector((state) => getPortfolioName(state, goal))

  const handleConfirm = async () => {
    const isSignedOut = session.watch()
    trackPortfolio('sp_setup_check_details', getPortfolio(getState(), goal), { payment_method: 'DD' })
    const { result } = await saveSubscription({ goal, amount, day_of_month, enable_autoinvest })
    if (!result || isSignedOut()) return
    if (result === 'other_plan') report('details')
    // A client who has gone back meanwhile is told by a toast.
    else if (!report('next')) NotificationService.showSuccess('Your Direct Debit is being processed')
  }

  return { isIO, owner, nominatedAccount, doubt, destination, handleConfirm }
}
