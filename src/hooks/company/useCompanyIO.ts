import { loadCompany } from '@/store'
import { useIO } from '../io/useIO'

/** The company of a business client. */
export const useCompanyIO = () => {
  const { isIO, runLoad } = useIO()
  return { isIO, fetchCompanyIO: () => runLoad(loadCompany, undefined) }
}
