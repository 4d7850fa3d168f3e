import { createFlow } from '../engine/createFlow'
import { back, end, inOrder, open } from '../engine/steps'

/** A new recovery phrase; it ends wherever it was asked for. */
export const recoveryCodeFlow = createFlow({
  name: 'client-recovery-code',
  start: open('RecoveryCodeScreen'),
  screens: { RecoveryCodeScreen: inOrder(end, back) },
})
