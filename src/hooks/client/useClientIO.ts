/*
 * Sends the requests about the client and puts what they answer into the store. Plain requests go
 * through `runIO`, loads through `runLoad`, and the two steps that must not be made twice, the
 * registration and the declarations, through `runOnceIO`. Where a change may have got through
 * unseen, the client is fetched again and compared with what was asked. These look-ups keep their
 * own errors quiet.
 */
import type { Client, ClientChanges, SignUp } from '@/api'
import { ClientApi, createAccount, getAPIError, getResponseError } from '@/api'
import { AnalyticService, AppsFlyerService, FacebookService } from '@/services'
import type { SignUpErrors } from '@/store'
import {
  ClientActions,
  getClient,
  isClientApproved,
  isClientRegistered,
  loadAllowances,
  loadClient,
  loadClientStats,
} from '@/store'
import { holdsFields } from '../io/holdsFields'
import { messageError } from '../io/messageError'
import { useAppStore } from '../io/useAppStore'
import type { Load } from '../io/useIO'
import { useIO } from '../io/useIO'
import { usePasswordChange } from './usePasswordChange'
import { usePromocode } from './usePromocode'

const keepClient = (client: Client) => ClientActions.setClient({ client })

/**
 * The two are recorded in opposite ways: ISA by a flag that is true while a signature is still
 * needed, SIPP by a value that is there once it has been given.
 */
const hasSigned = (client: Client, declaration: 'ISA' | 'SIPP') =>
  declaration === 'ISA' ? !client.should_sign_isa_declaration : Boolean(client.agreed_with_sipp_declaration)

/**
 * A client who is already approved in the answer to the registration is reported twice, as
 * completed and as approved.
 */
const trackCompletion = (client: Client) => {
  AnalyticService.trackEvent('client_completed', { client_type: client.type })
  AppsFlyerService.logEvent('client_completed')
  FacebookService.logEvent('client_completed')
  if (isClientApproved(client)) AnalyticService.trackEvent('client_approved', { client_type: client.type })
}

export const useClientIO = () => {
  const { dispatch, getState } = useAppStore()
  const io = useIO(messageError)
  const { isIO, runIO, runLoad, runOnceIO } = io
  // The client's record is loaded through an IO of its own, without `messageError`. The hook's
  // `isIO` joins both, so it is true while either is busy.
  const clientIO = useIO()
  const { changePasswordIO } = usePasswordChange(io)
  const { fetchPromocodeStatusIO, applyPromocodeStatusIO } = usePromocode(io)

  const fetchClientIO = (load?: Load) => clientIO.runLoad(loadClient, undefined, load)

  const updateClientIO = (fields: ClientChanges) =>
    runIO(() => ClientApi.update(fields), {
      store: keepClient,
      getError: getAPIError,
      // A record that holds the sent fields means that the update was carried out, and it serves
      // as the result. With any other record, or none, the update isn't taken for made.
      lookAgain: async () => {
        const { result: client } = await fetchClientIO({ showError: false })
        return client && holdsFields(client, fields) ? client : undefined
      },
    })

  /** Hands the registration in. */
  const completeClientIO = () =>
    runOnceIO(() => ClientApi.update({ completed: true }), {
      kind: 'registration',
      asked: true,
      earlier: 'isAmended',
      store: keepClient,
      // Three outcomes are kept apart: an error when the look-up itself failed, the client when
      // the registration is in, and an undefined result when it is not.
      look: async () => {
        const { result: client, error } = await fetchClientIO({ showError: false })
        if (error) return { error }
        return { result: isClientRegistered(client) ? client : undefined }
      },
      onMade: (_, client) => trackCompletion(client),
    })

  const fetchClientStatsIO = (load?: Load) => runLoad(loadClientStats, undefined, load)

  const fetchClientAllowancesIO = (load?: Load) => runLoad(loadAllowances, undefined, load)

  const resendEmailIO = (fields: { email: string }) => runIO(() => ClientApi.resendEmail(fields))

  const resetPasswordIO = (fields: { email: string }) => runIO(() => ClientApi.resetPassword(fields))

  const sendMessageIO = (fields: { email: string; name: string; message: string }) =>
    runIO(() => ClientApi.sendMessage(fields))

  /** Opens an account. Stores nothing of the answer except the errors of the form's fields. */
  const createClientIO = (fields: SignUp) =>
    runIO(() => createAccount(fields), {
      // Keeps the errors by field, such as those for `email`, so that the form can show each where
      // it belongs.
      onFailure: (response) => {
        const errorDetails = response.data as SignUpErrors | undefined
        const { problem } = response
        dispatch(ClientActions.apiFailed({ error: getResponseError(response), problem, errorDetails }))
      },
    })

  const signDeclarationIO = (fields: { declaration: 'ISA' | 'SIPP' }) =>
    runOnceIO(() => ClientApi.signDeclaration(fields), {
      kind: 'declaration',
      asked: fields.declaration,
      earlier: 'isAmended',
      // The answer shrinks to `true`, the same result that `look` gives for a signature it finds,
      // so callers needn't know which way it came.
      pick: () => true as const,
      // Stored at once, since after a failed reload the client would have to sign again.
      store: () => ClientActions.setDeclarationSigned({ ...fields, time: new Date().toISOString() }),
      look: async ({ asked }) => {
        const { result: client, error } = await fetchClientIO({ showError: false })
        // `hasSigned` gives false for an unsigned declaration, and `|| undefined` turns that into
        // "nothing found". A failed look-up is passed on as an error instead, since it proves
        // neither.
        return error ? { error } : { result: hasSigned(client, asked) || undefined }
      },
    })

  const uploadAvatarIO = (uri: string) => {
    // Read before the upload, because only the difference tells whether a new photo has arrived:
    // the same avatar as before, or none, counts as no upload.
    const before = getClient(getState()).avatar
    return runIO(() => ClientApi.uploadAvatar(uri), {
      pick: ({ avatar }) => avatar,
      store: (avatar) => ClientActions.setClientAvatar({ avatar }),
      lookAgain: async () => {
        const { result: client } = await fetchClientIO({ showError: false })
        return client?.avatar && client.avatar !== before ? client.avatar : undefined
      },
    })
  }

  return {
    isIO: isIO || clientIO.isIO,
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
