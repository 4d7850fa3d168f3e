import type { ApiResponse } from '@/api'
import { noteLoaded } from '@/api'

/** One answer made of several, asked for one after another. The first failure ends it and is the answer. */
export const callInTurn = async <Bodies extends object>(
  calls: {
    [Name in keyof Bodies]: () => Promise<ApiResponse<Bodies[Name]>>
  },
): Promise<ApiResponse<Bodies>> => {
  const bodies: Partial<Bodies> = {}
  let last: ApiResponse<unknown> | undefined
  for (const name of Object.keys(calls) as (keyof Bodies)[]) {
    const response = await calls[name]()
    if (!response.ok) return { ...response, data: response.data as Bodies | undefined }
    noteLoaded(response)
    bodies[name] = response.data
    last = response
  }
  return { ...last!, data: bodies as Bodies }
}
