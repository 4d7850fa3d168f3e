/*
 * Turns the route's status into what the result screen shows, and reports the end of the journey
 * on Continue.
 */
import { useAppSelector, useAppStore, useFlowReport } from '@/hooks'
import type { TunnelsRoutes } from '@/services'
import { getAutoInvestLine } from '../autoInvest'
import { trackPlanSetUp } from '../planEvents'

export const useRecurringPaymentStatus = ({
  portfolioId,
  status,
}: TunnelsRoutes['RecurringPaymentStatusScreen']) => {
  const { getState } = useAppStore()
  const report = useFlowReport('RecurringPaymentStatusScreen')
  const autoInvestLine = useAppSelector((state) =>
    getAutoInvestLine(state, portfolioId, 'AutoInvest is ON by default, but you can cancel it anytime'),
  )
  const isSetUp = status === 'SUCCESS'

  const handleContinue = () => {
    // The order matters: trackPlanSetUp runs only for a plan that is set up and whose portfolio is
    // known.
    const isTracked =
      isSetUp && portfolioId !== undefined && trackPlanSetUp(getState(), portfolioId, 'OPEN_BANKING')
    // Follows the tracking's answer, not the status alone.
    report(isTracked ? 'SUCCESS' : 'FAILED')
  }

  return { isSetUp, autoInvestLine, handleContinue }
}
