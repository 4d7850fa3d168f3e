import { useEffect } from 'react'
import {
  useAppDispatch,
  useAppSelector,
  useBankAccountIO,
  useLoadEnd,
  useRefreshFetch,
  useSavingsPlanIO,
} from '@/hooks'
import {
  areBankAccountsLoaded,
  areSavingsPlansLoaded,
  getBankAccounts,
  getDirectDebitSubscriptions,
  getOpenBankingPayments,
  getVisiblePortfolios,
  NavigationActions,
} from '@/store'
import type { PlanEntry } from './getPlanEntries'
import { getPlanEntries } from './getPlanEntries'

export const useFundingScreen = () => {
  const dispatch = useAppDispatch()
  const bankAccounts = useAppSelector(getBankAccounts)
  const portfolios = useAppSelector(getVisiblePortfolios)
  const debits = useAppSelector(getDirectDebitSubscriptions)
  const payments = useAppSelector(getOpenBankingPayments)
  const { fetchBankAccountsIO } = useBankAccountIO()
  const { fetchSavingsPlanIO } = useSavingsPlanIO()

  const areAccountsLoaded = useAppSelector(areBankAccountsLoaded)
  const arePlansLoaded = useAppSelector(areSavingsPlansLoaded)

  const loadBoth = () => Promise.all([fetchBankAccountsIO(), fetchSavingsPlanIO()])
  const refresh = useRefreshFetch(loadBoth, 'funding')
  const { load, hasEnded } = useLoadEnd(loadBoth)
  useEffect(() => {
    // Both come with the refresh of all data, unless that has failed ever since the sign-in.
    if (!areAccountsLoaded || !arePlansLoaded) load()
  }, [])

  const handleUploadBankStatement = (accountId: number) =>
    dispatch(
      NavigationActions.setFlow({
        flowName: 'money-truelayer-setup-bank',
        event: 'details',
        parameters: { accountId },
      }),
    )

  const handlePaymentPress = ({ portfolioId, type }: PlanEntry) =>
    dispatch(
      NavigationActions.setFlow({
        flowName: type === 'DIRECT_DEBIT' ? 'money-direct-debit' : 'money-recurring-payment-stop',
        parameters: { portfolioId },
      }),
    )

  return {
    bankAccounts,
    areAccountsLoaded,
    arePlansLoaded,
    isLoading: !hasEnded,
    handleRetry: load,
    portfoliosWithPayments: getPlanEntries(portfolios, debits, payments),
    handleUploadBankStatement,
    handlePaymentPress,
    ...refresh,
  }
}
