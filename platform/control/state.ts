import type { Time } from '../../src/api/records/common'
import type { Rule } from './schemas'

export interface ActiveRule {
  rule: Rule
  used: number
}

export interface Received {
  time: Time
  method: string
  path: string
  query: Record<string, string | string[]>
  headers: Record<string, string>
  body: unknown
  /** 0 until answered, and when the connection was broken. */
  status: number
  email: string | null
}

export interface ControlState {
  rules: ActiveRule[]
  requests: Received[]
  /** Lets go the answers that a delay holds back. */
  held: Set<() => void>
}
