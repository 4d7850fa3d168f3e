export { getEndpoints } from './getEndpoints'
export type { BuildSettings, Endpoints, Environment } from './types'
