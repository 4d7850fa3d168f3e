import { isRecord } from '@/services'

/** What a call expects in a successful answer. Only the kind of body is checked, never its fields. */
export type Reading = 'record' | 'maybeEmpty' | 'list' | 'value' | 'nothing'

const hasFields = (body: unknown) => isRecord(body) && Object.keys(body).length > 0

const fits: Record<Reading, (body: unknown) => boolean> = {
  record: hasFields,
  maybeEmpty: isRecord,
  list: (body) => Array.isArray(body) && body.every(hasFields),
  value: (body) => typeof body === 'number' || (typeof body === 'string' && body !== ''),
  nothing: () => true,
}

/** Sent with a status of success all the same, such as `{error: "maintenance"}`. A record has more fields. */
const isFault = (body: unknown) => isRecord(body) && Boolean(body.error) && Object.keys(body).length === 1

/** The body, and whether it is what the call expects. A proxy's web page isn't, nor is a missing body or a fault. */
export const readAnswer = (text: string, reading: Reading): { body: unknown; isReadable: boolean } => {
  try {
    const body: unknown = text.trim() ? JSON.parse(text) : undefined
    return { body, isReadable: fits[reading](body) && !isFault(body) }
  } catch {
    return { body: text, isReadable: false }
  }
}
