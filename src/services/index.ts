export {
  add,
  compare,
  isZero,
  multiply,
  roundDown,
  roundHalfUp,
  subtract,
  sum,
  toFinite,
  toNumber,
} from './decimal'
export { NotificationService } from './NotificationService'
export { StoreService } from './StoreService'
export { session } from './session'
export type { BuildSettings, Endpoints, Environment } from './settings'
export { getEndpoints } from './settings'
