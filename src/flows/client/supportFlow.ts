import { createFlow, open } from '../engine'
import { supportPart } from '../parts'

/** A message to support by itself. Going back from its only screen ends it. */
export const supportFlow = createFlow({
  name: 'client-support',
  ignoresRepeats: true,
  start: open('SupportScreen'),
  screens: supportPart,
})
