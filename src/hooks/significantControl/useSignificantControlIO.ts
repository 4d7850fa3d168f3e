/*
 * Hands a load from the store to `runLoad` and returns it beside the `isIO` of that same `useIO`.
 */
import { loadSignificantControls } from '@/store'
import type { Load } from '../io/useIO'
import { useIO } from '../io/useIO'

/** Who controls a business client. */
export const useSignificantControlIO = () => {
  const { isIO, runLoad } = useIO()
  return {
    isIO,
    fetchSignificantControlsIO: (load?: Load) => runLoad(loadSignificantControls, undefined, load),
  }
}
