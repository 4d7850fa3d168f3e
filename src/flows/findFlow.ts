import type { Flow } from './engine/createFlow'
import * as tables from './tables'

/**
 * The names of the journeys in `tables.ts`. Used in place of `FlowName`, so that a missing line there doesn't
 * compile.
 */
type Listed = (typeof tables)[keyof typeof tables]['name']

/** The tables load when the first journey begins, not at the start. */
export const findFlow = (name: Listed) => Object.values<Flow>(tables).find((flow) => flow.name === name)
