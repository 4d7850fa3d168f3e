import { CompanyApi } from '@/api'
import { createLoader } from '../loader'
import { CompanyActions } from './slice'

export const loadCompany = createLoader(() => ({
  call: CompanyApi.getCompany,
  store: (company) => CompanyActions.setCompany({ company }),
}))
