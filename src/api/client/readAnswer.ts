import { isRecord } from '@/services'

/** What a call expects in a successful answer. Only the kind of body is checked, never its fields. */
export type Reading =
  'record' | 'maybeEmpty' | 'list' | 'maybeNoList' | 'value' | 'recordIfAny' | 'listIfAny' | 'nothing'

const hasFields = (body: unknown) => isRecord(body) && Object.keys(body).length > 0

const isList = (body: unknown) => Array.isArray(body) && body.every(hasFields)

const fits: Partial<Record<Reading, (body: unknown) => boolean>> = {
  record: hasFields,
  maybeEmpty: isRecord,
  list: isList,
  maybeNoList: isList,
  value: (body) => typeof body === 'number' || (typeof body === 'string' && body !== ''),
}

/** Told from a mere "ok" by its id. */
const isStored = (body: unknown) => isRecord(body) && Boolean(body.id)

const isStoredList = (body: unknown) => Array.isArray(body) && body.length > 0 && body.every(isStored)

/** What a call makes of a body that the platform needn't send. */
const take: Partial<Record<Reading, (sent: unknown) => unknown>> = {
  maybeNoList: (sent) => sent ?? [],
  recordIfAny: (sent) => (isStored(sent) ? sent : undefined),
  listIfAny: (sent) => (isStoredList(sent) ? sent : undefined),
}

/** Sent with a status of success all the same, such as `{error: "maintenance"}`. A record has more fields. */
const isFault = (body: unknown) => isRecord(body) && Boolean(body.error) && Object.keys(body).length === 1

/** The body of an answer. A proxy's web page stays a text, and isn't readable. */
export const parseBody = (text: string): { body: unknown; isReadable: boolean } => {
  try {
    return { body: text.trim() ? (JSON.parse(text) ?? undefined) : undefined, isReadable: true }
  } catch {
    return { body: text, isReadable: false }
  }
}

/** What the call reads in the body of a success, and whether that is what it expects. */
export const readSuccess = (sent: unknown, reading: Reading): { body: unknown; isReadable: boolean } => {
  const body = take[reading] ? take[reading](sent) : sent
  return { body, isReadable: !isFault(sent) && (fits[reading]?.(body) ?? true) }
}
