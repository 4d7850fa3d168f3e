import type { Route } from '../http'

/** Only the local platform has these. They need no token and are never recorded. */
export const controlRoutes: Route[] = []
