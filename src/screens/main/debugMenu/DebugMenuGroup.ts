import type { RouteGroup } from '@/services'
import { ChangeUrlScreen } from './ChangeUrlScreen'
import { ComponentsCanvasScreen } from './ComponentsCanvasScreen'
import { DebugMenuScreen } from './DebugMenuScreen'
import { LocalFeaturesScreen } from './LocalFeaturesScreen'

/** The menu comes first: it is what the stack opens with. */
export const DebugMenuGroup = {
  DebugMenuScreen: { getComponent: () => DebugMenuScreen },
  ChangeUrlScreen: {
    getComponent: () => ChangeUrlScreen,
    header: { title: 'Change API endpoint', hasBackButton: true },
  },
  LocalFeaturesScreen: {
    getComponent: () => LocalFeaturesScreen,
    header: { title: 'Local features', hasBackButton: true },
  },
  ComponentsCanvasScreen: {
    getComponent: () => ComponentsCanvasScreen,
    header: { title: 'Components canvas', hasBackButton: true },
  },
} satisfies RouteGroup<'DebugMenuNavigator'>
