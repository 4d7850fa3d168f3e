import type { RouteGroup } from '@/services'
import { SharingPortfolioScreen } from '../sharing/SharingPortfolioScreen'
import { SliceGroup } from '../slice/SliceGroup'
import { TransferTypeScreen } from '../transferType/TransferTypeScreen'
import { MoveCashPortfolioScreen } from './moveCash/MoveCashPortfolioScreen'
import { PortfolioScreen } from './PortfolioScreen'

/** A portfolio's page and its side screens. */
export const PortfolioGroup = {
  PortfolioScreen: {
    getComponent: () => PortfolioScreen,
    needs: ['client', 'portfolios', 'latestPortfolio'],
  },
  TransferTypeScreen: { getComponent: () => TransferTypeScreen, needs: ['client', 'portfolios'] },
  MoveCashPortfolioScreen: {
    getComponent: () => MoveCashPortfolioScreen,
    needs: ['client', 'portfolios', 'presets', 'options', 'allowances'],
  },
  SharingPortfolioScreen: { getComponent: () => SharingPortfolioScreen, needs: ['portfolios'] },
  ...SliceGroup,
} satisfies RouteGroup<'Entities'>
