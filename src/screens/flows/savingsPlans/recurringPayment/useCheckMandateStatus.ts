import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import type { MandateStatus } from '@/api'
import { RecurringPaymentApi } from '@/api'
import type { Attempt } from '@/hooks'
import { useAutoInvestReload, useFlowReport, useOpenBankingPayment, useRetryAction } from '@/hooks'
import type { TunnelsRoutes } from '@/services'
import { session, waitForReload } from '@/services'

/** "UNKNOWN": the bank hasn't told in time. */
type Decision = MandateStatus['status'] | 'UNKNOWN'

const finalStates: unknown[] = ['AUTHORIZED', 'FAILED', 'REVOKED']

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
    return ok && data && finalStates.includes(data.status)
      ? { done: true, value: data.status }
      : { done: false }
  }

  const finish = async (decision: Decision) => {
    const isSignedOut = session.watch()
    const search = findPayment(portfolioId)
    // The list alone tells by now, and one answer of it may get lost.
    const isFound = async () => (await search) || findPayment(portfolioId)
    const isSetUp = decision === 'AUTHORIZED' || (decision === 'UNKNOWN' && (await isFound()))
    // The next screen tells of the plan and of AutoInvest, and can't do without the plan.
    if (isSetUp && portfolioId !== undefined && !isSignedOut())
      await Promise.all([search, waitForReload(reloadAutoInvest(portfolioId))])
    if (isSignedOut()) return
    report('next', { portfolioId, status: isSetUp ? 'SUCCESS' : 'FAILED' })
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
