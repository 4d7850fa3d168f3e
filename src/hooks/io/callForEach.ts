import type { ApiResponse } from '@/api'
import { claimPlace } from '@/api'

/**
 * One answer made of many: those that failed or came too late are left out, and nobody is told. `storedAs` is the
 * action that stores the answer for a single portfolio.
 */
export const callForEach = async <Body>(
  portfolios: { id: number }[],
  call: (portfolioId: number) => Promise<ApiResponse<Body>>,
  storedAs: { type: string },
): Promise<ApiResponse<{ portfolioId: number; data: Body | undefined }[]>> => {
  const answers = await Promise.all(
    portfolios.map(async ({ id }) => ({ portfolioId: id, response: await call(id) })),
  )
  const data = answers.flatMap(({ portfolioId, response }) =>
    response.ok && claimPlace(response, storedAs.type) ? [{ portfolioId, data: response.data }] : [],
  )
  return { ok: true, status: 200, data, headers: {}, config: { headers: {} } }
}
