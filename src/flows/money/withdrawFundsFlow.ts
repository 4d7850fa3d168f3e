import { createFlow } from '../engine/createFlow'
import { complete, open } from '../engine/steps'
import { withPortfolio } from '../engine/withPortfolio'

/** A withdrawal to the nominated bank account. For an ISA, a screen explains what it means for the allowance. */
export const withdrawFundsFlow = createFlow({
  name: 'money-withdraw-funds',
  ignoresRepeats: true,
  start: withPortfolio((portfolioId) => open('WithdrawFundsScreen', { portfolioId })),
  screens: {
    WithdrawFundsScreen: {
      details: withPortfolio((portfolioId, { parameters: { debit = '0' } }) =>
        open('ISALimitScreen', { portfolioId, debit }),
      ),
      support: open('SupportScreen'),
      other: complete,
    },
    ISALimitScreen: complete,
  },
  everywhere: { confirm: complete },
})
