import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { RecurringPaymentApi } from '@/api'
import type { Attempt } from '@/hooks'
import { useAutoInvestReload, useFlowReport, useOpenBankingPayment, useRetryAction } from '@/hooks'
import type { TunnelsRoutes } from '@/services'
import { session, waitForReload } from '@/services'

const finalStates = ['AUTHORIZED', 'FAILED', 'REVOKED'] as const

/** "UNKNOWN": the bank hasn't told in time. */
type Decision = (typeof finalStates)[number] | 'UNKNOWN'

export const useCheckMandateStatus = (params: TunnelsRoutes['CheckMandateStatusScreen']) => {
  const { mandateId, portfolioId } = params
  // The bank's link may have started the app anew, without a journey.
  const report = useFlowReport('CheckMandateStatusScreen', { startsFlow: 'money-recurring-payment-setup' })
  const { findPayment } = useOpenBankingPayment()
  const reloadAutoInvest = useAutoInvestReload()
  const isFocused = useIsFocused()

  const ask = async (): Promise<Attempt<Decision>> => {
    if (mandateId === undefined) return { done: true, value: 'UNKNOWN' }
    const { ok, data } = await RecurringPaymentApi.getMandateStatus(mandateId)
    const value = ok ? finalStates.find((state) => state === data?.status) : undefined
    return value ? { done: true, value } : { done: false }
  }

  const finish = async (decision: Decision) => {
    const isSignedOut = session.watch()
    const search = findPayment(portfolioId)
    const isSetUp = decision === 'AUTHORIZED'
    // The list may hold a plan to which the client hasn't agreed, so it's no success. One answer of it may get lost.
    const hasPlan = decision === 'UNKNOWN' && ((await search) || (await findPayment(portfolioId)))
    // The next screen tells of the plan and of AutoInvest, and can't do without the plan.
    if ((isSetUp || hasPlan) && portfolioId !== undefined && !isSignedOut())
      await Promise.all([search, waitForReload(reloadAutoInvest(portfolioId))])
    if (isSignedOut()) return
    if (hasPlan) report('details', { portfolioId })
    else report('next', { portfolioId, status: isSetUp ? 'SUCCESS' : 'FAILED' })
  }

  const { start, stop } = useRetryAction({
    action: ask,
    onComplete: finish,
    onFailure: () => finish('UNKNOWN'),
  })

  // Asks whenever the screen is shown: it stays below the result, and a repeated link returns to it.
  useEffect(() => {
    if (!isFocused) return
    start()
    return stop
  }, [isFocused, params])
}
