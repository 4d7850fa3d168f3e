import type { ComponentType } from 'react'
import { KitPage } from './KitPage'

/** In place of the app at the address /dev. Only test builds for browsers have it: see metro.config.js. */
export const DevPage: ComponentType | undefined =
  globalThis.location?.pathname === '/dev' ? KitPage : undefined
