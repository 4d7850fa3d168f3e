import { catalogueRoutes } from './catalogue'
import { controlRoutes } from './control'
import type { Route } from './http'
import { moneyRoutes } from './money'
import { outsideRoutes } from './outside'
import { profileRoutes } from './profile'

/** Every call that the platform answers. Order doesn't matter: a fixed segment goes before a parameter. */
export const routes: Route[] = [
  ...controlRoutes,
  ...profileRoutes,
  ...moneyRoutes,
  ...catalogueRoutes,
  ...outsideRoutes,
]
