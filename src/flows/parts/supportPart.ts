import type { FlowTable } from '../engine'
import { back } from '../engine'

/** The message to support, from within another journey. */
export const supportPart = { SupportScreen: back } satisfies FlowTable
