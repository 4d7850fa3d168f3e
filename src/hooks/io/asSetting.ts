import type { ApiResponse } from '@/api'
import { isRefusal } from '@/api'

/**
 * For a change that may be sent twice, but is told as it ended. `look` is asked when no clear answer came: it gives
 * the result if the platform holds the change.
 */
export const asSetting = <Result>(look: () => Promise<Result | undefined>) => ({
  lookAgain: async (response: ApiResponse<unknown>) => (isRefusal(response) ? undefined : look()),
})
