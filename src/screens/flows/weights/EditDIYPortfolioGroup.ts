import type { RouteGroup } from '@/services'
import { SecurityScreen } from '../security/SecurityScreen'
import { AllocationWeightsScreen } from './allocation/AllocationWeightsScreen'
import { DIYPortfolioCreatedScreen } from './created/DIYPortfolioCreatedScreen'
import { DIYPortfolioReviewScreen } from './review/DIYPortfolioReviewScreen'
import { SecurityCollectionUniverseScreen } from './universe/SecurityCollectionUniverseScreen'
import { SecurityUniverseScreen } from './universe/SecurityUniverseScreen'
import { DIYPortfolioUpdatedScreen } from './updated/DIYPortfolioUpdatedScreen'

const options = { gestureEnabled: false }

/** Choosing what a DIY portfolio holds. */
export const EditDIYPortfolioGroup = {
  SecurityScreen: { getComponent: () => SecurityScreen },
  SecurityUniverseScreen: { getComponent: () => SecurityUniverseScreen, options },
  SecurityCollectionUniverseScreen: { getComponent: () => SecurityCollectionUniverseScreen, options },
  AllocationWeightsScreen: { getComponent: () => AllocationWeightsScreen },
  DIYPortfolioReviewScreen: { getComponent: () => DIYPortfolioReviewScreen },
  DIYPortfolioCreatedScreen: { getComponent: () => DIYPortfolioCreatedScreen, options },
  DIYPortfolioUpdatedScreen: { getComponent: () => DIYPortfolioUpdatedScreen, options },
} satisfies RouteGroup<'Tunnels'>
