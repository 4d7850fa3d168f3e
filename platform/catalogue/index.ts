import type { Route } from '../http'
import { analyticsRoutes } from './analytics'
import { dictionaryRoutes } from './dictionaries'
import { rangeRoutes } from './range'
import { returnRoutes } from './returns'

export const catalogueRoutes: Route[] = [
  ...dictionaryRoutes,
  ...rangeRoutes,
  ...returnRoutes,
  ...analyticsRoutes,
]
