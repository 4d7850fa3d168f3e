import { loadSignificantControls } from '@/store'
import { useIO } from '../io/useIO'

/** Who controls a business client. */
export const useSignificantControlIO = () => {
  const { isIO, runLoad } = useIO()
  return { isIO, fetchSignificantControlsIO: () => runLoad(loadSignificantControls, undefined) }
}
