import { createFlow } from '../engine/createFlow'
import { complete } from '../engine/steps'
import { autoInvestPart, showAutoInvestOptions } from '../parts/autoInvestPart'

/** The settings of AutoInvest. Ends when the client goes back from its first screen. */
export const autoInvestFlow = createFlow({
  name: 'portfolio-auto-invest',
  start: showAutoInvestOptions,
  screens: autoInvestPart,
  everywhere: { cancel: complete },
})
