import type { ApiResponse } from '../ApiResponse'
import { isRefusal } from '../errors'

interface Change<Body> {
  /** Tells this change from another. */
  subject: string | number
  call: () => Promise<ApiResponse<Body>>
  /**
   * Asks the platform what became of the change. Gives the answer that was lost, "not made", or "unknown" when this
   * gets no answer either.
   */
  look: () => Promise<Body | 'not made' | 'unknown'>
  /** Nobody takes the answer any more. The next try must know of a change that was made all the same. */
  isOver?: () => boolean
}

export const noAnswer: ApiResponse<never> = {
  ok: false,
  problem: 'NETWORK_ERROR',
  headers: {},
  config: { headers: {} },
}

/** Stands in for a lost answer when the platform has turned out to have made the change. */
export const foundAnswer = <Body>(data: Body): ApiResponse<Body> => ({
  ok: true,
  status: 200,
  data,
  headers: {},
  config: { method: 'post', headers: {} },
})

/**
 * Sends a change that signs somebody in, for whom no note can be kept on the disk yet. When its answer is lost,
 * `look` asks whether it was made. The next try of the same change asks that before it sends, since the first may
 * just have been slow.
 */
export const createAskingFirst = () => {
  /** The latest try, until it is known how it has ended. */
  let open: { subject: Change<unknown>['subject']; isLost: boolean } | undefined

  return async <Body>({ subject, call, look, isOver }: Change<Body>): Promise<ApiResponse<Body>> => {
    const earlier = open?.subject === subject ? open : undefined
    const own = { subject, isLost: earlier?.isLost ?? false }
    open = own
    const close = () => {
      if (open === own && !isOver?.()) open = undefined
    }
    const settle = async () => {
      own.isLost = true
      const found = await look()
      if (found === 'not made') return undefined
      if (found === 'unknown') return noAnswer
      close()
      return foundAnswer(found)
    }

    const found = own.isLost ? await settle() : undefined
    if (found) return found
    const response = await call()
    // This try may be refused just because an earlier one has got through after all, or is about to.
    if (!response.ok && !(isRefusal(response) && !earlier)) return (await settle()) ?? response
    close()
    return response
  }
}
