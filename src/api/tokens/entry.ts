import { getEndpoints, session } from '@/services'
import type { ApiResponse } from '../ApiResponse'
import { AuthApi } from '../calls/AuthApi'
import { underWay } from '../client/underWay'
import type { TokenAnswer } from '../records/client'

let counter = 0

/** Counts the tries to get in. Each sign-in, sign-up and sign-out makes the answers to earlier tries invalid. */
export const entry = {
  current: () => counter,
  begin: () => {
    counter += 1
  },
  /** As `session.watch`: true from the next try on. */
  watch: () => {
    const startedIn = counter
    return () => counter !== startedIn
  },
}

session.onEnd(entry.begin)

declare const claimed: unique symbol

/** Tokens that may be stored: those of the latest try. */
export type Claimed<Answer> = Answer & { readonly [claimed]: true }

/**
 * Asks for tokens; only those from here can be stored. An answer that comes after a later try has begun is dropped,
 * and its tokens are revoked: otherwise one client could see the figures and send the orders of another.
 */
export const claimTokens = async <Answer extends TokenAnswer>(
  ask: (isOver: () => boolean) => Promise<ApiResponse<Answer>>,
) => {
  const isOver = entry.watch()
  const response = await underWay.add(ask(isOver))
  if (!isOver()) return response as ApiResponse<Claimed<Answer>>
  const token = response.data?.refresh_token
  if (token) AuthApi.logout(getEndpoints().brimvale.clientId, token)
  return undefined
}
