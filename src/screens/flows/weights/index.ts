export { AllocationWeightsScreen } from './allocation/AllocationWeightsScreen'
export { DIYPortfolioReviewScreen } from './review/DIYPortfolioReviewScreen'
export { DIYPortfolioUpdatedScreen } from './updated/DIYPortfolioUpdatedScreen'
