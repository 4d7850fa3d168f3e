import type { FlowName } from '@/services'
import type { Flow } from './engine'
import * as tables from './tables'

/** The tables load when the first journey begins, not at the start. */
export const findFlow = (name: FlowName) => Object.values<Flow>(tables).find((flow) => flow.name === name)
