import type { ApiResponse, Client, ClientChanges } from '@/api'
import { ClientApi, getResponseError } from '@/api'
import { NotificationService } from '@/services'
import type { SignUpErrors } from '@/store'
import { ClientActions } from '@/store'
import { messageError } from '../io/messageError'
import { useAppDispatch } from '../io/useAppDispatch'
import { useIO } from '../io/useIO'

export type SignUp = Parameters<typeof ClientApi.create>[0]

interface NewPassword {
  old_password: string
  new_password: string
  confirm_password: string
}

const keepClient = (client: Client) => ClientActions.setClient({ client })

const showPasswordRefusal = ({ status, data }: ApiResponse<unknown>) => {
  // Without an answer nobody knows which password holds now.
  if (status === undefined) return
  const { old_password: reasons } = (data ?? {}) as { old_password?: string[] }
  NotificationService.showError(reasons?.[0] ?? 'Password change failed')
}

export const useClientIO = () => {
  const dispatch = useAppDispatch()
  const { isIO, runIO } = useIO()
  const withMessage = { getError: messageError }

  const fetchClientIO = () => runIO(ClientApi.fetch, { store: keepClient })

  const updateClientIO = (fields: ClientChanges) =>
    runIO(() => ClientApi.update(fields), { store: keepClient })

  const completeClientIO = () =>
    runIO(() => ClientApi.update({ completed: true }), { store: keepClient, ...withMessage })

  const fetchClientStatsIO = () =>
    runIO(ClientApi.fetchClientStats, {
      store: (stats) => ClientActions.setClientStats({ stats }),
      ...withMessage,
    })

  const fetchClientAllowancesIO = () =>
    runIO(ClientApi.fetchAllowances, {
      store: (allowances) => ClientActions.setClientAllowances({ allowances }),
      ...withMessage,
    })

  const resendEmailIO = (fields: { email: string }) => runIO(() => ClientApi.resendEmail(fields), withMessage)

  const changePasswordIO = ({ old_password, new_password, confirm_password }: NewPassword) =>
    runIO(() => ClientApi.changePassword(old_password, new_password, confirm_password), {
      onFailure: showPasswordRefusal,
      ...withMessage,
    })

  const resetPasswordIO = (fields: { email: string }) =>
    runIO(() => ClientApi.resetPassword(fields), withMessage)

  const sendMessageIO = (fields: { email: string; name: string; message: string }) =>
    runIO(() => ClientApi.sendMessage(fields), withMessage)

  /** Stores nothing but what is wrong with the fields. */
  const createClientIO = (fields: SignUp) =>
    runIO(() => ClientApi.create(fields), {
      onFailure: (response) => {
        const errorDetails = response.data as SignUpErrors | undefined
        const { problem } = response
        dispatch(ClientActions.apiFailed({ error: getResponseError(response), problem, errorDetails }))
      },
      ...withMessage,
    })

  const signDeclarationIO = (fields: { declaration: 'ISA' | 'SIPP' }) =>
    runIO(() => ClientApi.signDeclaration(fields), withMessage)

  const uploadAvatarIO = (uri: string) =>
    runIO(() => ClientApi.uploadAvatar(uri), {
      pick: ({ avatar }) => avatar,
      store: (avatar) => ClientActions.setClientAvatar({ avatar }),
      ...withMessage,
    })

  const fetchPromocodeStatusIO = () =>
    runIO(ClientApi.fetchPromocodeStatus, {
      pick: ({ status }) => status,
      store: (promocodeStatus) => ClientActions.setPromocodeStatus({ promocodeStatus }),
      ...withMessage,
    })

  /** The sheet shows the refusal on its field. */
  const applyPromocodeStatusIO = (fields: { promocode: string }) =>
    runIO(() => ClientApi.applyPromocode(fields), { showError: false })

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
