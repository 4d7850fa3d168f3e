import type { Flow } from './engine/createFlow'
import * as tables from './tables'

/** In place of `FlowName`: the engine doesn't compile while a journey has no line in `tables.ts`. */
type Listed = (typeof tables)[keyof typeof tables]['name']

/** The tables load when the first journey begins, not at the start. */
export const findFlow = (name: Listed) => Object.values<Flow>(tables).find((flow) => flow.name === name)
