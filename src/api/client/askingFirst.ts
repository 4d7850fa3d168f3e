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
  let open: Change<unknown>['subject'] | undefined

  const settle = async <Body>({ look }: Change<Body>): Promise<ApiResponse<Body> | undefined> => {
    const found = await look()
    if (found === 'not made') return undefined
    if (found === 'unknown') return noAnswer
    open = undefined
    return foundAnswer(found)
  }

  return async <Body>(change: Change<Body>): Promise<ApiResponse<Body>> => {
    const earlier = open === change.subject ? await settle(change) : undefined
    if (earlier) return earlier
    const response = await change.call()
    const isRepeat = open === change.subject
    if (response.ok) open = undefined
    // A second try may be refused just because the first has got through after all.
    if (response.ok || (isRefusal(response) && !isRepeat)) return response
    open = change.subject
    return (await settle(change)) ?? response
  }
}
