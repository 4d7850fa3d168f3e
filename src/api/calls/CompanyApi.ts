import { api } from '../client/api'
import type { Company } from '../records'

export const CompanyApi = {
  getCompany: () => api.record.get<Company>('/client/company/'),
}
