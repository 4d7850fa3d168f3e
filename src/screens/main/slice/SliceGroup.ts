import type { RouteGroup } from '@/services'
import { SecuritySliceScreen } from './SecuritySliceScreen'

/** What a portfolio holds, seen one by one. */
export const SliceGroup = {
  SecuritySliceScreen: { getComponent: () => SecuritySliceScreen },
} satisfies RouteGroup<'Entities'>
