/*
 * Decides what follows the choice of an account. ISA and GIA are reported to the journey at once,
 * while a SIPP may first need a declaration or a finished registration. The client is read from
 * the store at the moment of the press, so the decision rests on the current state.
 */
import { useRef, useState } from 'react'
import type { Wrapper } from '@/api'
import { useAppStore, useFlowReport, usePortfolioDraftSecurity } from '@/hooks'
import { AnalyticService } from '@/services'
import type { BottomSheetHandle } from '@/sheets'
import { getClient, getISAPortfolios, isClientCompleted, mustSignSIPP, NavigationActions } from '@/store'
import { askToLeave } from '../../weights/askToLeave'

export const useRegulatoryType = (portfolioId?: number) => {
  const { dispatch, getState } = useAppStore()
  const report = useFlowReport('RegulatoryTypeScreen')
  // Hooks can't be called conditionally, so 0 stands in when there is no portfolio; `handleCancel`
  // checks `portfolioId` before it asks for changes.
  const { isDraftPortfolioChanged } = usePortfolioDraftSecurity(portfolioId ?? 0)
  const sippSheetRef = useRef<BottomSheetHandle>(null)
  // Read once: otherwise the card's text would change when the ISA that is being opened joins the list.
  const [hasISAPortfolios] = useState(() => getISAPortfolios(getState()).length > 0)

  const choose = (regulatoryType: Wrapper) => {
    report('next', { regulatoryType })
  }

  // A SIPP with nothing to sign goes straight to `choose`; otherwise a completed client is sent to
  // the registration journey, and the rest get the sheet.
  const handleSelectRegulatoryType = (regulatoryType: Wrapper) => {
    AnalyticService.trackEvent('portfolio_regulatory_type_selected', { regulatory_type: regulatoryType })
    const client = getClient(getState())
    if (regulatoryType !== 'SIPP' || !mustSignSIPP(client)) choose(regulatoryType)
    // The registration's journey tells the client that their registration is still being checked.
    else if (isClientCompleted(client))
      dispatch(NavigationActions.setFlow({ flowName: 'client-registration' }))
    else sippSheetRef.current?.present()
  }

  const handleCancel = () => {
    AnalyticService.trackEvent('cancel', { screen: 'RegulatoryTypeScreen' })
    const leave = () => {
      report('cancel')
    }
    if (portfolioId !== undefined && isDraftPortfolioChanged()) askToLeave(leave)
    else leave()
  }

  return {
    sippSheetRef,
    hasISAPortfolios,
    handleCancel,
    handleSelectRegulatoryType,
    signSIPPDeclaration: () => choose('SIPP'),
  }
}
