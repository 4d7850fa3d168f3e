import type { Route } from '../http'
import { dictionaryRoutes } from './dictionaries'
import { rangeRoutes } from './range'

export const catalogueRoutes: Route[] = [...dictionaryRoutes, ...rangeRoutes]
