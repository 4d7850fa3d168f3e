/*
 * Answers the AutoInvest screens: the options lead to the explanation or the amount, and the
 * amount returns by opening the options for the same portfolio.
 */
import type { FlowTable } from '../engine/createFlow'
import { back, open } from '../engine/steps'
import { withPortfolio } from '../engine/withPortfolio'

/**
 * Takes the journey, so it serves both as a flow's start and as a screen's answer.
 */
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
