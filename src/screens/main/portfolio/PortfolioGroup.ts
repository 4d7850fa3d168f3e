import type { RouteGroup } from '@/services'
import { SliceGroup } from '../slice/SliceGroup'
import { TransferTypeScreen } from '../transferType/TransferTypeScreen'
import { PortfolioScreen } from './PortfolioScreen'

/** A portfolio's page and its side screens. */
export const PortfolioGroup = {
  PortfolioScreen: { getComponent: () => PortfolioScreen },
  TransferTypeScreen: { getComponent: () => TransferTypeScreen },
  ...SliceGroup,
} satisfies RouteGroup<'Entities'>
