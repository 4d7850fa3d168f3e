/*
 * Asks for the state of a bank link until it is settled, and only then lets the screen show it.
 * The steps run in order: the retries end, the accounts are reloaded, `ending` is set, and
 * `isShown` follows once missing statements have been dealt with. Both ways off the screen try the
 * reload again if it failed before.
 */
import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { BankAccountsApi } from '@/api'
import type { Load } from '@/hooks'
import {
  loadForPress,
  useAppStore,
  useBankAccount,
  useFlowReport,
  usePortfolioMoney,
  useRetryAction,
} from '@/hooks'
import type { TunnelsRoutes } from '@/services'
import { getBankAccounts, needsStatement } from '@/store'

type Ending = 'SUCCESS' | 'ERROR'

export const useCheckNewBankStatus = ({ id, portfolioId }: TunnelsRoutes['CheckNewBankStatusScreen']) => {
  const { getState } = useAppStore()
  const navigation = useNavigation()
  const report = useFlowReport('CheckNewBankStatusScreen', { startsFlow: 'money-truelayer-setup-bank' })
  const { reloadBankAccounts } = useBankAccount()
  const { openAddFunds } = usePortfolioMoney()
  /** Known once the accounts are loaded again. */
  const [ending, setEnding] = useState<Ending>()
  const [isShown, setIsShown] = useState(false)
  // A ref, so that handlers from an earlier render also see the newest value. It stays false after
  // a failed load, so the next call tries again; after a success no more requests are made.
  const areAccountsLoaded = useRef(false)

  /** Needed before the next screen, which would otherwise offer to link the bank once more. */
  const loadAccounts = async (how?: Load) => {
    if (!areAccountsLoaded.current) areAccountsLoaded.current = await reloadBankAccounts(how)
    return areAccountsLoaded.current
  }

  const finish = async (state: Ending) => {
    await loadAccounts()
    setEnding(state)
  }

  const { start } = useRetryAction<Ending>({
    action: async () => {
      const { ok, data } = await BankAccountsApi.getSetupBankStatus(id)
      const state = ok ? data?.state : undefined
      // A failed request or any other state counts as not done yet.
      return state === 'SUCCESS' || state === 'ERROR' ? { done: true, value: state } : { done: false }
    },
    onComplete: finish,
    onFailure: () => finish('ERROR'),
  })
  useEffect(() => {
    start()
  }, [])

  /** Missing statements come first. The outcome then shows when the client comes back from uploading them. */
  const goOn = useEffectEvent(() => {
    // If the report isn't taken up, the outcome shows at once. The listener's unsubscribe function
    // is returned as the cleanup of the effect below.
    if (getBankAccounts(getState()).some(needsStatement) && report('details', { portfolioId }))
      return navigation.addListener('focus', () => setIsShown(true))
    setIsShown(true)
  })
  useEffect(() => (ending ? goOn() : undefined), [ending])

  const redirectToAddFunds = async () => {
    // Focus is checked after the wait, since the client may have left meanwhile.
    if (portfolioId !== undefined && (await loadForPress(loadAccounts)) && navigation.isFocused())
      openAddFunds(portfolioId)
  }

  /** Leaves at once, while the accounts are still loading. */
  const redirectToContinue = () => {
    loadAccounts()
    report('next', { portfolioId })
  }

  return {
    outcome: isShown ? ending : undefined,
    isFromPortfolio: portfolioId !== undefined,
    redirectToAddFunds,
    redirectToContinue,
  }
}
