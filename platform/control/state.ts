import type { Time } from '../../src/api/records'

/** How a test makes the platform answer some requests differently. */
export interface Rule {
  /** Of the API, or from the root ('/content/...'); '*' is one segment, '**' any rest. */
  path: string
  method?: string
  query?: Record<string, string>
  /** How many calls it answers; 1, or as many as there are delays, when absent. */
  times?: number
  /** Absent: the normal answer. 0: the connection breaks. */
  status?: number
  body?: unknown
  headers?: Record<string, string>
  /** Milliseconds; a list has one for each call. The effect is taken at once all the same. */
  delay?: number | number[]
  /** With a status: take the effect all the same. */
  carryOut?: boolean
}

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
}
