import type { ApiError, ApiResponse } from '@/api'
import { ContactApi, IdentityDocumentsApi } from '@/api'
import { session } from '@/services'
import { AppActions, getOnFido, getOwner } from '@/store'
import { useAppStore } from '../io/useAppStore'
import { useIO } from '../io/useIO'

interface Refusal {
  error?: { type: string; fields?: Record<string, unknown> }
}

interface IdentityDocument {
  type: string
  /** A passport has only its front. */
  side?: string
  fileUri: string
}

/** What is wrong with the photo, such as "detect_glare". */
const getUploadError = ({ data }: ApiResponse<unknown>): ApiError => {
  const { error } = (data ?? {}) as Refusal
  if (!error) return { code: 'network' }
  return { code: Object.keys(error.fields ?? {})[0] ?? error.type }
}

/** Photos for the identity check, which go straight to the service that judges them. */
export const useOnFidoIO = () => {
  const { dispatch, getState } = useAppStore()
  const tokenIO = useIO()
  const { isIO, runIO } = useIO()

  /** Fetches a token with which this client's photos can be uploaded for a short time. */
  const generateTokenIO = (contactId: number) =>
    tokenIO.runIO(() => ContactApi.generateOnFidoToken(contactId))

  const renewToken = async () => {
    const owner = getOwner(getState())
    const token = owner && (await generateTokenIO(owner.id)).result?.token
    if (token) dispatch(AppActions.setOnFido({ ...getOnFido(getState()), token }))
    return token
  }

  /** Uploads a photo. When the token has expired, it tries once more with a new one. */
  const send = <Body>(sdkToken: string, upload: (token: string) => Promise<ApiResponse<Body>>) => {
    const isSignedOut = session.watch()
    const call = async () => {
      const response = await upload(sdkToken)
      const token = response.status === 401 && !isSignedOut() && (await renewToken())
      return token ? upload(token) : response
    }
    return runIO(call, { getError: getUploadError })
  }

  return {
    /** A photo is on its way. */
    isIO,
    generateTokenIO,
    sendDocumentIO: (sdkToken: string, document: IdentityDocument) =>
      send(sdkToken, (token) => IdentityDocumentsApi.uploadDocument(token, document)),
    sendLivePhotoIO: (sdkToken: string, fileUri: string) =>
      send(sdkToken, (token) => IdentityDocumentsApi.uploadLivePhoto(token, fileUri)),
  }
}
