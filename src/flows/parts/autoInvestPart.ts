import type { FlowTable } from '../engine'
import { back, open, withPortfolio } from '../engine'

export const showAutoInvestOptions = withPortfolio((portfolioId) =>
  open('AutoInvestOptionsScreen', { portfolioId }),
)

/** The switch of AutoInvest, and its cash buffer. */
export const autoInvestPart = {
  AutoInvestOptionsScreen: {
    back,
    explain: withPortfolio((portfolioId) => open('AutoInvestExplanationScreen', { portfolioId })),
    other: withPortfolio((portfolioId) => open('AutoInvestAmountScreen', { portfolioId })),
  },
  AutoInvestAmountScreen: showAutoInvestOptions,
  AutoInvestExplanationScreen: back,
} satisfies FlowTable
