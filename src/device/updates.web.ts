import { log } from './log'
import { testSwitches } from './testSwitches'
import type { updates as phone } from './updates'

export const updates: typeof phone = {
  isEnabled: () => Boolean(testSwitches.updateTime),
  check: async () => testSwitches.updateTime,
  download: async () => {
    log.add('updates', 'download')
    return testSwitches.updateTime
  },
  reload: async () => {
    log.add('updates', 'reload')
    globalThis.location?.reload()
  },
  hasReloaded: () => false,
}
