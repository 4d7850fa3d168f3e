import { createFlow } from '../engine/createFlow'
import { complete, open } from '../engine/steps'
import { withPortfolio } from '../engine/withPortfolio'

/** Cash to the nominated bank account. From an ISA it passes a word on the allowance. */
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
