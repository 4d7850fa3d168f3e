import { crash } from '@/device'
import { SecurityService, StoreService } from '@/services'
import { underWay } from '../client/underWay'
import type { TokenAnswer } from '../records/client'
import type { Claimed } from './entry'
import { entry } from './entry'
import { getCurrentScope } from './scope'

const store = async (answer: Claimed<Partial<TokenAnswer>> | undefined) => {
  const { access_token = '', refresh_token = '', scope = '' } = answer ?? {}
  const isOver = entry.watch()
  // Readers see the new tokens at once; the secure storage follows.
  const writing = Promise.all([
    SecurityService.setAccessToken(access_token),
    SecurityService.setRefreshToken(refresh_token),
  ])
  // A sign-in waits until its tokens are stored, so that a restart of the app doesn't undo it. A renewal doesn't
  // wait.
  if (!getCurrentScope()) await writing
  if (isOver()) return ''
  crash.addBreadcrumb({ category: 'auth', message: 'GetToken/success' })
  const { bridge } = StoreService
  if (bridge) StoreService.getStore()?.dispatch(bridge.loginSuccess({ scope }))
  return scope
}

/** Signs in with a token answer; gives its scope, or an empty text when the client has left meanwhile. */
export const storeTokens = (answer: Claimed<Partial<TokenAnswer>> | undefined) => underWay.add(store(answer))
