import type { ApiError, ApiResponse, Client, ClientChanges } from '@/api'
import {
  ClientApi,
  createAccount,
  getAPIError,
  getErrorMessageByCode,
  getResponseError,
  isRefusal,
} from '@/api'
import { AnalyticService, AppsFlyerService, FacebookService, NotificationService } from '@/services'
import type { SignUpErrors } from '@/store'
import { ClientActions, isClientApproved, isClientCompleted } from '@/store'
import { holdsFields } from '../io/holdsFields'
import { messageError } from '../io/messageError'
import { useAppDispatch } from '../io/useAppDispatch'
import type { Load } from '../io/useIO'
import { useIO } from '../io/useIO'

export type SignUp = Parameters<typeof ClientApi.create>[0]

interface NewPassword {
  old_password: string
  new_password: string
  confirm_password: string
}

const keepClient = (client: Client) => ClientActions.setClient({ client })

const trackCompletion = (client: Client) => {
  AnalyticService.trackEvent('client_completed', { client_type: client.type })
  AppsFlyerService.logEvent('client_completed')
  FacebookService.logEvent('client_completed')
  if (isClientApproved(client)) AnalyticService.trackEvent('client_approved', { client_type: client.type })
}

const showPasswordRefusal = ({ status, data }: ApiResponse<unknown>) => {
  // Without an answer nobody knows which password holds now.
  if (status === undefined) return
  const { old_password: reasons } = (data ?? {}) as { old_password?: string[] }
  NotificationService.showError(reasons?.[0] ?? 'Password change failed')
}

/** The sheet shows the message on its field. */
const getFieldError = (response: ApiResponse<unknown>): ApiError => {
  const error = getAPIError(response)
  return { ...error, message: error.message ?? getErrorMessageByCode(error.code) }
}

export const useClientIO = () => {
  const dispatch = useAppDispatch()
  const { isIO, runIO, runOnceIO } = useIO(messageError)

  const fetchClientIO = ({ showError }: Load = {}) =>
    runIO(ClientApi.fetch, { showError, store: keepClient, getError: getAPIError })

  const updateClientIO = (fields: ClientChanges) =>
    runIO(() => ClientApi.update(fields), {
      store: keepClient,
      getError: getAPIError,
      lookAgain: async (response) => {
        if (isRefusal(response)) return undefined
        const { result: client } = await fetchClientIO({ showError: false })
        return client && holdsFields(client, fields) ? client : undefined
      },
    })

  /** Hands the registration in. */
  const completeClientIO = () =>
    runOnceIO(() => ClientApi.update({ completed: true }), {
      kind: 'registration',
      asked: true,
      amends: true,
      store: keepClient,
      look: async () => {
        const { result: client, error } = await fetchClientIO({ showError: false })
        if (error) return { error }
        return { result: isClientCompleted(client) || isClientApproved(client) ? client : undefined }
      },
      onMade: (_, client) => trackCompletion(client),
    })

  const fetchClientStatsIO = () =>
    runIO(ClientApi.fetchClientStats, {
      store: (stats) => ClientActions.setClientStats({ stats }),
    })

  const fetchClientAllowancesIO = ({ showError }: Load = {}) =>
    runIO(ClientApi.fetchAllowances, {
      showError,
      store: (allowances) => ClientActions.setClientAllowances({ allowances }),
    })

  const resendEmailIO = (fields: { email: string }) => runIO(() => ClientApi.resendEmail(fields))

  const changePasswordIO = ({ old_password, new_password, confirm_password }: NewPassword) =>
    runIO(() => ClientApi.changePassword(old_password, new_password, confirm_password), {
      onFailure: showPasswordRefusal,
    })

  const resetPasswordIO = (fields: { email: string }) => runIO(() => ClientApi.resetPassword(fields))

  const sendMessageIO = (fields: { email: string; name: string; message: string }) =>
    runIO(() => ClientApi.sendMessage(fields))

  /** Stores nothing but what is wrong with the fields. */
  const createClientIO = (fields: SignUp) =>
    runIO(() => createAccount(fields), {
      onFailure: (response) => {
        const errorDetails = response.data as SignUpErrors | undefined
        const { problem } = response
        dispatch(ClientActions.apiFailed({ error: getResponseError(response), problem, errorDetails }))
      },
    })

  const signDeclarationIO = (fields: { declaration: 'ISA' | 'SIPP' }) =>
    runIO(() => ClientApi.signDeclaration(fields), {
      // Or a reload that fails would have the client sign again.
      store: () => ClientActions.setDeclarationSigned({ ...fields, time: new Date().toISOString() }),
    })

  const uploadAvatarIO = (uri: string) =>
    runIO(() => ClientApi.uploadAvatar(uri), {
      pick: ({ avatar }) => avatar,
      store: (avatar) => ClientActions.setClientAvatar({ avatar }),
    })

  const fetchPromocodeStatusIO = () =>
    runIO(ClientApi.fetchPromocodeStatus, {
      pick: ({ status }) => status,
      store: (promocodeStatus) => ClientActions.setPromocodeStatus({ promocodeStatus }),
    })

  const applyPromocodeStatusIO = (fields: { promocode: string }) =>
    runIO(() => ClientApi.applyPromocode(fields), { showError: false, getError: getFieldError })

  return {
    isIO,
    fetchClientIO,
    updateClientIO,
    completeClientIO,
    fetchClientStatsIO,
    fetchClientAllowancesIO,
    resendEmailIO,
    changePasswordIO,
    resetPasswordIO,
    sendMessageIO,
    createClientIO,
    signDeclarationIO,
    uploadAvatarIO,
    fetchPromocodeStatusIO,
    applyPromocodeStatusIO,
  }
}
