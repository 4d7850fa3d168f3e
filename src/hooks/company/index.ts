export { useCompanyIO } from './useCompanyIO'
