export { LoginScreen, WelcomeScreen } from './auth'
export {
  ApproveCancellationScreen,
  AutoInvestOffScreen,
  BuySellScreen,
  OrdersPlacedScreen,
  RestrictionScreen,
  ReviewOrderScreen,
  SuccessCancellationScreen,
  TradingWarningScreen,
} from './orders'
export { SupportScreen } from './support'
export { AllocationWeightsScreen, DIYPortfolioReviewScreen, DIYPortfolioUpdatedScreen } from './weights'
