import { createFlow, end } from '../engine'
import { askForPushes, consentPart } from '../parts'

/** The questions after a sign-in. With none to ask, the client stays where they are: a link may have led on. */
export const afterLoginFlow = createFlow({
  name: 'client-after-login',
  start: askForPushes(end),
  screens: consentPart,
})
