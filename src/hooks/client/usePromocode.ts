import type { ApiError, ApiResponse, PromocodeBonus } from '@/api'
import { ClientApi, getAPIError, getErrorMessageByCode } from '@/api'
import { session } from '@/services'
import { ClientActions } from '@/store'
import type { Load, useIO } from '../io/useIO'

/** The session in which a code was accepted: a status that is late, or lags behind, doesn't take that back. */
let appliedIn: number | undefined

const keepStatus = (promocodeStatus: string) => ClientActions.setPromocodeStatus({ promocodeStatus })

const acceptCode = () => {
  appliedIn = session.current()
  return keepStatus('APPLIED')
}

/** The sheet shows the message on its field. */
const getFieldError = (response: ApiResponse<unknown>): ApiError => {
  const error = getAPIError(response)
  return { ...error, message: error.message ?? getErrorMessageByCode(error.code) }
}

export const usePromocode = ({ runIO }: ReturnType<typeof useIO>) => {
  const fetchPromocodeStatusIO = ({ showError }: Load = {}) =>
    runIO(ClientApi.fetchPromocodeStatus, {
      showError,
      pick: ({ status }) => status,
      store: (status) => (appliedIn === session.current() ? [] : keepStatus(status)),
    })

  /** Applies a code. After a lost answer the status tells whether it was accepted, but not the bonus. */
  const applyPromocodeStatusIO = (fields: { promocode: string }) =>
    runIO<PromocodeBonus, Partial<PromocodeBonus>>(() => ClientApi.applyPromocode(fields), {
      showError: false,
      getError: getFieldError,
      store: acceptCode,
      lookAgain: async () => {
        const { result: status } = await fetchPromocodeStatusIO({ showError: false })
        return status === 'APPLIED' ? {} : undefined
      },
    })

  return { fetchPromocodeStatusIO, applyPromocodeStatusIO }
}
