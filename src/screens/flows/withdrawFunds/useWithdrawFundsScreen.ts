import { useEffect } from 'react'
import { useWatch } from 'react-hook-form'
import type { Portfolio } from '@/api'
import type { AmountForm } from '@/fields'
import { finishAmount, useAmountForm } from '@/fields'
import { useAppSelector, useFlowReport, useNominatedAccount, useWithdrawFunds } from '@/hooks'
import { getDictionaryValue, isISA } from '@/store'
import { judgeWithdrawal } from './withdrawalRules'

export const useWithdrawFundsScreen = (portfolio: Portfolio) => {
  const report = useFlowReport('WithdrawFundsScreen')
  const { isIO, withdrawFunds } = useWithdrawFunds()
  const { account: nominatedAccount, doubt } = useNominatedAccount()
  const minInitialDeposit = useAppSelector((state) => getDictionaryValue(state, 'initial_deposit_min'))
  const { control, handleSubmit, setAmount } = useAmountForm('0')
  const typed = finishAmount(useWatch({ control, name: 'amount' }))
  const withdrawal = judgeWithdrawal(portfolio, typed, minInitialDeposit)
  const { isWhole, amount } = withdrawal

  // When only the whole balance can be withdrawn, the field shows it.
  useEffect(() => {
    if (isWhole) setAmount(amount)
  }, [isWhole, amount])

  const onSubmit = async (form: AmountForm) => {
    const portfolioId = portfolio.id
    const debit = finishAmount(form.amount)
    if (isISA(portfolio)) report('details', { portfolioId, debit })
    else if (await withdrawFunds({ portfolioId, debit })) report('confirm', { portfolioId })
  }

  return {
    ...withdrawal,
    isIO,
    isBlocked: !doubt && nominatedAccount?.state !== 'APPROVED',
    nominatedAccount,
    doubt,
    minInitialDeposit,
    control,
    handleWithdraw: () => handleSubmit(onSubmit)(),
  }
}

export type Withdrawing = ReturnType<typeof useWithdrawFundsScreen>
