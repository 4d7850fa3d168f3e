import type { FlowTable } from '../engine/createFlow'
import { back } from '../engine/steps'

/** The message to support, from within another journey. */
export const supportPart = { SupportScreen: back } satisfies FlowTable
