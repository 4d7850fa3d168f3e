/*
 * Reads accounts, portfolios and both kinds of payment from the store and turns them into what the
 * funding screen draws. Presses don't change any of it directly: they dispatch a flow with the id
 * it concerns. Plans are built from visible portfolios, so a payment into one that isn't visible
 * is not listed.
 */
import { useAppDispatch, useAppSelector, useBankAccountIO, useRefreshFetch, useSavingsPlanIO } from '@/hooks'
import {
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

  // Both fetches start together with the same argument, and the promise resolves once both have.
  const refresh = useRefreshFetch(
    (how) => Promise.all([fetchBankAccountsIO(how), fetchSavingsPlanIO(how)]),
    'funding',
  )

  const handleUploadBankStatement = (accountId: number) =>
    dispatch(
      NavigationActions.setFlow({
        flowName: 'money-truelayer-setup-bank',
        event: 'details',
        parameters: { accountId },
      }),
    )

  // The entry's type picks the flow, so a new kind of plan needs its own case here or it would
  // open the recurring payment one.
  const handlePaymentPress = ({ portfolioId, type }: PlanEntry) =>
    dispatch(
      NavigationActions.setFlow({
        flowName: type === 'DIRECT_DEBIT' ? 'money-direct-debit' : 'money-recurring-payment-stop',
        parameters: { portfolioId },
      }),
    )

  return {
    bankAccounts,
    portfoliosWithPayments: getPlanEntries(portfolios, debits, payments),
    handleUploadBankStatement,
    handlePaymentPress,
    ...refresh,
  }
}
