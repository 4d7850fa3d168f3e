export { getCompany } from './selectors'
export type { CompanyState } from './slice'
export { CompanyActions, reducer } from './slice'
