import type { Route } from '../http'

export const moneyRoutes: Route[] = []
