import * as screens from '@/screens/flows'
import type { RouteTable, TunnelsRoutes } from '@/services'
import { createStackNavigator } from './createStackNavigator'
import { joinGroups } from './joinGroups'

const routes: RouteTable<TunnelsRoutes> = joinGroups(
  // In any order, since a journey always names the screen that it opens.
  screens.ClientGroup,
  screens.ConsentGroup,
  screens.DeclarationsGroup,
  screens.AutoInvestGroup,
  screens.CreateOrderGroup,
  screens.CreatePortfolioGroup,
  screens.DirectDebitGroup,
  screens.EditDIYPortfolioGroup,
  screens.EditManagedPortfolioGroup,
  screens.QuestionnaireResultGroup,
  screens.YearlyReviewGroup,
  screens.RecurringPaymentGroup,
  screens.RegistrationGroup,
  screens.ShowOrderGroup,
  screens.SupportGroup,
  screens.TransferPortfolioGroup,
  screens.TrueLayerGroup,
  screens.WireTransferGroup,
  screens.WithdrawFundsGroup,
)

/** The steps of the guided journeys. */
export const TunnelsNavigator = createStackNavigator(routes)
