export { StoreService } from './StoreService'
export { session } from './session'
