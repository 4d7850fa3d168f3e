import { testSwitches } from './testSwitches'
import type { useScreenReader as phone } from './useScreenReader'

/** A web page can't find out; React Native's browser build always says yes. */
export const useScreenReader: typeof phone = () => Boolean(testSwitches.hasScreenReader)
