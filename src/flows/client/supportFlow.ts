import { createFlow } from '../engine/createFlow'
import { open } from '../engine/steps'
import { supportPart } from '../parts/supportPart'

/** A message to support by itself. Going back from its only screen ends it. */
export const supportFlow = createFlow({
  name: 'client-support',
  ignoresRepeats: true,
  start: open('SupportScreen'),
  screens: supportPart,
})
