import { CompanyApi } from '@/api'
import { CompanyActions } from '@/store'
import { useIO } from '../io/useIO'

/** The company of a business client. */
export const useCompanyIO = () => {
  const { isIO, runIO } = useIO()
  const fetchCompanyIO = () =>
    runIO(CompanyApi.getCompany, { store: (company) => CompanyActions.setCompany({ company }) })
  return { isIO, fetchCompanyIO }
}
