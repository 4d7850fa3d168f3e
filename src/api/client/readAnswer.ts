import { isRecord } from '@/services'

/** What the caller reads of a successful answer. Only the outline is looked at, never the fields. */
export type Reading = 'record' | 'maybeEmpty' | 'list' | 'value' | 'nothing'

const hasFields = (body: unknown) => isRecord(body) && Object.keys(body).length > 0

const fits: Record<Reading, (body: unknown) => boolean> = {
  record: hasFields,
  maybeEmpty: isRecord,
  list: (body) => Array.isArray(body) && body.every(hasFields),
  value: (body) => typeof body === 'number' || (typeof body === 'string' && body !== ''),
  nothing: () => true,
}

/** The body, and whether it can be the platform's word of success: a proxy's page or a hole in its place can't. */
export const readAnswer = (text: string, reading: Reading): { body: unknown; isReadable: boolean } => {
  try {
    const body: unknown = text.trim() ? JSON.parse(text) : undefined
    return { body, isReadable: fits[reading](body) }
  } catch {
    return { body: text, isReadable: false }
  }
}
