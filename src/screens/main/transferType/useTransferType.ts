/*
 * Holds the state and press handlers for choosing how to fund one portfolio. Selectors read the
 * portfolio, its plans and the linked accounts from the store, and the handlers mostly answer by
 * dispatching a flow request with the portfolio's id. A bank account is checked before its flow
 * starts, and a savings plan opens through usePortfolioMoney instead.
 */
import { useNavigation } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import {
  hasDirectDebit,
  hasOpenBankingPayment,
  loadForPress,
  savesByOpenBanking,
  useAppDispatch,
  useAppSelector,
  useBankAccount,
  useBankAccountOperationsIO,
  useLeaveStack,
  usePortfolioMoney,
} from '@/hooks'
import { trackPortfolio } from '@/services'
import type { FlowRequest } from '@/store'
import { getPortfolio, getTrueLayerAccounts, isCash, NavigationActions } from '@/store'

export const useTransferType = ({ portfolioId }: { portfolioId: number }) => {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const { isIO: isRefreshing, reloadBankAccounts } = useBankAccount()
  const { isIO: isLoadingCheckAccount, checkBankAccountIO } = useBankAccountOperationsIO()
  const { openDirectDebit, openRecurringPayment } = usePortfolioMoney()
  const [isPaid, setIsPaid] = useState(false)
  // Error texts by account id. Each update replaces the whole record, so at most one account shows
  // an error.
  const [accountError, setAccountError] = useState<Record<number, string | undefined>>({})

  // A payment ends on the portfolio's page. Back from there must not ask once more how to pay.
  useLeaveStack(isPaid)
  // Follows the top route: PortfolioScreen there sets isPaid, and another route clears it again.
  // The effect returns what addListener gives, so the listener ends with the screen.
  useEffect(
    () =>
      navigation.addListener('state', ({ data }) =>
        setIsPaid(data.state.routes.at(-1)?.name === 'PortfolioScreen'),
      ),
    [],
  )

  const portfolio = useAppSelector((state) => getPortfolio(state, portfolioId))
  const accounts = useAppSelector(getTrueLayerAccounts)
  const hasSubscriptions = useAppSelector((state) => hasDirectDebit(state, portfolioId))
  const hasPayments = useAppSelector((state) => hasOpenBankingPayment(state, portfolioId))
  // Either sign is enough. With a payment but no savesByOpenBanking, isRecurring and hasPlan are
  // both true; with savesByOpenBanking but no payment, hasPlan is false even if a direct debit
  // exists.
  const isRecurring = useAppSelector((state) => savesByOpenBanking(state, portfolioId)) || hasPayments

  const start = (request: FlowRequest) => dispatch(NavigationActions.setFlow(request))

  const handleChooseBankAccount = async (accountId: number) => {
    // Cleared before the check, so that an old error doesn't stay beside an account while the new
    // answer is awaited.
    setAccountError({})
    trackPortfolio('add_cash_instant_transfer', portfolio)
    const { error } = await checkBankAccountIO(accountId)
    if (error) setAccountError({ [accountId]: error.message })
    // A link may have led elsewhere in the meantime.
    else if (navigation.isFocused())
      start({ flowName: 'money-truelayer-payment', parameters: { portfolioId, accountId } })
  }

  const handleUploadBankStatement = (accountId: number) =>
    start({
      flowName: 'money-truelayer-setup-bank',
      event: 'details',
      parameters: { portfolioId, accountId },
    })

  const handleManualBankTransfer = () => {
    trackPortfolio('add_cash_manual_transfer', portfolio)
    start({ flowName: 'money-manual-payment', parameters: { portfolioId } })
  }

  const handleSavingsPlan = () => {
    trackPortfolio('add_cash_sp_setup', portfolio)
    return isRecurring ? openRecurringPayment({ portfolioId }) : openDirectDebit({ portfolioId })
  }

  return {
    isRefreshing,
    handleRefresh: () => loadForPress(reloadBankAccounts),
    isLoadingCheckAccount,
    isAddCash: isCash(portfolio),
    accounts,
    accountError,
    savingsPlan: { isRecurring, hasPlan: isRecurring ? hasPayments : hasSubscriptions },
    handleChooseBankAccount,
    handleUploadBankStatement,
    handleManualBankTransfer,
    handleSavingsPlan,
  }
}
