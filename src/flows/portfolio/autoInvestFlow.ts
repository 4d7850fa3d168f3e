import { complete, createFlow } from '../engine'
import { autoInvestPart, showAutoInvestOptions } from '../parts'

/** Ends when the client goes back from its first screen. */
export const autoInvestFlow = createFlow({
  name: 'portfolio-auto-invest',
  start: showAutoInvestOptions,
  screens: autoInvestPart,
  everywhere: { cancel: complete },
})
