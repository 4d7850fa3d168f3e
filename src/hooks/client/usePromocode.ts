import type { ApiError, ApiResponse, PromocodeBonus } from '@/api'
import { ClientApi, getAPIError, getErrorMessageByCode } from '@/api'
import { acceptPromocode, loadPromocodeStatus } from '@/store'
import type { Load, useIO } from '../io/useIO'

/** The sheet shows the message on its field. */
const getFieldError = (response: ApiResponse<unknown>): ApiError => {
  const error = getAPIError(response)
  return { ...error, message: error.message ?? getErrorMessageByCode(error.code) }
}

export const usePromocode = ({ runIO, runLoad }: ReturnType<typeof useIO>) => {
  const fetchPromocodeStatusIO = (load?: Load) => runLoad(loadPromocodeStatus, undefined, load)

  /** Applies a code. After a lost answer the status tells whether it was accepted, but not the bonus. */
  const applyPromocodeStatusIO = (fields: { promocode: string }) =>
    runIO<PromocodeBonus, Partial<PromocodeBonus>>(() => ClientApi.applyPromocode(fields), {
      showError: false,
      getError: getFieldError,
      store: acceptPromocode,
      lookAgain: async () => {
        const { result: status } = await fetchPromocodeStatusIO({ showError: false })
        return status === 'APPLIED' ? {} : undefined
      },
    })

  return { fetchPromocodeStatusIO, applyPromocodeStatusIO }
}
