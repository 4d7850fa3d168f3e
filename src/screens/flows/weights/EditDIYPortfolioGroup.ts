import type { RouteGroup } from '@/services'
import { SecurityScreen } from '../security/SecurityScreen'
import { AllocationWeightsScreen } from './allocation/AllocationWeightsScreen'
import { DIYPortfolioCreatedScreen } from './created/DIYPortfolioCreatedScreen'
import { DIYPortfolioReviewScreen } from './review/DIYPortfolioReviewScreen'
import { SecurityCollectionUniverseScreen } from './universe/SecurityCollectionUniverseScreen'
import { SecurityUniverseScreen } from './universe/SecurityUniverseScreen'
import { DIYPortfolioUpdatedScreen } from './updated/DIYPortfolioUpdatedScreen'

const options = { gestureEnabled: false }

/** Choosing what a DIY portfolio holds. What it holds so far was loaded before its journey began. */
export const EditDIYPortfolioGroup = {
  SecurityScreen: { getComponent: () => SecurityScreen, needs: ['securities'] },
  SecurityUniverseScreen: {
    getComponent: () => SecurityUniverseScreen,
    // The screen that has made a new portfolio may lie below, with nothing left to show.
    isOneWay: true,
    needs: ['pendingOrders', 'portfolios'],
  },
  SecurityCollectionUniverseScreen: {
    getComponent: () => SecurityCollectionUniverseScreen,
    options,
    needs: ['collections', 'pendingOrders', 'portfolios', 'securities'],
  },
  AllocationWeightsScreen: {
    getComponent: () => AllocationWeightsScreen,
    needs: ['pendingOrders', 'portfolios', 'securities'],
  },
  DIYPortfolioReviewScreen: { getComponent: () => DIYPortfolioReviewScreen, needs: ['portfolios'] },
  DIYPortfolioCreatedScreen: {
    getComponent: () => DIYPortfolioCreatedScreen,
    isOneWay: true,
    needs: ['portfolios'],
  },
  DIYPortfolioUpdatedScreen: { getComponent: () => DIYPortfolioUpdatedScreen, isOneWay: true },
} satisfies RouteGroup<'Tunnels'>
