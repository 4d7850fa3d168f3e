import { dashboard } from '@/services'
import { canReceiveTransfer, getPortfolio } from '@/store'
import type { FlowTable, Journey } from '../engine/createFlow'
import { completeOn, end, inOrder, open, portfolioAlone, resetTo } from '../engine/steps'

/** Whether the journey's portfolio can receive such a transfer: a link may name any number. */
export const isOpenAccount = (type: 'ISA' | 'SIPP', { state, parameters }: Journey) => {
  const portfolio = getPortfolio(state, parameters.portfolioId)
  return portfolio?.regulatory_type === type && canReceiveTransfer(portfolio)
}

/**
 * Leaves for the portfolio's page, with nothing of the transfer below it: back must not lead to a form that was sent.
 */
export const leaveTransfer = ({ state, parameters }: Journey) => {
  const portfolio = getPortfolio(state, parameters.portfolioId)
  return inOrder(end, portfolio ? portfolioAlone(portfolio.id) : resetTo(dashboard))
}

export const transferISAPart = {
  TransferISAFormScreen: {
    support: open('SupportScreen'),
    next: ({ parameters }) =>
      open(parameters.transferISA?.jotform_link ? 'TransferISASignatureScreen' : 'TransferISASubmitScreen'),
  },
  TransferISASignatureScreen: leaveTransfer,
  TransferISASubmitScreen: leaveTransfer,
} satisfies FlowTable

export const transferSIPPPart = {
  TransferCentreScreen: open('TransferSIPPScreen'),
  TransferSIPPScreen: {
    support: open('SupportScreen'),
    details: completeOn('Main', 'ETFRangeScreen'),
    next: leaveTransfer,
  },
} satisfies FlowTable
