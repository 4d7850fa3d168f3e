import type { Route } from '../http'
import { analyticsRoutes } from './analytics'
import { dictionaryRoutes } from './dictionaries'
import { rangeRoutes } from './range'
import { returnRoutes } from './returns'
import { sharingRoutes } from './sharing'

export const catalogueRoutes: Route[] = [
  ...dictionaryRoutes,
  ...rangeRoutes,
  ...returnRoutes,
  ...analyticsRoutes,
  ...sharingRoutes,
]
