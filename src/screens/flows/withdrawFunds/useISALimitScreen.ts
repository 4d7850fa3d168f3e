import { getWithdrawal, useAppSelector, useFeatureToggle, useFlowReport, useWithdrawFunds } from '@/hooks'
import type { TunnelsRoutes } from '@/services'
import { add, formatMoney } from '@/services'
import { getISAAllowance, getPortfolio } from '@/store'

const withPence = { isFloat: true }

export const useISALimitScreen = ({ portfolioId, debit }: TunnelsRoutes['ISALimitScreen']) => {
  const report = useFlowReport('ISALimitScreen')
  const { isIO, withdrawFunds } = useWithdrawFunds()
  const isFlexibleISA = useFeatureToggle('flexible-isa')
  const portfolio = useAppSelector((state) => getPortfolio(state, portfolioId))
  const remaining = useAppSelector(getISAAllowance)?.remaining_allowance ?? '0'
  const { isWhole, amount } = portfolio ? getWithdrawal(portfolio, debit) : { isWhole: false, amount: debit }

  const handleWithdraw = async () => {
    if (await withdrawFunds({ portfolioId, debit })) report('confirm', { portfolioId })
  }

  return {
    isIO,
    portfolio,
    isFlexibleISA,
    wholeBalance: isWhole ? amount : undefined,
    isaSubscriptionLimit: formatMoney(remaining, withPence),
    withdrawing: formatMoney(amount, withPence),
    increaseSubscriptionLimit: formatMoney(add(remaining, amount), withPence),
    handleWithdraw,
  }
}
