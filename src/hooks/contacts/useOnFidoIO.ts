import type { ApiError, ApiResponse } from '@/api'
import { ContactApi, IdentityDocumentsApi } from '@/api'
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
  const token = useIO()
  const { isIO, runIO } = useIO()
  return {
    /** A photo is on its way. */
    isIO,
    /** The token lets this client's photos in, for a short time. */
    generateTokenIO: (contactId: number) => token.runIO(() => ContactApi.generateOnFidoToken(contactId)),
    sendDocumentIO: (sdkToken: string, document: IdentityDocument) =>
      runIO(() => IdentityDocumentsApi.uploadDocument(sdkToken, document), { getError: getUploadError }),
    sendLivePhotoIO: (sdkToken: string, fileUri: string) =>
      runIO(() => IdentityDocumentsApi.uploadLivePhoto(sdkToken, fileUri), { getError: getUploadError }),
  }
}
