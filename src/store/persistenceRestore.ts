import { crash } from '@/device'
import { isRecord } from '@/services'
import type { StoredRoot } from './migrations'
import { migrate } from './migrations'
import type { BatchStatus } from './network/slice'
import type { Rows } from './persistenceRows'
import {
  fillReferences,
  isByEntry,
  isReference,
  isStored,
  parseKey,
  readRow,
  versionKey,
} from './persistenceRows'
import type { RootState } from './types'

/** Slice -> field -> value. */
type Slices = Record<string, Record<string, unknown>>

const reportDamage = (key: string) =>
  crash.captureException(new Error(`The stored record "${key}" can't be read`))

const parse = (key: string, text: string): unknown => {
  try {
    return JSON.parse(text)
  } catch {
    reportDamage(key)
  }
}

/**
 * Builds the slices from their rows. `disk` holds the same objects as the state will, so that none is written again.
 */
const assemble = (texts: Record<string, string>) => {
  const disk: Rows = new Map()
  const stored: Slices = {}
  for (const [key, text] of Object.entries(texts)) {
    const value = parse(key, text)
    // A row that can't be read, or that no slice keeps any more, goes with the next write.
    disk.set(key, isReference(value) ? text : value)
    const { slice, field, entry } = parseKey(key)
    if (value === undefined || key === versionKey || !isStored(slice, field)) continue
    stored[slice] ??= {}
    if (!isByEntry(slice, field)) stored[slice][field] = value
    else if (entry !== undefined && typeof value === 'object' && value) {
      stored[slice][field] ??= {}
      Object.assign(stored[slice][field] as object, { [entry]: value })
    } else reportDamage(key)
  }
  return { disk, stored }
}

const migrateRoot = ({ app, auth, portfolio, securities, ...root }: Slices, version: unknown): Slices => ({
  ...(migrate(root as StoredRoot, Number(version) || 0) as Slices),
  ...(app && { app }),
  ...(auth && { auth }),
  ...(portfolio && { portfolio }),
  ...(securities && { securities }),
})

/** A time that says "loaded before" and never counts as fresh. */
const longAgo = 1

const endLoad = (batch: BatchStatus | null): BatchStatus => ({
  loading: false,
  refreshing: false,
  ...(batch?.lastFetchedAt && { lastFetchedAt: longAgo }),
})

/** Ends the loads of the last run, and gives the cached answers their bodies back. */
const mendNetwork = (state: RootState, disk: Rows): RootState => ({
  ...state,
  network: {
    ...state.network,
    cache: fillReferences(state, disk),
    IOBatchStatus: Object.fromEntries(
      Object.entries(state.network.IOBatchStatus).map(([key, batch]) => [key, endLoad(batch)]),
    ),
  },
})

const isLike = (initial: unknown, value: unknown) =>
  initial === undefined ||
  initial === null ||
  (typeof value === typeof initial && isRecord(value) === isRecord(initial) && value !== null)

/** Lays what was stored over the initial state, so that a field added since has its initial value. */
const layOver = (initial: RootState, stored: Slices) => {
  const state: Slices = {}
  for (const [slice, fields] of Object.entries(initial)) {
    state[slice] = { ...fields, ...stored[slice] }
    for (const [field, value] of Object.entries(fields)) {
      if (stored[slice]?.[field] === undefined || isLike(value, state[slice][field])) continue
      reportDamage(`${slice}/${field}`)
      state[slice][field] = value
    }
  }
  return state as unknown as RootState
}

/** What has come back from the disk had loaded; what was damaged counts as never loaded. */
const noteLoaded = (initial: RootState, state: RootState): RootState => ({
  ...state,
  loaded: Object.fromEntries(
    Object.keys(state.loaded).map((field) => [field, readRow(state, field) !== readRow(initial, field)]),
  ) as RootState['loaded'],
})

/**
 * The state as it was stored, and what the disk holds. A damaged row costs only its own field: it is reported
 * and starts with its initial value.
 */
export const restore = (initial: RootState, texts: Record<string, string>) => {
  const { disk, stored } = assemble(texts)
  const whole = layOver(initial, migrateRoot(stored, disk.get(versionKey)))
  const state = mendNetwork(noteLoaded(initial, whole), disk)
  // Otherwise the first change of a slice would make Redux Toolkit freeze all of it, value by value.
  for (const slice of Object.values(state)) {
    for (const field of Object.values(slice)) Object.freeze(field)
    Object.freeze(slice)
  }
  return { state, disk }
}
