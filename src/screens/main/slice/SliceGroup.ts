import type { RouteGroup } from '@/services'
import { HoldingScreen } from '../holding/HoldingScreen'
import { SecuritySliceScreen } from './SecuritySliceScreen'

/** What a portfolio holds, seen one by one. */
export const SliceGroup = {
  SecuritySliceScreen: { getComponent: () => SecuritySliceScreen, needs: ['portfolios', 'securities'] },
  HoldingScreen: {
    getComponent: () => HoldingScreen,
    header: { title: 'Analytics', hasBackButton: true },
    needs: ['portfolios', 'presets'],
  },
} satisfies RouteGroup<'Entities'>
