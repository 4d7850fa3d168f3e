import { useEffect } from 'react'
import { useAppSelector, useClientIO } from '@/hooks'
import {
  getBackgroundStatus,
  getISAAllowance,
  getPortfolio,
  getSIPPAllowance,
  isCash,
  isISA,
  isSIPP,
} from '@/store'

/** The portfolio that an amount is typed for, with the allowance of its wrapper, if that has one. */
export const usePaymentPortfolio = (portfolioId: number) => {
  const { fetchClientAllowancesIO } = useClientIO()
  const portfolio = useAppSelector((state) => getPortfolio(state, portfolioId))
  const ISAAllowance = useAppSelector((state) => (isISA(portfolio) ? getISAAllowance(state) : undefined))
  const SIPPAllowance = useAppSelector((state) => (isSIPP(portfolio) ? getSIPPAllowance(state) : undefined))

  // Money may have arrived since the last refresh, or while the client was at the bank.
  const hasAllowance = isISA(portfolio) || isSIPP(portfolio)
  const isAway = useAppSelector(getBackgroundStatus)
  useEffect(() => {
    if (hasAllowance && !isAway) fetchClientAllowancesIO()
  }, [hasAllowance, isAway])

  const headerTitle = isCash(portfolio) ? 'Add cash' : 'Fund your portfolio'
  return { portfolio, headerTitle, ISAAllowance, SIPPAllowance }
}
