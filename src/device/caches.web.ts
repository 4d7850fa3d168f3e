import type { caches as phone } from './caches'
import { pictureCopies } from './pictureCopies'

/** Clears only the app's own copies: a page has no say over its browser's cache. */
export const caches: typeof phone = { clear: async () => pictureCopies.clear() }
