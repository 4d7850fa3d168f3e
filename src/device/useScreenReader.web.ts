import { testSwitches } from './testSwitches'
import type { useScreenReader as phone } from './useScreenReader'

/** No page can know it; React Native's browser build always says yes. */
export const useScreenReader: typeof phone = () => Boolean(testSwitches.hasScreenReader)
