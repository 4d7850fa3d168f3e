import { api } from '../client/api'
import type { Company } from '../records'

export const CompanyApi = {
  getCompany: () => api.get<Company>('/client/company/'),
}
