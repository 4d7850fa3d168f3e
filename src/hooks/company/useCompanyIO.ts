import { loadCompany } from '@/store'
import type { Load } from '../io/useIO'
import { useIO } from '../io/useIO'

/** The company of a business client. */
export const useCompanyIO = () => {
  const { isIO, runLoad } = useIO()
  return { isIO, fetchCompanyIO: (load?: Load) => runLoad(loadCompany, undefined, load) }
}
