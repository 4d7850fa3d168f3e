import { createFlow } from '../engine/createFlow'
import { back, end, inOrder, open } from '../engine/steps'

/** A new recovery phrase. Afterwards the client is back on the screen where they asked for it. */
export const recoveryCodeFlow = createFlow({
  name: 'client-recovery-code',
  start: open('RecoveryCodeScreen'),
  screens: { RecoveryCodeScreen: inOrder(end, back) },
})
