/*
 * Gathers the bank details for a manual transfer and carries out the choice made beneath them.
 * Each choice is tracked before it is acted on, so the event is sent even if the action then
 * fails.
 */
import { useAppSelector, useFlowReport, useOnFocus, useProjection, useTransaction } from '@/hooks'
import type { TunnelsRoutes } from '@/services'
import { afterNavigation, toNumber, trackPortfolio } from '@/services'
import { getPaymentReference, getPortfolio, getRequisites } from '@/store'

export const useManualTransferConfirmScreen = ({
  portfolioId,
  credit,
  transactionId,
  monthlyDepositFromUser,
  monthlyDepositFromPortfolio,
}: TunnelsRoutes['ManualTransferConfirmScreen']) => {
  const report = useFlowReport('ManualTransferConfirmScreen')
  const { isIO, cancelTransaction } = useTransaction()
  const { showDirectDebit } = useProjection()
  const portfolio = useAppSelector((state) => getPortfolio(state, portfolioId))
  const reference = useAppSelector((state) => getPaymentReference(state, portfolioId))
  const requisites = useAppSelector(getRequisites)

  // The credit is a route parameter and becomes a number for the analytics.
  const track = (event: string) => trackPortfolio(event, portfolio, { amount: toNumber(credit) })

  useOnFocus(() => track('mt_bank_details'), transactionId)

  const handleCancelTransaction = async () => {
    track('mt_bank_details_cancel')
    // The screen is left only if the cancellation succeeded; otherwise the client stays and can
    // try again.
    if (transactionId !== undefined && (await cancelTransaction({ transactionId, portfolioId })))
      report('back')
  }

  const handleSubmit = () => {
    track('mt_bank_details_ok')
    // Without a monthly deposit the flow simply goes on. With one it steps back, and the direct
    // debit follows only if that step was really taken.
    if (!monthlyDepositFromUser) report('next')
    // Opened only after the change of screen, which would close the plan's sheet or end its journey.
    else if (report('back'))
      afterNavigation(() =>
        showDirectDebit({ portfolioId, monthlyDepositFromUser, monthlyDepositFromPortfolio }),
      )
  }

  const handleClose = () => {
    track('close')
    report('cancel')
  }

  return { isIO, portfolio, reference, requisites, handleCancelTransaction, handleSubmit, handleClose }
}
