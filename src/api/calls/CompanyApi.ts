import { api } from '../client/api'
import type { Company } from '../records/client'

export const CompanyApi = {
  getCompany: () => api.record.get<Company>('/client/company/'),
}
