import type { NavigatorScreenParams } from '@react-navigation/native'

// The parameters of every screen, one table for each navigator. The navigators name the components.

export type AuthRoutes = {
  WelcomeScreen: undefined
  LoginScreen: undefined
  DebugMenuNavigator: NavigatorScreenParams<DebugMenuRoutes> | undefined
}

export type TabRoutes = {
  ETFRangeScreen: undefined
  DashboardScreen: undefined
  MoreScreen: undefined
}

/** What stands in the way of an order, or of editing a portfolio. */
export type RestrictionType =
  'PORTFOLIO' | 'SECURITY' | 'WITHDRAWAL' | 'UNSETTLED_TRADES' | 'NO_TRADING' | 'EDIT'

/** The screens of the guided journeys. */
export type TunnelsRoutes = {
  SupportScreen: undefined
  BuySellScreen: { portfolioId: number; securityId?: number; type?: 'SELL' }
  ReviewOrderScreen: { orderId: number }
  RestrictionScreen: { type: RestrictionType }
  AutoInvestOffScreen: { portfolioId: number }
  OrdersPlacedScreen: { portfolioId: number; securityId?: number }
  TradingWarningScreen: { errorMessage?: string }
  ApproveCancellationScreen: { portfolioId: number }
  SuccessCancellationScreen: undefined
  AllocationWeightsScreen: { portfolioId: number }
  DIYPortfolioReviewScreen: { portfolioId: number }
  DIYPortfolioUpdatedScreen: { portfolioId: number }
}

/** The detail screens that open over the tabs. */
export type EntitiesRoutes = {
  PortfolioScreen: { portfolioId: number; needToRequestReview?: boolean; defaultDIYChart?: string }
  SecuritySliceScreen: { securityId: number; portfolioId: number }
}

export type DebugMenuRoutes = {
  DebugMenuScreen: undefined
  ChangeUrlScreen: undefined
  LocalFeaturesScreen: undefined
  ComponentsCanvasScreen: undefined
}

export type RootRoutes = {
  Auth: NavigatorScreenParams<AuthRoutes> | undefined
  /** The only screen while two-factor set-up is required. */
  RequiredScreen: undefined
  Main: NavigatorScreenParams<TabRoutes> | undefined
  Tunnels: NavigatorScreenParams<TunnelsRoutes> | undefined
  Entities: NavigatorScreenParams<EntitiesRoutes> | undefined
  DebugMenuNavigator: NavigatorScreenParams<DebugMenuRoutes> | undefined
}

/** The screens below each root route that holds a stack or tabs. */
export interface NestedRoutes {
  Auth: AuthRoutes
  Main: TabRoutes
  Tunnels: TunnelsRoutes
  Entities: EntitiesRoutes
  DebugMenuNavigator: DebugMenuRoutes
}

/** What each screen of a journey can report when the client is done with it. */
export interface FlowEvents {
  SupportScreen: 'next'
  BuySellScreen: 'next' | 'FAILED'
  ReviewOrderScreen: 'next' | 'FAILED'
  RestrictionScreen: 'next' | 'support'
  AutoInvestOffScreen: 'next'
  OrdersPlacedScreen: 'next' | 'back'
  TradingWarningScreen: 'next'
  ApproveCancellationScreen: 'next' | 'FAILED'
  SuccessCancellationScreen: 'next'
  AllocationWeightsScreen: 'next' | 'cancel'
  DIYPortfolioReviewScreen: 'next' | 'cancel'
}

export type FlowScreen = keyof FlowEvents

/** The props of a screen that a navigator draws. */
export interface ScreenProps<Name extends keyof AllRoutes> {
  route: { key: string; name: Name; params: AllRoutes[Name] }
}

type AllRoutes = AuthRoutes &
  TabRoutes &
  TunnelsRoutes &
  EntitiesRoutes &
  DebugMenuRoutes &
  Pick<RootRoutes, 'RequiredScreen'>
