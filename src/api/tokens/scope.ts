import { StoreService } from '@/services'

/** How far the client is signed in; empty when signed out. */
export const getCurrentScope = () => {
  const store = StoreService.getStore()
  return (store && StoreService.bridge?.getScope(store.getState())) || ''
}
