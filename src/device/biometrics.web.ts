import type { biometrics as phone } from './biometrics'
import { log } from './log'
import { testSwitches } from './testSwitches'

export const biometrics: typeof phone = {
  isEnrolled: async () => testSwitches.biometricKinds.length > 0,
  getKinds: async () => testSwitches.biometricKinds,
  authenticate: async (prompt) => {
    log.add('biometrics', 'prompt', prompt)
    if (!testSwitches.biometricKinds.length) return { success: false, error: 'not_enrolled' }
    const error = testSwitches.biometricError
    return error ? { success: false, error } : { success: true }
  },
}
