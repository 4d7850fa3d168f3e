/*
 * Registers the screens of the create-portfolio journey with their options and the data that they
 * need, and spreads in the screens of the self-selected path. The `satisfies` check holds the
 * entries to the `Tunnels` routes while the object keeps its precise type.
 */
import type { RouteGroup } from '@/services'
import { RegulatoryTypeScreen } from './account/RegulatoryTypeScreen'
import { PortfolioCreatingScreen } from './creating/PortfolioCreatingScreen'
import { QuickStartCreatingScreen } from './creating/QuickStartCreatingScreen'
import { ManagedPortfolioCreatedScreen } from './outcome/ManagedPortfolioCreatedScreen'
import { ManagedPortfolioFailedScreen } from './outcome/ManagedPortfolioFailedScreen'
import { CreateSelfSelectedPortfolioGroup } from './selfSelected/CreateSelfSelectedPortfolioGroup'
import { InitQuestionnaireScreen } from './service/InitQuestionnaireScreen'
import { ManageTypeScreen } from './service/ManageTypeScreen'

/**
 * Shared by the two creating screens: the back gesture is off, since leaving halfway would not
 * stop the creation that the screen has begun.
 */
const options = { gestureEnabled: false }

/**
 * Opening a portfolio: its account, who runs it, and the outcome. An unfinished portfolio is taken up again, and after
 * a quick start the first payment is offered.
 */
export const CreatePortfolioGroup = {
  InitQuestionnaireScreen: { getComponent: () => InitQuestionnaireScreen },
  ManageTypeScreen: { getComponent: () => ManageTypeScreen, needs: ['features'] },
  RegulatoryTypeScreen: {
    // `client` decides whether a pension declaration must be signed, and `portfolios` whether the
    // client already has an ISA.
    getComponent: () => RegulatoryTypeScreen,
    needs: ['client', 'contacts', 'portfolios'],
  },
  PortfolioCreatingScreen: {
    getComponent: () => PortfolioCreatingScreen,
    options,
    needs: ['client', 'portfolios'],
  },
  QuickStartCreatingScreen: {
    // The creation looks up the chosen ETF in the store and fails without it, hence `securities`.
    getComponent: () => QuickStartCreatingScreen,
    options,
    needs: ['bankAccounts', 'client', 'portfolios', 'securities'],
  },
  ManagedPortfolioCreatedScreen: {
    getComponent: () => ManagedPortfolioCreatedScreen,
    isOneWay: true,
    needs: ['portfolios'],
  },
  ManagedPortfolioFailedScreen: { getComponent: () => ManagedPortfolioFailedScreen, isOneWay: true },
  ...CreateSelfSelectedPortfolioGroup,
} satisfies RouteGroup<'Tunnels'>
