import type { caches as phone } from './caches'

/** A page has no say over its browser's cache. */
export const caches: typeof phone = { clear: async () => {} }
