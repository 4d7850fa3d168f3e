import { SignificantControlApi } from '@/api'
import { SignificantControlActions } from '@/store'
import { useIO } from '../io/useIO'

/** Who controls a business client. */
export const useSignificantControlIO = () => {
  const { isIO, runIO } = useIO()
  const fetchSignificantControlsIO = () =>
    runIO(SignificantControlApi.getSignificantControls, {
      store: (items) => SignificantControlActions.setSignificantControls({ items }),
    })
  return { isIO, fetchSignificantControlsIO }
}
