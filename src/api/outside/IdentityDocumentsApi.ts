import { getEndpoints } from '@/services'
import { createTransport, createVerbs } from '../client/createClient'
import { upload } from '../client/upload'

const identity = createVerbs(createTransport(() => getEndpoints().onFido.baseURL).send)

interface IdentityDocument {
  type: string
  side?: string
  fileUri: string
}

const send = (url: string, token: string, uri: string, fields?: Record<string, string>) =>
  upload(identity, 'post', url, {
    uri,
    part: 'file',
    getName: () => 'photo.jpeg',
    fields,
    headers: { Authorization: `Bearer ${token}` },
  })

/** Photos for the identity check, sent with the short-lived token of `generateOnFidoToken`. */
export const IdentityDocumentsApi = {
  uploadDocument: (token: string, { type, side, fileUri }: IdentityDocument) =>
    send('/documents/', token, fileUri, {
      ...(side && { side }),
      type,
      validate_image_quality: 'true',
      sdk_source: 'onfido_web_sdk',
    }),
  uploadLivePhoto: (token: string, fileUri: string) => send('/live_photos/', token, fileUri),
}
