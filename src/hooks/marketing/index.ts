export { useMarketingIO } from './useMarketingIO'
