import { loadSavingsPlans } from '@/store'
import { messageError } from '../io/messageError'
import type { Load } from '../io/useIO'
import { useIO } from '../io/useIO'

export const useSavingsPlanIO = () => {
  const { isIO, runLoad } = useIO(messageError)
  return {
    isIO,
    /** All plans of the client, of both kinds. */
    fetchSavingsPlanIO: (load?: Load) => runLoad(loadSavingsPlans, undefined, load),
  }
}
