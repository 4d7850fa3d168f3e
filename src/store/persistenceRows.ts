import type { NetworkCacheEntry } from './network/slice'
import type { RootState } from './types'

// Each field of a slice is a row of its own, "securities/items", and so is each entry of the large maps,
// "network/cache//portfolios/". A change then costs what changed, not what lies beside it.

type Slice = keyof RootState

type Fields = { [S in Slice]?: (keyof RootState[S])[] }

/** These start empty every time. */
const unstoredSlices: Slice[] = ['analytics', 'loaded', 'navigation', 'panel', 'projection']

const unstoredFields: Fields = {
  app: ['io', 'isAPIVersionDeprecated', 'isManualUpdatingEnabled'],
  auth: ['isLogout', 'refreshing', 'setup2FAToken'],
  portfolio: ['buySellEvents', 'histories', 'outlines'],
  securities: ['securityHistories', 'securityTotalReturns'],
}

const fieldsByEntry: Fields = {
  network: ['cache'],
  portfolio: ['preset_histories', 'securities', 'securityDividends'],
  securities: ['detailedItems'],
}

const has = (fields: Fields, slice: string, field: string) =>
  (fields[slice as Slice] as string[] | undefined)?.includes(field) ?? false

export const isStored = (slice: string, field: string) =>
  !unstoredSlices.includes(slice as Slice) && !has(unstoredFields, slice, field)

export const isByEntry = (slice: string, field: string) => has(fieldsByEntry, slice, field)

export const versionKey = 'version'

const cacheKey = 'network/cache'

/**
 * What charts are drawn from: 80 KB for each ETF that was ever opened, all of it read at each start. Its page loads it
 * anew, without the ETag, which goes with the body.
 */
const isSeries = (url: string) => /\/(history|total-returns)\//.test(url)

/** Row -> value as it lies in the state. */
export type Rows = Map<string, unknown>

const isObject = (value: unknown): value is object => typeof value === 'object' && value !== null

/** A cached answer whose body lies in a slice as well: its row only names that row. */
interface Reference {
  etag: string
  query?: string
  bodyIn: string
}

/** A text, since rows are compared by identity: a new object would be written each time. */
const toReference = ({ etag, query }: NetworkCacheEntry, bodyIn: string) =>
  JSON.stringify({ etag, query, bodyIn } satisfies Reference)

export const isReference = (value: unknown): value is Reference => isObject(value) && 'bodyIn' in value

const getValueRows = (state: RootState) => {
  const rows: Rows = new Map()
  const loaded: Record<string, boolean> = state.loaded
  for (const [slice, fields] of Object.entries(state))
    for (const [field, value] of Object.entries(fields)) {
      if (value === undefined || value === null || !isStored(slice, field)) continue
      // What has never loaded has no row, so that it doesn't come back as an empty answer.
      if (loaded[`${slice}/${field}`] === false) continue
      if (!isByEntry(slice, field)) rows.set(`${slice}/${field}`, value)
      else
        for (const [entry, content] of Object.entries(value as Record<string, unknown>))
          if (content !== undefined) rows.set(`${slice}/${field}/${entry}`, content)
    }
  return rows
}

export const getRows = (state: RootState, version: number): Rows => {
  const rows = getValueRows(state)
  const places = new Map([...rows].map(([key, value]) => [value, key]))
  for (const [url, answer] of Object.entries(state.network.cache)) {
    const bodyIn = isObject(answer.data) && places.get(answer.data)
    if (isSeries(url)) rows.delete(`${cacheKey}/${url}`)
    else if (bodyIn) rows.set(`${cacheKey}/${url}`, toReference(answer, bodyIn))
  }
  return rows.set(versionKey, version)
}

export const isReferenceRow = (key: string, value: unknown): value is string =>
  typeof value === 'string' && key.startsWith(cacheKey)

/** What a row says on the disk. */
export const toText = (key: string, value: unknown) => {
  if (isReferenceRow(key, value)) return value
  // The identity service's token is fetched anew for each check.
  if (key === 'app/onFido') return JSON.stringify({ ...(value as object), token: undefined })
  return JSON.stringify(value)
}

export const parseKey = (key: string) => {
  const [slice = '', field = '', ...entry] = key.split('/')
  return { slice, field, entry: entry.length ? entry.join('/') : undefined }
}

export const readRow = (state: RootState, key: string): unknown => {
  const { slice, field, entry } = parseKey(key)
  const value = (state as unknown as Record<string, Record<string, unknown>>)[slice]?.[field]
  return entry === undefined ? value : (value as Record<string, unknown> | undefined)?.[entry]
}

/** Gives the cached answers their bodies back. One whose body is lost goes: the platform then sends it anew. */
export const fillReferences = (state: RootState, disk: Rows): RootState['network']['cache'] =>
  Object.fromEntries(
    Object.entries(state.network.cache as Record<string, NetworkCacheEntry | Reference>).flatMap(
      ([url, answer]) => {
        if (!isReference(answer)) return [[url, answer]]
        const { bodyIn, ...entry } = answer
        const data = readRow(state, bodyIn)
        return isObject(data) && data === disk.get(bodyIn) ? [[url, { ...entry, data }]] : []
      },
    ),
  )
