import { PortfolioActions } from '@/store'
import { dispatch, inOrder, start } from '../engine/steps'

/** After an account's declaration: starts the client's first portfolio in that account. */
export const createPortfolioIn = (regulatoryType: 'ISA' | 'SIPP') =>
  inOrder(
    dispatch(PortfolioActions.clearDraftPortfolio()),
    start({ flowName: 'portfolio-create', screen: 'DashboardScreen', parameters: { regulatoryType } }),
  )
