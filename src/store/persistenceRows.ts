import type { RootState } from './types'

// Each field of a slice is a row of its own, "securities/items", and so is each entry of the large maps,
// "network/cache//portfolios/". A change then costs what changed, not what lies beside it.

type Slice = keyof RootState

type Fields = { [S in Slice]?: (keyof RootState[S])[] }

/** These start empty every time. */
const unstoredSlices: Slice[] = ['analytics', 'navigation', 'panel', 'projection']

const unstoredFields: Fields = {
  app: ['io', 'isAPIVersionDeprecated', 'isManualUpdatingEnabled'],
  auth: ['isLogout', 'refreshing', 'setup2FAToken'],
  portfolio: ['buySellEvents', 'histories'],
  securities: ['securityHistories'],
}

const fieldsByEntry: Fields = {
  network: ['cache'],
  portfolio: ['preset_histories', 'securities', 'securityDividends'],
  securities: ['detailedItems', 'securityTotalReturns'],
}

const has = (fields: Fields, slice: string, field: string) =>
  (fields[slice as Slice] as string[] | undefined)?.includes(field) ?? false

export const isStored = (slice: string, field: string) =>
  !unstoredSlices.includes(slice as Slice) && !has(unstoredFields, slice, field)

export const isByEntry = (slice: string, field: string) => has(fieldsByEntry, slice, field)

export const versionKey = 'version'

/** Row -> value as it lies in the state. */
export type Rows = Map<string, unknown>

export const getRows = (state: RootState, version: number): Rows => {
  const rows: Rows = new Map([[versionKey, version]])
  for (const [slice, fields] of Object.entries(state))
    for (const [field, value] of Object.entries(fields)) {
      if (value === undefined || !isStored(slice, field)) continue
      if (!isByEntry(slice, field)) rows.set(`${slice}/${field}`, value)
      else
        for (const [entry, content] of Object.entries(value as Record<string, unknown>))
          if (content !== undefined) rows.set(`${slice}/${field}/${entry}`, content)
    }
  return rows
}

export const parseKey = (key: string) => {
  const [slice = '', field = '', ...entry] = key.split('/')
  return { slice, field, entry: entry.length ? entry.join('/') : undefined }
}
