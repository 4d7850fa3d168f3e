import type { Portfolio } from '@/api'
import type { OptionButton } from '@/hooks'
import { useAppStore, usePensionTransferTitle, usePortfolioOperations } from '@/hooks'
import type { FlowName } from '@/services'
import { trackPageClick, trackTransferClick } from '@/services'
import { getClient, isClientApproved, isISA, isSIPP, NavigationActions } from '@/store'

/** The rows that bring an account over into this one: on a cash page itself, else in the options. */
export const useTransferButtons = (
  portfolio: Portfolio,
  screen: 'PortfolioScreen' | 'PortfolioOptionsSheet',
): OptionButton[] => {
  const { dispatch, getState } = useAppStore()
  const { changeISAActiveStatus } = usePortfolioOperations()
  const pensionTitle = usePensionTransferTitle()
  const portfolioId = portfolio.id

  const start = (flowName: FlowName) =>
    dispatch(NavigationActions.setFlow({ flowName, parameters: { portfolioId } }))

  const transferISA = () => {
    trackTransferClick('ISA', screen)
    // Marks the ISA as waiting for a transfer, which shows a card that leads to the form. A cash page has no such card.
    if (screen === 'PortfolioOptionsSheet')
      return changeISAActiveStatus({ portfolioId, is_isa_transfer: true })
    return start(isClientApproved(getClient(getState())) ? 'portfolio-transfer-isa' : 'client-registration')
  }

  const transferPension = () => {
    // Tracked under one name, whatever the row's title is.
    trackPageClick(portfolio, 'Transfer a Personal Pension')
    trackTransferClick('SIPP', screen)
    start('portfolio-transfer-sipp')
  }

  return [
    {
      title: 'Transfer an ISA',
      visible: isISA(portfolio) && portfolio.state !== 'CLOSING',
      onPress: transferISA,
    },
    { title: pensionTitle, visible: isSIPP(portfolio), isUntracked: true, onPress: transferPension },
  ]
}
