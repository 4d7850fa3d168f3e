import type { Decimal, Portfolio } from '@/api'
import { defaultErrorMessage, isRefusal, PortfolioApi } from '@/api'
import { crash } from '@/device'
import { AnalyticService, formatMoney, NotificationService, roundDown, toNumber } from '@/services'
import { getClient, getPortfolio } from '@/store'
import type { Change } from '../io/changeNote'
import { useAppStore } from '../io/useAppStore'
import { useIO } from '../io/useIO'
import { useTransactionLook } from '../transactions/useTransactionLook'
import { useApprovalCheck } from './useApprovalCheck'
import { useMoneyReload } from './useMoneyReload'
import { getWithdrawal } from './withdrawal'

type Asked = { amount: Decimal }

const created = 'Withdrawal request created'

const describeEarlier = ({ amount }: Asked) =>
  `${created} for the ${formatMoney(amount, { isFloat: true })} you asked for earlier. Nothing else was sent.`

export const useWithdrawFunds = () => {
  const { getState } = useAppStore()
  const checkApproval = useApprovalCheck()
  const { isIO, runOnceIO } = useIO()
  const lookForTransaction = useTransactionLook()
  const { reloadAfterMoney } = useMoneyReload()

  const withdrawal = ({ id, manage_type }: Portfolio): Change<Asked, true> => ({
    kind: 'withdrawal',
    subject: id,
    look: ({ asked, sentAt }) =>
      lookForTransaction({ portfolioId: id, type: 'withdrawals', amount: asked.amount, since: sentAt }),
    onMade: ({ amount }) => {
      reloadAfterMoney(id)
      const client_type = getClient(getState()).type
      AnalyticService.trackEvent('withdrawal_requested', {
        amount: toNumber(amount),
        client_type,
        manage_type,
      })
    },
  })

  /** "confirm" when the platform holds the withdrawal, or an earlier one whose answer was lost. */
  const withdrawFunds = async ({ portfolioId, debit }: { portfolioId: number; debit: Decimal }) => {
    if (!checkApproval(portfolioId)) return null
    const portfolio = getPortfolio(getState(), portfolioId)
    if (!portfolio) return null

    const { available, isWhole, amount } = getWithdrawal(portfolio, debit)
    crash.addBreadcrumb({ category: 'api', message: 'Withdraw Funds', data: { available, isWhole, amount } })
    // "50" and "50.0" are the same withdrawal.
    const asked = { amount: roundDown(amount, 2) }
    const { error } = await runOnceIO(() => PortfolioApi.withdrawFunds(portfolioId, amount), {
      ...withdrawal(portfolio),
      asked,
      pick: () => true as const,
      // Mostly refused because the balance is lower by now, so that is loaded again.
      onFailure: (response) => {
        if (isRefusal(response)) reloadAfterMoney(portfolioId)
      },
    })
    const earlier = error?.meta?.earlier as Asked | undefined
    if (!error) NotificationService.showSuccess(created)
    // Names the amount of the earlier withdrawal, since the form may show another one by now.
    if (earlier) NotificationService.showSuccess(describeEarlier(earlier))
    // The shared check shows no toast for this code, because orders answer it with a screen.
    if (error?.code === 'withdrawal_exists')
      NotificationService.showError(error.message ?? defaultErrorMessage)
    return !error || earlier ? 'confirm' : null
  }

  return { isIO, withdrawFunds }
}
