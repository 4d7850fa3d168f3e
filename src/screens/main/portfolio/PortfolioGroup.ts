import type { RouteGroup } from '@/services'
import { SharingPortfolioScreen } from '../sharing/SharingPortfolioScreen'
import { SliceGroup } from '../slice/SliceGroup'
import { TransferTypeScreen } from '../transferType/TransferTypeScreen'
import { MoveCashPortfolioScreen } from './moveCash/MoveCashPortfolioScreen'
import { PortfolioScreen } from './PortfolioScreen'

/** A portfolio's page and its side screens. */
export const PortfolioGroup = {
  PortfolioScreen: { getComponent: () => PortfolioScreen },
  TransferTypeScreen: { getComponent: () => TransferTypeScreen },
  MoveCashPortfolioScreen: { getComponent: () => MoveCashPortfolioScreen },
  SharingPortfolioScreen: { getComponent: () => SharingPortfolioScreen },
  ...SliceGroup,
} satisfies RouteGroup<'Entities'>
