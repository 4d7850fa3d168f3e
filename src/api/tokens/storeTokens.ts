import { crash } from '@/device'
import { SecurityService, StoreService } from '@/services'
import type { TokenAnswer } from '../records'
import type { Claimed } from './entry'

/** Signs in with a token answer; gives its scope. */
export const storeTokens = (answer: Claimed<Partial<TokenAnswer>> | undefined) => {
  const { access_token = '', refresh_token = '', scope = '' } = answer ?? {}
  // Readers see the new tokens at once; the secure storage follows.
  SecurityService.setAccessToken(access_token)
  SecurityService.setRefreshToken(refresh_token)
  crash.addBreadcrumb({ category: 'auth', message: 'GetToken/success' })
  const { links } = StoreService
  if (links) StoreService.getStore()?.dispatch(links.loginSuccess({ scope }))
  return scope
}
