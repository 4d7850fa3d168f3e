import type { announce as phone } from './announce'

/** A browser says by itself what changes within the roles "status" and "alert". */
export const announce: typeof phone = () => {}
