import type { SqlJsStatic } from 'sql.js'

interface Outside {
  /** As what the journeys run. */
  system: 'android' | 'ios'
  startControlledPlatform: typeof import('../../e2e/platform').startControlledPlatform
  SQL: SqlJsStatic
  /** A timer that doesn't end with the app. */
  sleep: (milliseconds: number) => Promise<void>
}

/** From environment.js. */
export const { outside } = globalThis as unknown as { outside: Outside }
