export type LogEntry = { kind: string; name: string; data?: unknown; time: number }

const entries: LogEntry[] = []

// The journeys in a real browser read it here.
Object.assign(globalThis, { __log: entries })

/** What the browser build would have told outside services: readable, in order, never sent. */
export const log = {
  entries,
  add: (kind: string, name: string, data?: unknown) => {
    entries.push({ kind, name, data, time: Date.now() })
  },
}
