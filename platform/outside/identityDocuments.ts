/*
 * Receives document and live photos and keeps none of them: a call needs a current token and an
 * image, and a document its facts too. A fault set in the client's overrides is refused in the
 * same shape as an invalid field.
 */
import { z } from 'zod'
import type { Call } from '../http'
import { bearerOf, OUTSIDE_API, Refusal, refuse, route } from '../http'

const FAULTS: Record<string, string> = {
  detect_blur: 'Blur detected',
  detect_cutoff: 'Cut-off document detected',
  detect_glare: 'Glare detected',
  document_detection: 'No document detected',
  face_detection: 'No face detected',
}

const refuseFields = (field: string, text: string) =>
  new Refusal(422, { error: { type: 'validation_error', fields: { [field]: [text] } } })

/** Whose photo it is, by the token that the platform made for it. */
const profileOf = ({ world, headers }: Call) => {
  const token = bearerOf(headers) ?? ''
  // A token that isn't in the map counts as expired at 0, so unknown and outdated ones get the
  // same 401.
  const account = world.accounts.find(({ profile }) => (profile.sdkTokens.get(token) ?? 0) > Date.now())
  if (!account) throw refuse('invalid_token', 401)
  return account.profile
}

const takePhoto = (call: Call) => {
  const { overrides } = profileOf(call)
  if (!call.files.file?.type.startsWith('image/')) throw refuseFields('file', 'A picture is needed')
  const fault = overrides.photoFault
  if (fault) {
    // Cleared before the throw, so that the next photo passes.
    overrides.photoFault = null
    throw refuseFields(fault, FAULTS[fault] ?? 'The picture cannot be used')
  }
}

const DocumentFacts = z.object({
  type: z.enum(['passport', 'driving_licence']),
  side: z.enum(['front', 'back']).optional(),
})

const takeDocument = (call: Call) => {
  // Looked up first so that a bad token gives 401 even when the facts are invalid too.
  profileOf(call)
  const { error } = DocumentFacts.safeParse(call.body)
  if (error) throw refuseFields(String(error.issues[0]?.path[0]), 'Not valid')
  takePhoto(call)
}

export const identityDocumentRoutes = [
  route('POST', '/identity/v3.4/documents/', takeDocument, OUTSIDE_API),
  route('POST', '/identity/v3.4/live_photos/', takePhoto, OUTSIDE_API),
]
