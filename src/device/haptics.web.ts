/*
 * Both calls do nothing here, while callers keep the phone's interface.
 */
import type { haptics as phone } from './haptics'

export const haptics: typeof phone = { tap: () => {}, select: () => {} }
