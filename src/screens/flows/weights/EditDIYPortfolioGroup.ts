import type { RouteGroup } from '@/services'
import { AllocationWeightsScreen } from './allocation/AllocationWeightsScreen'
import { DIYPortfolioReviewScreen } from './review/DIYPortfolioReviewScreen'
import { DIYPortfolioUpdatedScreen } from './updated/DIYPortfolioUpdatedScreen'

/** Choosing what a DIY portfolio holds. */
export const EditDIYPortfolioGroup = {
  AllocationWeightsScreen: { getComponent: () => AllocationWeightsScreen },
  DIYPortfolioReviewScreen: { getComponent: () => DIYPortfolioReviewScreen },
  DIYPortfolioUpdatedScreen: {
    getComponent: () => DIYPortfolioUpdatedScreen,
    options: { gestureEnabled: false },
  },
} satisfies RouteGroup<'Tunnels'>
