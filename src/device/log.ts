export type LogEntry = { kind: string; name: string; data?: unknown; time: number }

const entries: LogEntry[] = []

// The browser tests read the log here.
Object.assign(globalThis, { __log: entries })

/** What the browser build would have told outside services: readable, in order, never sent. */
export const log = {
  entries,
  add: (kind: string, name: string, data?: unknown) => {
    entries.push({ kind, name, data, time: Date.now() })
  },
}
