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

/** The body, and whether it is what the call expects. A proxy's web page isn't, nor is a missing body. */
export const readAnswer = (text: string, reading: Reading): { body: unknown; isReadable: boolean } => {
  try {
    const body: unknown = text.trim() ? JSON.parse(text) : undefined
    return { body, isReadable: fits[reading](body) }
  } catch {
    return { body: text, isReadable: false }
  }
}
