import type { RouteGroup } from '@/services'
import { SliceGroup } from '../slice/SliceGroup'
import { PortfolioScreen } from './PortfolioScreen'

/** A portfolio's page and its side screens. */
export const PortfolioGroup = {
  PortfolioScreen: { getComponent: () => PortfolioScreen },
  ...SliceGroup,
} satisfies RouteGroup<'Entities'>
