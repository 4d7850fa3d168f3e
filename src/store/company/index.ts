export { getCompany } from './selectors'
export { CompanyActions, reducer } from './slice'
